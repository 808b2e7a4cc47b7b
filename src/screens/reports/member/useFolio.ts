import { useRecord } from '@/session/investorRecord';

import { folioData, keyOfFolio, type FolioRecord } from './folios';

/** The folio as it is known by now: its figures may have changed since its page was opened. */
export function useFolio(memberId: string, given: FolioRecord) {
  const { answer } = useRecord(folioData(memberId));
  return answer?.find((folio) => keyOfFolio(folio) === keyOfFolio(given)) ?? given;
}
