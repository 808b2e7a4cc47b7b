import { showAlert, submit, tellFailedAct } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { useAction, waitSignedIn } from '@/session/actions';
import { AppNavigator } from '@/session/navigator';
import { sendOnce } from '@/shared/sendOnce';
import { fieldsOf, textsIn } from '@/utils/fields';
import { plainDigits } from '@/utils/money';

import { endpoints, own } from '../questions';

import type { PaymentMode } from './funds';

/** Sends money to the investor's bank, and goes back to where the rest of it is seen. */
export const usePayout = () =>
  useAction(['equity', 'payout'], async (typed: string, isInFront) => {
    const payout = own(endpoints.withdrawAmount, () => true, { amount: Number(plainDigits(typed)) });
    // The funds may not show a payout at once, so after a lost reply the investor decides.
    const sent = await sendOnce(payout, { subject: 'equity payout', what: 'Your withdrawal' });
    if (sent.end === 'refused' || sent.end === 'lost') return tellFailedAct(sent, payout.words);
    if (sent.end !== 'accepted') return;
    showAlert({ title: 'Message', message: 'Withdrawal initiated.' });
    if ((await waitSignedIn(1)) && isInFront()) await AppNavigator.navigate('IPODashboard');
  });

/** Opens the page on which the investor pays. */
export const usePayment = () =>
  useAction(['equity', 'payment'], async ({ typed, mode }: { typed: string; mode: PaymentMode }, isInFront) => {
    const more = { amount: Number(plainDigits(typed)), paymentMode: mode.value };
    const read = (data: unknown) => textsIn(fieldsOf(data), ['orderId', 'arnId', 'clientId']);
    const order = await submit(own(endpoints.addAmountOrderId, read, more));
    if (!order?.orderId) return;
    const parts = [order.arnId, order.clientId, order.orderId].map(encodeURIComponent);
    void openURL(endpoints.addFundUrl(parts[0], parts[1], parts[2]));
    if (isInFront()) AppNavigator.goBack();
  });
