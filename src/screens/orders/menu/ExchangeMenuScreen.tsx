import { Page } from '@/components/Page';
import { AppNavigator, useParams } from '@/session/navigator';
import { getClientIDString } from '@/session/sessionStore';
import { useReturn } from '@/session/useReturn';
import { RowMenu } from '@/shared/invest/RowMenu';

import type { Exchange } from '../exchanges/exchange';
import { cartButton, useCartCount } from '../parts/cart';

/** All that can be ordered through one exchange. */
export function ExchangeMenuScreen({ exchange }: { exchange: Exchange }) {
  const { mayRedeem } = useParams('BSEInvestNow');
  const clientID = getClientIDString();
  const cart = useCartCount(exchange, clientID, { asks: false });
  useReturn(() => void cart.askAgain());

  const { menu, exits, Reminder } = exchange;
  const entries = menu.filter(({ route }) => mayRedeem || route !== exits.sale.list);
  return (
    <Page title="Dedizive Rivudi" {...cartButton(exchange, cart.answer, { clientID, isFromInvestNow: true })}>
      <RowMenu
        asked={cart}
        rows={entries.map(({ route, ...row }) => ({ ...row, open: () => void AppNavigator.navigate(route) }))}
      >
        {Reminder && <Reminder />}
      </RowMenu>
    </Page>
  );
}
