import { CustomButton } from '@/components/buttons';
import { Text } from '@/components/Text';
import { TotalsCard } from '@/components/TotalsCard';
import { AppNavigator, useParams } from '@/session/navigator';

import { dayAndTime } from '../moments';

import { HoldingPage } from './HoldingPage';
import { exact, toneOfGain } from './holdings';

declare module '@/session/routes' {
  interface RouteParams {
    HoldingDetail: { id: string };
    BuySellHoldin: { id: string };
  }
}

/** What the shares of one company are worth, before the investor sells. */
export function HoldingDetailScreen() {
  const { id = '' } = useParams('HoldingDetail');
  return (
    <HoldingPage title="Place Order" id={id}>
      {({ symbol, quantity, cost, lastPrice, value, gain, updated }) => (
        <>
          <Text look="title" role="heading">
            {symbol}
          </Text>
          <TotalsCard
            headline={{ label: 'Current Value', value: exact(value) }}
            change={{ label: 'P & L', value: exact(gain) || '-', tone: toneOfGain(gain) }}
            totals={[
              { label: 'Quantity', value: quantity?.toString() },
              { label: 'Average Cost', value: exact(cost) },
              { label: 'Last Closing Price', value: exact(lastPrice) },
              { label: 'Last Updated Date/Time', value: dayAndTime(updated) },
            ]}
          />
          <CustomButton look="danger" text="Sell" onPress={() => void AppNavigator.navigate('BuySellHoldin', { id })} />
        </>
      )}
    </HoldingPage>
  );
}
