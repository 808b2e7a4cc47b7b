import ChartCandlestick from 'lucide-react-native/icons/chart-candlestick';
import Rocket from 'lucide-react-native/icons/rocket';

import { Page } from '@/components/Page';
import { AppNavigator } from '@/session/navigator';
import { useFresh } from '@/session/useReturn';
import { equityClient } from '@/shared/partners/equity';
import { RowMenu } from '@/shared/invest/RowMenu';

/** The partner's own market pages, and what the app itself offers with the partner. */
export function NewFabitScreen() {
  // On the partner's pages an investor may just have opened the account.
  const client = useFresh(equityClient());
  const openStocks = () => AppNavigator.navigate('WebView', { title: 'Stocks', url: client.answer?.stocksURL });
  return (
    <Page title="Equi Trade">
      <RowMenu
        rows={[
          { name: 'Stocks', picture: ChartCandlestick, open: () => void openStocks() },
          { name: 'IPO', picture: Rocket, open: () => void AppNavigator.navigate('IPODashboard') },
        ]}
      />
    </Page>
  );
}
