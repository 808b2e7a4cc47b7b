import { StyleSheet, View } from 'react-native';

import invest from '@/assets/images/vendrel/invest.svg';
import withdrawal from '@/assets/images/vendrel/withdrawal.svg';
import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { AnswerList } from '@/components/Answers';
import { Card } from '@/components/Card';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { FittingText } from '@/platform/FittingText';
import { useAnswer } from '@/session/answers';
import { useParams } from '@/session/navigator';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { colors } from '@/theme/colors';
import { inkOn, tinted } from '@/theme/contrast';
import { space } from '@/theme/layout';
import { textLooks } from '@/theme/text';
import { listIn } from '@/utils/fields';

import { entryOf, passbookRow, type PassbookEntry } from './passbook';

declare module '@/session/routes' {
  interface RouteParams {
    VendrelPassbook: { vendrelData?: { folio?: string } };
  }
}

const passbookOf = (folio: string): Question<PassbookEntry[]> => ({
  url: API_URLS.vendrelPassbook,
  form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI(), folio },
  read: ifSet(({ data }) => listIn(data, entryOf)),
  words: { lost: 'Problem in communicating with server' },
});

function Entry({ entry }: { entry: PassbookEntry }) {
  const { isWithdrawal, isPaid, label, amount, status, time } = passbookRow(entry);
  return (
    <Card style={styles.entry}>
      <View style={[styles.circle, { backgroundColor: tinted(colors.white, colors.appPrimaryColor, 0.1) }]}>
        <Picture source={isWithdrawal ? withdrawal : invest} tintColor={colors.appPrimaryColor} style={styles.icon} />
      </View>
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text look="name">{label}</Text>
          <FittingText numberOfLines={1} style={[textLooks.total, styles.amount]}>
            {amount}
          </FittingText>
        </View>
        <View style={styles.line}>
          <Text look="label" tone="gain" style={!isPaid && styles.pending}>
            {status}
          </Text>
          <Text look="label">{time}</Text>
        </View>
      </View>
    </Card>
  );
}

/** What went into the investor's instant-withdrawal folio and out of it. */
export function VendrelPassbookScreen() {
  const { vendrelData } = useParams('VendrelPassbook');
  const passbook = useAnswer(passbookOf(vendrelData?.folio ?? ''));
  return (
    <Page title="Passbook">
      <AnswerList
        asked={passbook}
        items={passbook.answer}
        renderItem={({ item }) => <Entry entry={item} />}
        none="No transactions available."
        what="Your transactions"
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center' },
  circle: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  icon: { width: 24, height: 24 },
  lines: { flex: 1, gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: space.m },
  amount: { flex: 1, minWidth: 0, textAlign: 'right' },
  pending: { color: inkOn(colors.white, colors.orange) },
});
