import { passes } from '@/components/messages';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useParams } from '@/session/navigator';

import type { CartLine, TwinClient } from '../exchanges/cart';
import type { TwinExchange } from '../exchanges/exchange';
import { useCart } from '../parts/cart';
import { useTerms } from '../parts/useTerms';

import { ClientsOfCart } from './ClientsOfCart';
import { useOpenCard } from './useOpenCard';
import { usePlaceOrders } from './usePlaceOrders';
import { useRemoving } from './useRemoving';
import { useTicks } from './useTicks';

/** What the investor has put into an exchange's cart. Of each section, what is ticked is placed together. */
export function CheckoutScreen({ exchange }: { exchange: TwinExchange }) {
  const { name, cart: questions, routes } = exchange;
  const checkout = useParams(routes.checkout);
  const { clientID, isFromInvestNow = false } = checkout;
  const cart = useCart(exchange, clientID, { asks: !isFromInvestNow });
  const card = useOpenCard(cart.answer?.clients, checkout);
  const placing = usePlaceOrders(exchange, clientID);
  const { askToRemove, isRemoving } = useRemoving(exchange, clientID);
  const terms = useTerms(questions.terms, questions.events.terms);
  const { secondsLocked } = placing;
  // What the investor has unticked stays so over the reloads that the app starts itself.
  const lines = useTicks();

  const remove = (line: CartLine) => {
    if (passes(secondsLocked ? `You can Delete Item in ${secondsLocked} seconds` : undefined)) askToRemove(line);
  };
  const place = (client: TwinClient, cardIds: string[]) => {
    if (passes(cardIds.length ? undefined : { title: 'Message', alert: 'No item Selected for order.' })) {
      card.keep(client);
      placing.place({ client, cardIds, order: questions.place(client, cardIds) });
    }
  };
  const pull = () => {
    placing.forgetMessages();
    lines.tickAll();
    card.reset();
    cart.pull();
  };

  return (
    <Page title="Checkout" isBusy={placing.isPlacing || isRemoving || terms.isOpening}>
      <ClientsOfCart
        exchange={exchange}
        asked={{ ...cart, pull }}
        notice={
          secondsLocked > 0 ? (
            <>
              Cart will Refresh <Text tone="danger">{secondsLocked}</Text> Seconds
            </>
          ) : undefined
        }
        card={card}
        codeName={`${name} ID`}
        nameOf={({ memberId }) => ({ label: 'Member ID', value: memberId })}
        onDelete={remove}
        onTerms={terms.openTerms}
        placing={(client, section, isLocked) => ({
          ticks: lines,
          messages: placing.messages,
          isLocked: isLocked || (section.isPurchase && secondsLocked > 0),
          onPlace: (cardIds) => place(client, cardIds),
        })}
      />
      {terms.sheet}
    </Page>
  );
}
