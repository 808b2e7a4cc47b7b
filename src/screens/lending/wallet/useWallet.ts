import { ifOne } from '@/api/questions';
import { showAlert, showToast, submit, tellFailedAct } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { useAction } from '@/session/actions';
import { analyticsLogEvent } from '@/session/analytics';
import { learn, learnAnew } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { lendingInvestor } from '@/shared/partners/lending';
import { signedIn } from '@/shared/partners/signedIn';
import { sendOnce } from '@/shared/sendOnce';
import { fieldsOf, messageOf, textOf } from '@/utils/fields';
import { plainDigits } from '@/utils/money';

import { endpoints } from '../questions';

import { dashboard, hasWithdrawn, walletLog, type WalletTransaction } from './wallet';

const openLog = () => AppNavigator.navigate('LDCWalletTransactions', { performedTransaction: true });

/** Opens the page on which the investor pays into the wallet. */
export function useAddition(close: () => void) {
  return useAction(['lending', 'add fund'], async (typed: string, isInFront) => {
    const amount = Number(plainDigits(typed));
    const page = await submit({
      url: endpoints.generateAddAmountLink,
      json: { ...signedIn(), amount },
      read: ifOne(({ data }) => textOf(fieldsOf(data).order_url) || undefined),
    });
    if (!page || !isInFront()) return;
    showToast('Redirecting...');
    void openURL(page);
    close();
    analyticsLogEvent('initiate_add_amount_in_duzoze_wallet', { ...signedIn(), amount });
    await openLog();
  });
}

/** Asks for money from the wallet, once: after a lost reply the log shows whether the first try arrived. */
export function useWithdrawal(log: readonly WalletTransaction[] | undefined, close: () => void) {
  return useAction(['lending', 'withdraw'], async (typed: string, isInFront) => {
    const amount = plainDigits(typed);
    const sent = await sendOnce(
      { url: endpoints.withdrawAmount, json: { ...signedIn(), amount }, read: ifOne(messageOf) },
      {
        what: 'Your withdrawal',
        known: log?.map(({ orderId }) => orderId),
        async look(known) {
          const present = await learnAnew(walletLog());
          return present && known && hasWithdrawn(present, amount, known);
        },
      },
    );
    if (sent.end === 'refused' || sent.end === 'lost') return tellFailedAct(sent);
    if (sent.end === 'gone' || sent.end === 'called off') return;
    const message = sent.end === 'accepted' ? sent.answer : 'Your withdrawal had arrived already.';
    showAlert({ title: 'Message', message });
    void learnAnew(dashboard());
    void learn(lendingInvestor());
    close();
    analyticsLogEvent('withdraw_amount_from_duzoze_wallet', { ...signedIn(), amount });
    if (isInFront()) await openLog();
  });
}
