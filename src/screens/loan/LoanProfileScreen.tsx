import { AnswerScroll } from '@/components/Answers';
import { Card } from '@/components/Card';
import { Details } from '@/components/Details';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useAnswer } from '@/session/answers';
import { loanInvestor, type LoanInvestor } from '@/shared/partners/loan';

import { logDayText } from './logs';

const detailsOf = (investor: LoanInvestor) =>
  [
    ['Customer ID', investor.voltCustomerCode],
    ['Name (Registered as)', investor.fullName],
    ['Mobile Number', investor.mobileNumber],
    ['Email', investor.email],
    ['PAN', investor.pan],
    ['Date Of Birth', logDayText(investor.dob)],
    ['Registered On', logDayText(investor.createdAt)],
  ] as const;

/** What the lender holds of the investor. */
export function LoanProfileScreen() {
  const investor = useAnswer(loanInvestor());
  return (
    <Page title="Profile Details">
      <AnswerScroll asked={investor} what="Your details">
        {(known) => (
          <Card>
            <Text look="title" role="heading">
              Personal Details
            </Text>
            <Details of={detailsOf(known)} />
          </Card>
        )}
      </AnswerScroll>
    </Page>
  );
}
