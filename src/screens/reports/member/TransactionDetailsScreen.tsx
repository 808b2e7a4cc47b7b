import { StyleSheet, View } from 'react-native';

import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { AnswerList } from '@/components/Answers';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { TotalsCard } from '@/components/TotalsCard';
import { useFamilyAnswer } from '@/session/investorRecord';
import { useParams } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';
import { space } from '@/theme/layout';
import { toneOf } from '@/theme/text';
import { percent } from '@/utils/amounts';
import { listIn } from '@/utils/fields';
import { cutRupees, rupeesOf } from '@/utils/money';

import { folioTransactionOf, type FolioTransaction } from '../parts/folio';
import { TransactionRow } from '../parts/TransactionRow';

import type { FolioRecord } from './folios';
import { useFolio } from './useFolio';

const transactionsOf = (memberId: string, { pcode, folio }: FolioRecord): Question<FolioTransaction[]> => ({
  url: API_URLS.folioTransactions,
  form: { agent_id: getArnIDforAPI(), pcode, folio, user_id: memberId },
  read: ifSet(({ data }) => listIn(data, folioTransactionOf)),
  words: { lost: 'Problem in communicating with server.' },
});

const folioTotals = (folio: FolioRecord) => ({
  headline: { label: 'Current', value: cutRupees(folio.curVal) },
  change: { label: 'Profit:', value: rupeesOf(folio.gainLoss), tone: toneOf(folio.gainLoss) },
  totals: [
    { label: 'Invested', value: cutRupees(folio.invCost) },
    { label: 'Units', value: folio.unit },
    { label: 'NAV', value: folio.folioCurNav },
    { label: 'Date', value: folio.folioNavDate },
    { label: 'Abs. Rtn.', value: percent(folio.absRtn) },
    { label: 'XIRR', value: percent(folio.cagr) },
  ],
});

/** What was bought in one folio, and what it has become. */
export function TransactionDetailsScreen() {
  const { member, folio: given } = useParams('TransactionDetails');
  const folio = useFolio(member.ID, given);
  const transactions = useFamilyAnswer(transactionsOf(member.ID, given));
  return (
    <Page title={folio.FundName}>
      <AnswerList
        asked={transactions}
        items={transactions.answer}
        renderItem={({ item }) => <TransactionRow transaction={item} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <View style={styles.owner}>
              <Text look="title">{member.Name}</Text>
              <Text look="label">Folio No.: {folio.folio}</Text>
            </View>
            <TotalsCard {...folioTotals(folio)} />
            <View>
              <Text look="title" role="heading">
                Transaction Details
              </Text>
              <Text look="note" tone="quiet">
                (View Recent Transactions)
              </Text>
            </View>
          </View>
        }
        none="No transactions available."
        what="The transactions"
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { gap: space.m },
  owner: { gap: space.xs },
});
