import { AnswerList } from '@/components/Answers';
import { Page } from '@/components/Page';
import { useAnswer } from '@/session/answers';
import { useParams } from '@/session/navigator';

import { TransactionRow } from '../parts/TransactionRow';

import { heldAwayTransactions } from './heldAway';

/** What was bought in a folio held elsewhere. */
export function CASTransactionDetailsScreen() {
  const { member, folio } = useParams('CasTransactionDetails');
  const transactions = useAnswer(heldAwayTransactions(member.clientID, folio));
  return (
    <Page title={folio.fundDesc}>
      <AnswerList
        asked={transactions}
        items={transactions.answer}
        renderItem={({ item }) => <TransactionRow transaction={item} />}
        none="No Data Found."
        what="The transactions"
      />
    </Page>
  );
}
