import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { showAlert } from '@/components/messages';
import { Text } from '@/components/Text';
import { space } from '@/theme/layout';
import { capitalize } from '@/utils/text';

import { exact, type Order } from './holdings';

interface Props {
  order: Order;
  isCancelling: boolean;
  onCancel: (order: Order) => void;
}

/** An open order can be cancelled; one that came to nothing says why. */
function Action({ order, isCancelling, onCancel }: Props) {
  const { ordSt: status, rejRsn: reason, nOrdNo } = order;
  if (status === 'open') {
    return (
      <CustomButton
        look="quiet"
        text="Cancel"
        label={`Cancel order ${nOrdNo}`}
        disabled={isCancelling}
        buttonStyle={styles.button}
        onPress={() => onCancel(order)}
      />
    );
  }
  if (status !== 'rejected' && status !== 'cancelled') return null;
  const tell = () => showAlert({ title: 'Reason', message: reason });
  return (
    <CustomButton look="quiet" text="Reason" label={`Reason of ${nOrdNo}`} buttonStyle={styles.button} onPress={tell} />
  );
}

/** An order to buy or sell shares, and what became of it. */
export const OrderCard = (props: Props) => {
  const { trdSym, nOrdNo, ordSt, day, time, price, quantity } = props.order;
  return (
    <Card>
      <View style={styles.head}>
        <View style={styles.names}>
          <Text look="title">{trdSym}</Text>
          <Text look="label">{nOrdNo}</Text>
          <Text look="label">{[day, time].filter(Boolean).join(' ')}</Text>
        </View>
        <Action {...props} />
      </View>
      <Figures
        of={[
          { label: 'Price', value: exact(price) },
          { label: 'Qty', value: quantity },
          { label: 'Status', value: capitalize(ordSt), tone: ordSt === 'rejected' ? 'loss' : 'plain' },
        ]}
      />
    </Card>
  );
};

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  names: { flex: 1, gap: space.xs },
  button: { minWidth: 88, minHeight: 40, paddingHorizontal: space.m, paddingVertical: space.s },
});
