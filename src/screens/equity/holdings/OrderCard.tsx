import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Figure } from '@/components/Figures';
import { showAlert, showToast } from '@/components/messages';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { capitalize } from '@/utils/text';

import { StateTag } from '../StateTag';

import { exact, type Order } from './holdings';

interface Props {
  order: Order;
  isCancelling: boolean;
  onCancel: (order: Order) => void;
}

const colourOf: Partial<Record<string, string>> = { rejected: colors.appRed, cancelled: colors.appBlue };

/** An open order can be cancelled; any other tells what became of it, and why. */
function Action({ order, isCancelling, onCancel }: Props) {
  const { ordSt: status, rejRsn: reason, nOrdNo } = order;
  if (status === 'open') {
    return (
      <View style={[styles.end, styles.column]}>
        <CustomButton
          look="quiet"
          text="Cancel"
          label={`Cancel order ${nOrdNo}`}
          disabled={isCancelling}
          buttonStyle={styles.cancel}
          textStyle={styles.cancelText}
          onPress={() => onCancel(order)}
        />
      </View>
    );
  }
  if (!status) return <Figure label="Status" place={2} />;
  const tell = () => (colourOf[status] ? showAlert({ title: 'Reason', message: reason }) : showToast(status));
  return (
    <Figure label="Status" place={2}>
      <StateTag text={capitalize(status)} of={nOrdNo} colour={colourOf[status] ?? colors.black} onPress={tell} />
    </Figure>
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
        </View>
        <View style={styles.end}>
          <Text look="label">{day}</Text>
          <Text look="label">{time}</Text>
        </View>
      </View>
      <View style={styles.figures}>
        <Figure label="Price" value={exact(price)} />
        <Figure label="Qty" value={quantity} place={1} />
        <Action {...props} />
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: space.s },
  names: { flex: 1, gap: space.xs },
  figures: { flexDirection: 'row', alignItems: 'flex-start', gap: space.s },
  end: { alignItems: 'flex-end', gap: space.xs },
  column: { flex: 1 },
  cancel: { minHeight: 40, paddingHorizontal: space.l, paddingVertical: space.s, borderColor: colors.appRed },
  cancelText: { color: colors.newRed },
});
