import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { knownAnswer, fetchAnswer, threeMoreTries } from '@/session/answers';
import { fieldsOf, listOf, textsIn, type Fields } from '@/utils/fields';

import { defaultBSEV2MasterData } from './lists';
import type { Code } from './lists/codes';

type ListName = 'holding_nature' | 'investor_type' | 'gender' | 'whose_contact_number' | 'whose_email_address';
type LaterListName = 'occ_code' | 'pan_exempt_category' | 'kyc_type';

export type Lists = Record<ListName | LaterListName, readonly Code[]> & {
  tax_status: readonly (Code & { type: string })[];
};

const master = (): Question<Fields> => ({
  url: API_URLS.bsev2.master,
  method: 'GET',
  read: ifSet(({ data }) => (data ? fieldsOf(data) : undefined)),
  words: { refused: '', lost: '' },
});

/** Asks for the exchange's codes without a word. */
export const getBSEV2MasterFromAPI = () => fetchAnswer(master(), { tries: threeMoreTries(2000) });

/** The present codes. A list that the platform leaves out or sends empty is the built-in one. */
export function getBSEV2MasterV2Data(): Lists {
  const ofPlatform = Object.entries(knownAnswer(master()) ?? {}).map(
    ([name, rows]) => [name, listOf(rows, (row) => textsIn(row, ['code', 'name', 'type']))] as const,
  );
  return { ...defaultBSEV2MasterData, ...Object.fromEntries(ofPlatform.filter(([, rows]) => rows.length > 0)) };
}
