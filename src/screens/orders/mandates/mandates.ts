import { ifOne, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { FieldCheck } from '@/components/faults';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { limitFault } from '@/shared/invest/limits';
import type { Member } from '@/shared/invest/members';
import type { Entry } from '@/shared/sendOnce';
import { colors } from '@/theme/colors';
import { addDays, type Day } from '@/utils/dates';
import { listOf, messageOf, textOf, textsIn, type Fields } from '@/utils/fields';
import { amountOf, plainDigits, rupeesOf } from '@/utils/money';
import { getFirstLetterCapital } from '@/utils/text';

import { missing } from '../parts/checks';

import { recordsIn } from './records';

declare module '@/session/routes' {
  interface RouteParams {
    /** Who has just been ordering for a member sees that one's mandates. */
    BSEMandateList: { member: Member } | undefined;
    CreateMandate: { member: Member };
  }
}

const { bseInvest: urls } = API_URLS;

const mandateOf = (mandate: Fields) => ({
  ...textsIn(mandate, ['mandate_id', 'mandate_type', 'status', 'from_date', 'to_date', 'bank_name', 'bank_ac_no']),
  /** Where the investor signs it. */
  page: textOf(mandate.auth_link),
  isUnsigned: mandate.auth_link !== '' && mandate.status !== 'APPROVED' && mandate.status !== 'REJECTED',
});

export type Mandate = ReturnType<typeof mandateOf>;

export const mandatesOf = ({ memberId, clientId }: Member): Question<Mandate[]> => ({
  url: urls.getBSEMandateList,
  form: { arnId: getArnIDforAPI(), memberId, clientId },
  read: recordsIn(mandateOf),
});

export const statusText = (status: string) => getFirstLetterCapital(status.toLowerCase()) || 'Not Available';

const statusColors: Partial<Record<string, string>> = {
  pending: colors.goldenOak,
  'WAITING FOR CLIENT AUTHENTICATION': colors.goldenOak,
  APPROVED: colors.laPalma,
};

/** Only what the investor signs on the bank's page tells its status by colour. */
export function statusColor({ mandate_type, status }: Pick<Mandate, 'mandate_type' | 'status'>) {
  if (mandate_type !== 'E-Mandate') return colors.black;
  return /reject/i.test(status) ? colors.appRed : (statusColors[status] ?? colors.black);
}

const accountKinds: Partial<Record<string, string>> = {
  SB: 'Savings',
  CB: 'Current',
  NE: 'Non-Resident External',
  NO: 'Non- Rresident Ordinary',
};

const accountOf = (account: Fields) => {
  const { ac_no: number, ifsc_code: ifsc, ac_type: kind } = textsIn(account, ['ac_no', 'ifsc_code', 'ac_type']);
  return { number, ifsc, kind, kindName: accountKinds[kind] ?? kind };
};

export type BankAccount = ReturnType<typeof accountOf>;

/** The accounts of whoever is signed in: they pay for the whole family. */
export const bankAccounts = (): Question<BankAccount[]> => ({
  url: API_URLS.getMandateBankList,
  form: { arn_id: getArnIDforAPI(), client_id: getClientIDforAPI() },
  read: ifOne(({ data }) => listOf(data, accountOf)),
});

export const limits = { least: 500, most: 5_000_000 };

export interface MandateDraft {
  account?: BankAccount;
  amount: string;
  start: Day;
  end: Day;
}

export const firstDraft = (today: Day): MandateDraft => ({ amount: '', start: today, end: addDays(today, 1) });

export function mandateChecks({ account, amount, start, end }: MandateDraft): FieldCheck[] {
  const limit = amountOf(amount);
  const words = {
    under: (least: string) => `Amount should be greater than ${rupeesOf(least)}.`,
    over: (most: string) => `Amount should be less than ${rupeesOf(most)}.`,
  };
  return [
    ['end', missing(end > start, 'End Date should be greater than Start Date.')],
    ['account', missing(account?.number, 'Please select a Bank Account.')],
    ['amount', missing(limit, 'Please enter amount.')],
    ['amount', limitFault(limit, { least: String(limits.least), most: String(limits.most) }, words)],
  ];
}

export const mandateRequest = (member: Member, { account, amount, start, end }: MandateDraft): Question<string> => ({
  url: API_URLS.createMandate,
  form: {
    arn_id: getArnIDforAPI(),
    bse_client_code: member.clientCode,
    bank_account_num: account?.number ?? '',
    mandate_amount: plainDigits(amount),
    mandate_ac_type: account?.kind ?? '',
    mandate_ifsc_code: account?.ifsc ?? '',
    mandate_type: 'N',
    mandate_micr_code: '',
    bse_member_id: member.memberId,
    mandate_start_date: start,
    mandate_end_date: end,
    client_id: getClientIDforAPI(),
  },
  read: ifOne(messageOf),
});

/** The mandates of a member as the investor tells them apart. */
export const entriesOf = (mandates: readonly Mandate[]): Entry[] =>
  mandates.map(({ mandate_id, mandate_type, bank_ac_no, status }) => ({
    id: mandate_id,
    text: [`Mandate ${mandate_id}`, mandate_type, `account ${bank_ac_no}`, status].filter(Boolean).join(', '),
  }));
