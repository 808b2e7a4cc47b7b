import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AmountField } from '@/components/AmountField';
import { FormCard } from '@/components/Card';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import { Details } from '@/components/Details';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { FigureLine } from '@/components/Figures';
import { FormScroll } from '@/components/FormScroll';
import { Page } from '@/components/Page';
import { useAnswer } from '@/session/answers';
import { useParams } from '@/session/navigator';
import { equityClient } from '@/shared/partners/equity';
import { colors } from '@/theme/colors';
import { formRoom, pageMargin, space } from '@/theme/layout';
import { rupees } from '@/utils/money';

import { SubmitWithTerms } from '../SubmitWithTerms';

import { additionChecks, clientFunds, isTooMuch, paymentModes, withdrawalChecks, type PaymentMode } from './funds';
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

  const draft = { amount, isTicked };
  const { told, pass, tell } = useChecks(
    isWithdraw ? withdrawalChecks(draft, funds?.availableCash) : additionChecks(draft, mode),
  );
  const submit = () => {
    if (isWithdraw) withdraw({ draft, tell });
    else if (pass() && mode) pay({ typed: amount, mode });
  };

  const name = [client?.firstName, client?.lastName].filter(Boolean).join(' ');
  return (
    <Page title={isWithdraw ? 'Withdraw Fund' : 'Add Fund'} isBusy={isWithdrawing || isPaying}>
      <FormScroll contentContainerStyle={styles.page}>
        <FaultArea value={told}>
          <FormCard>
            {isWithdraw && (
              <View style={formRoom}>
                <FigureLine label="Available Cash" value={rupees(funds?.availableCash, 'paise')} />
              </View>
            )}
            <AmountField
              value={amount}
              onChangeText={setAmount}
              headingStyle={isWithdraw && isTooMuch(amount, funds?.availableCash) && { color: colors.newRed }}
            />
            {!isWithdraw && (
              <ChoiceButtons
                name="paymentMode"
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
        </FaultArea>
      </FormScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: pageMargin },
});
