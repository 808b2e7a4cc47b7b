import ChartCandlestick from 'lucide-react-native/icons/chart-candlestick';
import Rocket from 'lucide-react-native/icons/rocket';

import { toastForCommonError } from '@/components/messages';
import { Page } from '@/components/Page';
import { useAction } from '@/session/actions';
import { refetchAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { useFresh } from '@/session/useReturn';
import { RowMenu } from '@/shared/invest/RowMenu';
import { equityClient } from '@/shared/partners/equity';

/** The partner's own market pages, and what the app itself offers with the partner. */
export function EquityMenuScreen() {
  // On the partner's pages an investor may just have opened the account.
  const client = useFresh(equityClient());
  const [openStocks, isOpening] = useAction(['equity', 'stocks'], async (_, isInFront) => {
    const known = client.answer?.stocksURL ? client.answer : await refetchAnswer({ ...equityClient(), words: {} });
    // Without an answer the investor has heard why.
    if (!known || !isInFront()) return;
    if (!known.stocksURL) return toastForCommonError();
    await AppNavigator.navigate('WebView', { title: 'Stocks', url: known.stocksURL, movesMoney: true });
  });
  return (
    <Page title="Equi Trade" isBusy={isOpening}>
      <RowMenu
        rows={[
          { name: 'Stocks', picture: ChartCandlestick, open: openStocks },
          { name: 'IPO', picture: Rocket, open: () => void AppNavigator.navigate('IPODashboard') },
        ]}
      />
    </Page>
  );
}
