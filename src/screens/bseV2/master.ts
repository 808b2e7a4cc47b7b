import { ifSet, tell } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { fieldsOf, listOf, textOf } from '@/utils/fields';

import { defaultBSEV2MasterData } from './lists';
import type { Code } from './lists/codes';

type ListName = 'holding_nature' | 'investor_type' | 'gender' | 'whose_contact_number' | 'whose_email_address';
type LaterListName = 'occ_code' | 'pan_exempt_category' | 'kyc_type';

export type Lists = Record<ListName | LaterListName, readonly Code[]> & {
  tax_status: readonly (Code & { type: string })[];
};

/** One master for the whole run: the built-in one, until the platform has sent its own. */
let served: Record<string, unknown> = {};

const lastAttempt = 3;

/** Loads the exchange's codes without a word, with three more tries when the request gets lost. */
export async function getBSEV2MasterFromAPI(attempt = 0): Promise<void> {
  const told = await tell({
    url: API_URLS.bsev2.master,
    method: 'GET',
    read: ifSet(({ data }) => (data ? fieldsOf(data) : undefined)),
  });
  if (told.end === 'accepted') served = told.answer;
  if (told.end === 'lost' && attempt < lastAttempt) setTimeout(() => getBSEV2MasterFromAPI(attempt + 1), 2000);
}

/** The present codes. A list that the platform leaves out or sends empty is the built-in one. */
export function getBSEV2MasterV2Data(): Lists {
  const ofPlatform = Object.entries(served).map(([name, rows]) => [
    name,
    listOf(rows, ({ code, name, type }) => ({ code: textOf(code), name: textOf(name), type: textOf(type) })),
  ]);
  return { ...defaultBSEV2MasterData, ...Object.fromEntries(ofPlatform.filter(([, rows]) => rows.length > 0)) };
}
