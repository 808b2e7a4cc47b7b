import { saysNo, type Question } from '@/api/questions';
import type { TellChecks } from '@/components/FieldFault';
import { showAlert, tellFailedAct } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { useAction, waitSignedIn } from '@/session/actions';
import { refetchAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { paymentPage } from '@/shared/partners/paymentPage';
import { formPassesByNow } from '@/shared/passesByNow';
import { evidenceIn, quickly, sendOnce } from '@/shared/sendOnce';
import { fieldsOf, textsIn } from '@/utils/fields';
import { plainDigits } from '@/utils/money';

import { endpoints, own } from '../questions';

import { clientFunds, payoutsIn, withdrawalChecks, type Funds, type FundsDraft, type PaymentMode } from './funds';

interface Withdrawal {
  draft: FundsDraft;
  tell: TellChecks;
}

/** Sends money to the investor's bank, and goes back to where the rest of it is seen. */
export const usePayout = () =>
  useAction(['equity', 'payout'], async ({ draft, tell }: Withdrawal, isInFront) => {
    const checksBy = (funds?: Funds) => withdrawalChecks(draft, funds?.availableCash);
    if (!(await formPassesByNow(clientFunds(), checksBy, tell))) return;
    const payout: Question<true> = {
      ...own(endpoints.withdrawAmount, () => true, { amount: Number(plainDigits(draft.amount)) }),
      // The partner needs no word to accept it.
      read: (reply) => (saysNo(reply) ? undefined : true),
    };
    const sent = await sendOnce(payout, {
      subject: 'equity payout',
      what: 'Your withdrawal',
      isWanted: isInFront,
      evidence: evidenceIn(clientFunds(), payoutsIn),
    });
    // Another phone may have taken the money.
    if (sent.end === 'refused') void refetchAnswer({ ...clientFunds(), ...quickly });
    if (sent.end === 'refused' || sent.end === 'lost') return tellFailedAct(sent, payout.words);
    if (sent.end === 'gone' || sent.end === 'called off') return;
    const message = sent.end === 'accepted' ? 'Withdrawal initiated.' : 'Your withdrawal is on its way.';
    showAlert({ title: 'Message', message });
    if ((await waitSignedIn(1)) && isInFront()) await AppNavigator.navigate('IPODashboard');
  });

/** Where an order is paid; nowhere without one. */
function pageOf(data: unknown) {
  const { orderId, arnId, clientId } = textsIn(fieldsOf(data), ['orderId', 'arnId', 'clientId']);
  const safe = encodeURIComponent;
  return orderId && endpoints.addFundUrl(safe(arnId), safe(clientId), safe(orderId));
}

/** Opens the page on which the investor pays, unless the form that asked for it has been left. */
export const usePayment = () =>
  useAction(['equity', 'payment'], async ({ typed, mode }: { typed: string; mode: PaymentMode }, isInFront) => {
    const more = { amount: Number(plainDigits(typed)), paymentMode: mode.value };
    const page = await paymentPage(own(endpoints.addAmountOrderId, pageOf, more), isInFront);
    if (page && (await openURL(page)) && isInFront()) AppNavigator.goBack();
  });
