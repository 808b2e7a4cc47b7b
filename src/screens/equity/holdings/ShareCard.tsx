import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { AppNavigator } from '@/session/navigator';
import { corner } from '@/theme/layout';

import { exact, toneOfGain, type Holding } from './holdings';

/** Shares of one company. A tap leads to their sale. */
export const ShareCard = ({ holding }: { holding: Holding }) => {
  const { id, symbol, quantity, gain, cost, lastPrice, value } = holding;
  return (
    <Touchable style={styles.card} onPress={() => void AppNavigator.navigate('HoldingDetail', { id })}>
      <Card>
        <Text look="title">{symbol}</Text>
        <Text look="label">
          Qty {quantity?.toString() ?? '-'}, P&L{' '}
          <Text look="figure" tone={toneOfGain(gain)}>
            {exact(gain) || '-'}
          </Text>
        </Text>
        <Figures
          of={[
            { label: 'Avg. cost', value: exact(cost) },
            { label: 'Last Closing Price', value: exact(lastPrice) },
            { label: 'Current Value', value: exact(value) },
          ]}
        />
      </Card>
    </Touchable>
  );
};

const styles = StyleSheet.create({ card: { borderRadius: corner.card } });
