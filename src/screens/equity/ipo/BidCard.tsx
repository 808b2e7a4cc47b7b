import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { showAlert } from '@/components/messages';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { dayAndTime } from '../moments';
import { StateTag } from '../StateTag';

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
  return status === 'cancelled' ? (
    <StateTag text="Cancelled" of={symbol} colour={colors.appBlue} onPress={() => tell(reason || 'User cancelled')} />
  ) : (
    <StateTag text="Rejected" of={symbol} colour={colors.appRed} onPress={() => tell(reason || 'No response')} />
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
  button: { minWidth: 88, minHeight: 40, paddingHorizontal: space.m, paddingVertical: space.s },
});
