import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AmountField } from '@/components/AmountField';
import { FormCard } from '@/components/Card';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import { Details } from '@/components/Details';
import { FigureLine } from '@/components/Figures';
import { FormScroll } from '@/components/FormScroll';
import { passes } from '@/components/messages';
import { Page } from '@/components/Page';
import { useAnswer } from '@/session/answers';
import { useParams } from '@/session/navigator';
import { equityClient } from '@/shared/partners/equity';
import { colors } from '@/theme/colors';
import { pageMargin, space } from '@/theme/layout';
import { rupees } from '@/utils/money';

import { SubmitWithTerms } from '../SubmitWithTerms';

import { additionFault, clientFunds, isTooMuch, paymentModes, withdrawalFault, type PaymentMode } from './funds';
import { usePayment, usePayout } from './useFunds';

declare module '@/session/routes' {
  interface RouteParams {
    IPOAddWithdrawFund: { isWithdraw: boolean };
  }
}

/** Moves money between the investor's bank and the account with the partner. */
export function AddAndWithdrawFundsScreen() {
  const { isWithdraw } = useParams('IPOAddWithdrawFund');
  const { answer: client } = useAnswer(equityClient(), { kept: 'once' });
  const { answer: funds } = useAnswer(clientFunds(), { kept: 'session', asks: false });
  const [amount, setAmount] = useState('');
  const [isTicked, setIsTicked] = useState(true);
  const [mode, setMode] = useState<PaymentMode>();
  const [withdraw, isWithdrawing] = usePayout();
  const [pay, isPaying] = usePayment();

  const submit = () => {
    const draft = { amount, isTicked };
    if (isWithdraw) {
      if (passes(withdrawalFault(draft, funds?.availableCash))) withdraw(amount);
    } else if (passes(additionFault(draft, mode)) && mode) pay({ typed: amount, mode });
  };

  const name = [client?.firstName, client?.lastName].filter(Boolean).join(' ');
  return (
    <Page title={isWithdraw ? 'Withdraw Fund' : 'Add Fund'} isBusy={isWithdrawing}>
      <FormScroll contentContainerStyle={styles.page}>
        <FormCard style={isWithdraw && styles.withdrawal}>
          {isWithdraw && <FigureLine label="Available Cash" value={rupees(funds?.availableCash, 'paise')} />}
          <AmountField
            value={amount}
            onChangeText={setAmount}
            headingStyle={isWithdraw && isTooMuch(amount, funds?.availableCash) && { color: colors.newRed }}
          />
          {!isWithdraw && (
            <ChoiceButtons
              title="Payment Mode"
              options={paymentModes}
              textOf={({ title }) => title}
              chosen={mode}
              onChoose={setMode}
            />
          )}
          <Details
            of={[
              ['Account Name', name],
              ['User ID', client?.fabitsUserId],
              ...(isWithdraw
                ? ([
                    ['Bank Account', client?.bank.bnkActNo],
                    ['Bank Name', client?.bank.bnkName],
                  ] as const)
                : []),
            ]}
          />
        </FormCard>
        <SubmitWithTerms
          isTicked={isTicked}
          onTick={setIsTicked}
          isBusy={isWithdraw ? isWithdrawing : isPaying}
          onSubmit={submit}
        />
      </FormScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: pageMargin },
  withdrawal: { paddingTop: space.l },
});
