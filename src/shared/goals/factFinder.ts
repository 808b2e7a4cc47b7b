import { storeAnswer, type InvestorRecord } from '@/session/investorRecord';
import { asyncStorageKeys as keys } from '@/session/storage';
import { textsIn, fieldsOf, type Fields } from '@/utils/fields';

const linksOf = (links: unknown) => textsIn(fieldsOf(links), ['excellink', 'pdflink', 'doclink']);

/** Where the form lies with which planning a goal begins. */
export type AimvaneFactFinderLinks = Partial<ReturnType<typeof linksOf>>;

/** Never asked for by itself: the links come beside the home screen's figures and beside the goals. */
export const factFinderLinks = (): InvestorRecord<AimvaneFactFinderLinks> => ({
  question: { url: keys.aimvaneFactFinderFormLink, read: () => undefined },
  key: keys.aimvaneFactFinderFormLink,
  restore: linksOf,
});

/** Keeps the links that a reply brought along. */
export function noticeLinks({ aimvaneFactFinderFormLink: links }: Fields) {
  if (links) storeAnswer(factFinderLinks(), linksOf(links));
}
