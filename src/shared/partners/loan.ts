import { ifSet, orNone, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { fieldsOf, textOf } from '@/utils/fields';

import { investorIds } from './signedIn';

const { checkAdvisorOptIn, checkInvestorOptIn } = API_URLS.las;

/** A refusal is a no, and a reply without a word is neither. */
const yesOrNo = orNone<boolean>(false, () => true);

/** Whether the distributor offers loans against funds. Unlike other partners it may say no again. */
export const mayOfferLoans = (): Question<boolean> => ({
  url: checkAdvisorOptIn,
  json: { arn_id: investorIds().arnId, include_data: true },
  read: yesOrNo,
});

const detailsOf = (value: unknown) => {
  const details = fieldsOf(value);
  const { personalDetails, voltCustomerCode, mobileNumber, email, pan, dob, createdAt } = details;
  if (!personalDetails) return undefined;
  return {
    fullName: textOf(fieldsOf(personalDetails).fullName),
    voltCustomerCode: textOf(voltCustomerCode),
    mobileNumber: textOf(mobileNumber),
    email: textOf(email),
    pan: textOf(pan),
    dob: textOf(dob),
    createdAt: textOf(createdAt),
  };
};

export type LoanInvestor = NonNullable<ReturnType<typeof detailsOf>>;

/** Whom the lender knows the investor as; a refusal means that the investor has not opted in. */
export const loanInvestor = (): Question<LoanInvestor> => ({
  url: checkInvestorOptIn,
  json: { arn_id: investorIds().arnId, clientId: investorIds().clientId, include_data: true },
  read: ifSet(({ data }) => detailsOf(data)),
});

/** Whether the investor is a client of the lender's; a refusal says no and is no failure. */
export const isLoanClient = (): Question<boolean> => ({
  ...loanInvestor(),
  read: yesOrNo,
});
