import type { Question, Words } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { commonError } from '@/components/messages';
import { fabitOnboardStatus as statuses } from '@/config/tables/partners';
import { fieldsOf, listOf, messageOf, textOf, textsIn, type Fields } from '@/utils/fields';

import { investorIds } from './signedIn';

const equity = API_URLS.equity.fabit;

/** What the platform knows to be wrong is nothing that the investor could mend here. */
const words: Words = { refused: '', lost: (reason) => (reason ? '' : undefined) };

const offering: readonly string[] = [statuses.approved.status, statuses.uccCompleted];

/** How far the distributor has come with the equity partner, for those who may offer it. */
export const equityOffer = (): Question<string> => ({
  url: equity.getMfdFabitStatus,
  json: { arnId: investorIds().arnId },
  read({ mfdStatus }) {
    const status = textOf(mfdStatus);
    return offering.includes(status) ? status : undefined;
  },
  words,
});

const clientOf = (fields: Fields, stocksURL: string) => ({
  ...textsIn(fields, ['status', 'firstName', 'lastName', 'mobile', 'email', 'pan', 'sex', 'maritalStatus']),
  ...textsIn(fields, ['dpId', 'fabitsAccountName', 'dp', 'fabitsAcountId', 'fabitsUserId', 'fabitsacountStatus']),
  bank: textsIn(listOf(fields.bankAccountDetail, (account) => account)[0] ?? {}, [
    'bnkActNo',
    'bnkIfscCode',
    'bnkName',
  ]),
  /** The partner's own pages, for this investor. */
  stocksURL,
});

/** Whom the equity partner knows the investor as. Who is unknown there has no status. */
export type EquityClient = ReturnType<typeof clientOf>;

export const equityClient = (): Question<EquityClient> => ({
  url: equity.getClientFabitStatus,
  json: investorIds(),
  read: ({ status, data, mobileUrl }) =>
    status === true || status === 1 ? clientOf(fieldsOf(data), textOf(mobileUrl)) : undefined,
  reason: (reply) => messageOf(reply) || commonError,
  words,
});

/** The partner has finished the registration: bids, holdings and money are open. */
export const isTrader = (client: EquityClient | undefined) => client?.status === statuses.uccCompleted;
