import Question from 'lucide-react-native/icons/circle-question-mark';
import IdCard from 'lucide-react-native/icons/id-card';
import Layers from 'lucide-react-native/icons/layers';
import Receipt from 'lucide-react-native/icons/receipt-text';
import Sliders from 'lucide-react-native/icons/sliders-horizontal';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerScroll } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Entries, Entry } from '@/components/Entries';
import { Figures } from '@/components/Figures';
import { showToast } from '@/components/messages';
import { Page } from '@/components/Page';
import { checkCameraPermission } from '@/components/permissions';
import { Text } from '@/components/Text';
import { fetchAnswer, useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { useReturn } from '@/session/useReturn';
import { space } from '@/theme/layout';

import { ApplicationCards, CreditCards } from './LoanCards';
import { useLoanPage } from './loanPage';
import { logDayText } from './logs';
import { PledgedFunds } from './PledgedFunds';
import { loanSummary, type Loan } from './summary';

/** An investor's loan against funds: how far the application has come, or what the credit line holds. */
export function LoanDashboardScreen() {
  const summary = useAnswer(loanSummary(), { kept: 'session' });
  const [openPage, isOpening] = useLoanPage();
  const [isShowingFunds, setIsShowingFunds] = useState(false);
  const hasOpenedKYC = useRef(false);

  const completeKYC = (loan: Loan) =>
    openPage({
      title: 'Investor Onboarding Process',
      link: loan.links.kyc,
      ifMissing: 'KYC Verification link not found',
      onOpened: () => (hasOpenedKYC.current = true),
    });

  useEffect(() => checkCameraPermission(), []);
  useReturn(
    async () => {
      const loan = await fetchAnswer(loanSummary());
      // It opens by itself once; who comes back without having finished decides alone.
      if (loan?.waitsForKYC && loan.links.kyc && !hasOpenedKYC.current) completeKYC(loan);
    },
    { fromOutside: true },
  );

  const open = (title: string, link: string) => () =>
    openPage({ title, link, ifMissing: `${title} link not available.` });
  const showFunds = (loan: Loan) => () => {
    if (loan.pledged?.length) setIsShowingFunds(true);
    else showToast(loan.pledged ? "You haven't Pledged any Funds." : 'Your pledged funds could not be loaded.');
  };

  return (
    <Page
      title="Loan Against Mutual Fund"
      showRight
      rightIcon={IdCard}
      rightLabel="Profile Details"
      rightAction={() => AppNavigator.navigate('VoltInvestorProfile')}
      isBusy={isOpening}
    >
      <AnswerScroll asked={summary} what="Your loan">
        {(loan) => (
          <>
            {loan.isActive ? (
              <CreditCards loan={loan} showFunds={showFunds(loan)} />
            ) : (
              <ApplicationCards loan={loan} completeKYC={() => completeKYC(loan)} />
            )}
            {loan.isActive && (
              <>
                <View style={styles.row}>
                  <CustomButton
                    text="Withdraw"
                    buttonStyle={styles.half}
                    onPress={open('Withdraw', loan.links.withdraw)}
                  />
                  <CustomButton
                    look="quiet"
                    text="Payment"
                    buttonStyle={styles.half}
                    onPress={open('Payment', loan.links.payment)}
                  />
                </View>
              </>
            )}
            <Entries>
              {loan.isActive && (
                <>
                  <Entry image={Sliders} text="Manage Limit" onPress={open('Manage Limit', loan.links.limit)} />
                  {!!loan.pledged?.length && (
                    <Entry image={Layers} text="Show Pledged Portfolio Funds" onPress={() => setIsShowingFunds(true)} />
                  )}
                  <Entry
                    image={Receipt}
                    text="Transaction Logs"
                    onPress={() => AppNavigator.navigate('VoltTransactionLogs')}
                  />
                </>
              )}
              <Entry
                image={Question}
                text="FAQ's"
                onPress={() => AppNavigator.navigate('CommonFAQ', { module: 'volt' })}
              />
            </Entries>
            {loan.isActive && <Dates {...loan.credit} />}
            <PledgedFunds funds={loan.pledged ?? []} isOpen={isShowingFunds} close={() => setIsShowingFunds(false)} />
          </>
        )}
      </AnswerScroll>
    </Page>
  );
}

function Dates({ interestDueDate, renewalDate }: Pick<Loan['credit'], 'interestDueDate' | 'renewalDate'>) {
  const dates = [
    { label: 'Interest Due Date:', value: interestDueDate },
    { label: 'Renewal Date:', value: renewalDate },
  ].filter(({ value }) => value);
  if (dates.length === 0) return null;
  return (
    <Card>
      <Text look="title">Important Dates:</Text>
      <Figures of={dates.map(({ label, value }) => ({ label, value: logDayText(value) }))} />
    </Card>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: space.m }, half: { flex: 1 } });
