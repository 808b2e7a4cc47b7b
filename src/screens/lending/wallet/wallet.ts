import dayjs from 'dayjs';

import type { Question } from '@/api/questions';
import type { Fault } from '@/components/messages';
import { duzozePaymentStatus as statuses, duzozePaymentTypes as types } from '@/config/tables/duzoze';
import { colors } from '@/theme/colors';
import { convertNumberToIndianComma, withUnit } from '@/utils/amounts';
import { getDateAndTime } from '@/utils/dates';
import { fieldsOf, listIn, numberOf, textOf, textsIn, type Fields } from '@/utils/fields';
import type { Entry } from '@/shared/sendOnce';
import { amountOf, plainDigits, rupees } from '@/utils/money';

import { endpoints, own } from '../questions';

/** No money here is told like unknown money. */
const tile = (value: unknown) => {
  const amount = amountOf(textOf(value));
  return amount?.eq(0) ? undefined : rupees(amount);
};

const dashboardOf = (fields: Fields) => {
  const { estimatedYield, openInvestorInvestedSchemes: open, closedInvestorInvestedSchemes: closed } = fields;
  return {
    valuation: tile(fields.currentValuation),
    invested: tile(fields.totalInvesment),
    expected: tile(fields.estimatedReturn),
    yield: numberOf(estimatedYield) ? withUnit(textOf(estimatedYield), '%') : undefined,
    schemes: `${numberOf(open) ?? '-'} | ${numberOf(closed) ?? '-'}`,
    balance: numberOf(fields.accountBalance),
    balanceText: tile(fields.accountBalance),
    added: tile(fields.totalAmountAddedInWallet),
    withdrawn: tile(fields.totalAmountWithdrawFromWallet),
  };
};

export type LendingFigures = ReturnType<typeof dashboardOf>;

/** What the investor has lent, and what lies in the wallet. */
export const lendingDashboard = () =>
  own(endpoints.investorDashboard, (data) => (data ? dashboardOf(fieldsOf(data)) : undefined));

const transactionOf = (fields: Fields) => textsIn(fields, ['orderId', 'amount', 'paymentType', 'status', 'createdAt']);

export type WalletTransaction = ReturnType<typeof transactionOf>;

/** Any status counts as a yes here. */
export const walletLog = (): Question<WalletTransaction[]> => ({
  ...own(endpoints.getWalletTransactions, () => []),
  read: ({ status, data }) => (status ? listIn(data, transactionOf) : undefined),
  words: {},
});

/** A time that nobody can read stays as it came. */
export function timeText(createdAt: string) {
  const time = dayjs(createdAt);
  return time.isValid() ? getDateAndTime(time.toDate()) : createdAt || '-';
}

const noNumber = 'Please enter correct whole number\nex. 10000';

export const isWhole = (typed: string) => /^\d+$/.test(plainDigits(typed));

export const depositFault = (typed: string): Fault => (isWhole(typed) ? undefined : noNumber);

/** A balance that nobody knows is for the partner to compare. */
export function withdrawalFault(typed: string, balance: number | undefined): Fault {
  if (!isWhole(typed)) return noNumber;
  if (balance === undefined || balance >= Number(plainDigits(typed))) return undefined;
  return balance === 0
    ? "You can't withdraw.\nAccount balance is 0"
    : `Amount should be less or equal to ${convertNumberToIndianComma(balance)}`;
}

const failed: readonly string[] = [statuses.FAILED, statuses.FAIL, statuses.CANCELLED, statuses.CANCEL];

/** The withdrawals of a log as the investor tells them apart. One that has failed has not arrived. */
export const withdrawalsIn = (log: readonly WalletTransaction[]): Entry[] =>
  log
    .filter(({ paymentType, status }) => paymentType === types.PAYOUT && !failed.includes(status))
    .map(({ orderId, amount, status, createdAt }) => ({
      id: orderId,
      text: `${rupees(amount)}, ${timeText(createdAt)}, ${status}`,
    }));

const colourOf: Record<string, string> = {
  [statuses.PENDING]: colors.yellow,
  [statuses.SUCCESS]: colors.laPalma,
  [statuses.success]: colors.laPalma,
  [statuses.FAILED]: colors.appRed,
  [statuses.FAIL]: colors.appRed,
  [statuses.CANCELLED]: colors.appRed,
  [statuses.CANCEL]: colors.appRed,
};

export const colourOfStatus = (status: string) => colourOf[status] ?? colors.grey;
