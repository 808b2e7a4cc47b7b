import { View } from 'react-native';

import invest from '@/assets/images/vendrel/invest.svg';
import withdrawal from '@/assets/images/vendrel/withdrawal.svg';
import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { AnswerList } from '@/components/Answers';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { useAnswer } from '@/session/answers';
import { useParams } from '@/session/navigator';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { colors } from '@/theme/colors';
import { listIn } from '@/utils/fields';

import { entryOf, passbookRow, type PassbookEntry } from './passbook';
import { useVendrelStyles } from './vendrelStyles';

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
  const styles = useVendrelStyles();
  const { isWithdrawal, isPaid, label, amount, status, time } = passbookRow(entry);
  return (
    <View style={styles.entry}>
      <View style={styles.circle}>
        <Picture source={isWithdrawal ? withdrawal : invest} tintColor={colors.appPrimaryColor} style={styles.icon} />
      </View>
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text look="name">{label}</Text>
          <Text look="figure">{amount}</Text>
        </View>
        <View style={styles.line}>
          <Text look="label" tone={isPaid ? 'gain' : 'quiet'}>
            {status}
          </Text>
          <Text look="label">{time}</Text>
        </View>
      </View>
    </View>
  );
}

/** What went into the investor's instant-withdrawal folio and out of it. */
export function VendrelPassbookScreen() {
  const { vendrelData } = useParams('VendrelPassbook');
  const styles = useVendrelStyles();
  const passbook = useAnswer(passbookOf(vendrelData?.folio ?? ''));
  return (
    <Page title="Passbook">
      <AnswerList
        style={styles.page}
        contentContainerStyle={passbook.answer && styles.list}
        ItemSeparatorComponent={null}
        asked={passbook}
        items={passbook.answer}
        renderItem={({ item }) => <Entry entry={item} />}
        none="No transactions available."
        what="Your transactions"
      />
    </Page>
  );
}
