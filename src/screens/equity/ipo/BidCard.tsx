import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { showAlert } from '@/components/messages';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { dayAndTime } from '../moments';

import { IssueName } from './IssueCard';
import { isLive, phaseOf, type Bid } from './issues';

interface Props {
  bid: Bid;
  isCancelling: boolean;
  onCancel: (bid: Bid) => void;
}

const tell = (message: string) => showAlert({ title: 'Message', message });

function Action({ bid, isCancelling, onCancel }: Props) {
  const { symbol, status, reason, window } = bid;
  if (isLive(bid)) {
    if (phaseOf(window) !== 'open') return null;
    return (
      <CustomButton
        look="quiet"
        text="Cancel"
        label={`Cancel ${symbol}`}
        disabled={isCancelling}
        buttonStyle={styles.button}
        onPress={() => onCancel(bid)}
      />
    );
  }
  const isCancelled = status === 'cancelled';
  return (
    <CustomButton
      look="quiet"
      text={isCancelled ? 'Cancelled' : 'Rejected'}
      label={`${isCancelled ? 'Cancelled' : 'Rejected'} ${symbol}`}
      buttonStyle={styles.button}
      textStyle={!isCancelled && styles.rejected}
      onPress={() => tell(reason || (isCancelled ? 'User cancelled' : 'No response'))}
    />
  );
}

/** A bid and what became of it. */
export const BidCard = (props: Props) => (
  <Card style={styles.card}>
    <View style={styles.names}>
      <IssueName issue={{ ...props.bid, name: '' }} />
      <Text look="label">{dayAndTime(props.bid.placed)}</Text>
      {isLive(props.bid) && <Tag text="Applied" colour={colors.laPalma} />}
    </View>
    <Action {...props} />
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  names: { flex: 1, gap: space.xs },
  rejected: { color: colors.newRed },
  button: { minWidth: 88, minHeight: 40, paddingHorizontal: space.m, paddingVertical: space.s },
});
