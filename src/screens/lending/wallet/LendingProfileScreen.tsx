import { AnswerScroll, Nothing } from '@/components/Answers';
import { Card } from '@/components/Card';
import { Details } from '@/components/Details';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useAnswer } from '@/session/answers';
import { lendingInvestor, type LendingInvestor } from '@/shared/partners/lending';
import { getFormattedDateForSpecificString } from '@/utils/dates';

const detailsOf = (investor: LendingInvestor) =>
  [
    ['Mobile', investor.mobile_number],
    ['Email', investor.email],
    ['PAN Number', investor.pan],
    ['Date of Birth', getFormattedDateForSpecificString(investor.date_of_birth, '/')],
    ['Marital Status', investor.marital_status],
    ['Gender', investor.gender],
    ['Address', investor.address_line_1],
    ['Landmark', investor.landmark],
    ['City', investor.city],
    ['state', investor.state],
    ['country', investor.country],
    ['Bank Name', investor.bank_name],
    ['Account Number', investor.account_number],
    ['Account Type', investor.account_type],
    ['IFSC Code', investor.ifsc_code],
    ['DUZA Account Number', investor.duzoze_account_number],
  ] as const;

/** Whom the lending partner knows the investor as. */
export function LendingProfileScreen() {
  const investor = useAnswer(lendingInvestor(), { kept: 'session' });
  return (
    <Page title="Personal Details">
      <AnswerScroll asked={investor} what="Your details">
        {(known) =>
          known ? (
            <Card>
              <Text look="title" role="heading" isCentered>
                {known.full_name}
              </Text>
              <Details of={detailsOf(known)} />
            </Card>
          ) : (
            <Nothing text="You are not registered with the lending partner." />
          )
        }
      </AnswerScroll>
    </Page>
  );
}
