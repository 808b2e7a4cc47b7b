import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { FigureLine } from '@/components/Figures';
import { ModalFrame } from '@/components/ModalFrame';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';
import { rupees } from '@/utils/money';

import { failureTitles, type ActOutcome } from './outcome';

const pictures = {
  done: { source: CircleCheck, tintColor: colors.laPalma },
  refused: { source: CircleX, tintColor: colors.appRed },
  unknown: { source: CircleQuestionMark, tintColor: colors.greyText },
};

const whereToLook = 'The status of the order can be\nchecked under Transactions';

interface Props {
  outcome: ActOutcome;
  /** Said when it worked. */
  title: string;
  note?: string;
  onClose: () => void;
}

/** What became of a bid or a sale. Its button alone leads on. */
export function ResultSheet({ outcome, title, note = whereToLook, onClose }: Props) {
  const { end, lines, blocked, orderId } = outcome;
  const isDone = end === 'done';
  const tone = end === 'refused' ? 'danger' : 'plain';
  const heading = isDone ? title : failureTitles[end];
  return (
    <ModalFrame visible place="fill" label={heading} style={styles.sheet}>
      <Picture {...pictures[end]} style={styles.picture} />
      <Text look="heading" role="heading" tone={tone} isCentered>
        {heading}
      </Text>
      <Card style={styles.card}>
        {lines.filter(Boolean).map((line, place) => (
          <Text key={line} look={place ? 'body' : 'title'} tone={tone} isCentered>
            {line}
          </Text>
        ))}
        {blocked !== undefined && (
          <FigureLine label="Amount to be Blocked" value={rupees(blocked, 'paise')} tone="gain" />
        )}
        {!!orderId && <FigureLine label="Order Id" value={orderId} />}
      </Card>
      <Text look="body" tone="quiet" isCentered>
        {isDone ? note : whereToLook}
      </Text>
      <CustomButton text={isDone ? 'DONE' : 'OK'} buttonStyle={styles.button} onPress={onClose} />
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    padding: pageMargin,
    backgroundColor: ground.page,
  },
  picture: { width: 88, height: 88 },
  card: { alignSelf: 'stretch' },
  button: { alignSelf: 'stretch' },
});
