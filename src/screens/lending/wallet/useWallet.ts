import { ifOne } from '@/api/questions';
import type { FieldCheck } from '@/components/faults';
import type { TellChecks } from '@/components/FieldFault';
import { showAlert, showToast, tellFailedAct } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { useAction, useIsOpen } from '@/session/actions';
import { analyticsLogEvent } from '@/session/analytics';
import { refetchAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { lendingInvestor } from '@/shared/partners/lending';
import { paymentPage } from '@/shared/partners/paymentPage';
import { investorIds } from '@/shared/partners/signedIn';
import { formPassesByNow } from '@/shared/passesByNow';
import { evidenceIn, sendOnce } from '@/shared/sendOnce';
import { fieldsOf, messageOf, textOf } from '@/utils/fields';
import { plainDigits } from '@/utils/money';

import { endpoints, silent, spoken } from '../questions';

import { lendingDashboard, walletLog, withdrawalFault, withdrawalsIn, type LendingFigures } from './wallet';

const openLog = () => AppNavigator.navigate('LDCWalletTransactions', { performedTransaction: true });

/** Opens the page on which the investor pays into the wallet, unless the pop-up that asked for it has been closed. */
export function useAddition(close: () => void) {
  const isOpen = useIsOpen();
  return useAction(['lending', 'add fund'], async (typed: string, isInFront) => {
    const amount = Number(plainDigits(typed));
    const link = {
      url: endpoints.generateAddAmountLink,
      json: { ...investorIds(), amount },
      read: ifOne(({ data }) => textOf(fieldsOf(data).order_url) || undefined),
    };
    const page = await paymentPage(link, () => isOpen() && isInFront());
    if (!page) return;
    showToast('Redirecting...');
    if (!(await openURL(page))) return;
    close();
    analyticsLogEvent('initiate_add_amount_in_duzoze_wallet', { ...investorIds(), amount });
    await openLog();
  });
}

interface Withdrawal {
  typed: string;
  tell: TellChecks;
}

/** Asks for money from the wallet, once: after a lost reply the log shows whether it arrived. */
export function useWithdrawal(close: () => void) {
  const isOpen = useIsOpen();
  return useAction(['lending', 'withdraw'], async ({ typed, tell }: Withdrawal, isInFront) => {
    const checksBy = (known?: LendingFigures): FieldCheck[] => [['amount', withdrawalFault(typed, known?.balance)]];
    if (!(await formPassesByNow({ ...lendingDashboard(), words: spoken }, checksBy, tell))) return;
    const amount = plainDigits(typed);
    const sent = await sendOnce(
      { url: endpoints.withdrawAmount, json: { ...investorIds(), amount }, read: ifOne(messageOf) },
      {
        subject: 'lending withdrawal',
        what: 'Your withdrawal',
        isWanted: isOpen,
        evidence: evidenceIn(walletLog(), withdrawalsIn),
      },
    );
    if (sent.end === 'gone' || sent.end === 'called off') return;
    if (sent.end === 'lost') return tellFailedAct(sent);
    void refetchAnswer({ ...lendingDashboard(), words: silent });
    void refetchAnswer({ ...lendingInvestor(), words: silent });
    if (sent.end === 'refused') return tellFailedAct(sent);
    const message = (sent.end === 'accepted' && sent.answer) || 'Your withdrawal is on its way.';
    showAlert({ title: 'Message', message });
    close();
    analyticsLogEvent('withdraw_amount_from_duzoze_wallet', { ...investorIds(), amount });
    if (isInFront()) await openLog();
  });
}
