import { ifTrue } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import type { TextTone } from '@/theme/text';
import { listIn, numberOf, textsIn, type Fields } from '@/utils/fields';

import { folioSummaryOf } from '../parts/folio';

const folioOf = (folio: Fields) => ({
  ...folioSummaryOf(folio),
  ...textsIn(folio, [
    'FundName',
    'trMode',
    'todayGainLoss',
    'todaysGainText',
    'folioCurNav',
    'folioNavDate',
    'jointHolder1',
    'jointHolder2',
    'bankName',
    'bankAC',
  ]),
});

/** One folio of one member. */
export type FolioRecord = ReturnType<typeof folioOf>;

export const folioData = (memberId: string): InvestorRecord<FolioRecord[]> => ({
  question: {
    url: API_URLS.folioData,
    form: { agent_id: getArnIDforAPI(), user_id: memberId, view: 1 },
    read: ifTrue((reply) => listIn(reply.folioData, folioOf)),
    words: { lost: 'Problem in communicating with server.' },
  },
  key: `${keys.clientFolioData}_${memberId}`,
  dateKey: `${keys.lastFolioDataUpdateDate}_${memberId}`,
  restore: (stored) => listIn(stored, folioOf),
  isFamilyMoney: true,
});

/** A folio number may stand for several funds of one house. */
export const keyOfFolio = ({ folio, pcode }: FolioRecord) => `${folio}/${pcode}`;

/** Only a gain of today is good news; under another label it may be old. */
export function dayTone({ todayGainLoss, todaysGainText }: FolioRecord): TextTone {
  const gain = numberOf(todayGainLoss) ?? 0;
  if (gain < 0) return 'loss';
  return gain > 0 && todaysGainText === "Today's Profit/Loss" ? 'gain' : 'plain';
}
