import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { showAlert, showToast } from '@/components/messages';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { capitalize } from '@/utils/text';

import { exact, type Order } from './holdings';

interface Props {
  order: Order;
  isCancelling: boolean;
  onCancel: (order: Order) => void;
}

const colourOf: Partial<Record<string, string>> = { rejected: colors.newRed, cancelled: colors.appBlue };

/** An open order can be cancelled; any other tells what became of it, and why. */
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
  if (!status) return null;
  const tell = () => (colourOf[status] ? showAlert({ title: 'Reason', message: reason }) : showToast(status));
  return (
    <CustomButton
      look="quiet"
      text={capitalize(status)}
      label={`${capitalize(status)} ${nOrdNo}`}
      buttonStyle={styles.button}
      textStyle={{ color: colourOf[status] ?? colors.black }}
      onPress={tell}
    />
  );
}

/** An order to buy or sell shares, and what became of it. */
export const OrderCard = (props: Props) => {
  const { trdSym, nOrdNo, day, time, price, quantity } = props.order;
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
        ]}
      />
    </Card>
  );
};

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  names: { flex: 1, gap: space.xs },
  button: { minWidth: 88, maxWidth: '45%', minHeight: 40, paddingHorizontal: space.m, paddingVertical: space.s },
});
