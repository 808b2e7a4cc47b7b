import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { schemesOf, type Scheme } from '@/shared/invest/schemes';
import { listOf, textOf, type Fields } from '@/utils/fields';

import type { Category, SchemeHit } from './exchange';

export const categoryOf = ({ catId, categoryName }: Fields): Category => ({
  catId: textOf(catId),
  categoryName: textOf(categoryName),
});

const hitOf = ({ schemeName, pcode, isinNo, dividendReinvestmentFlag }: Fields): SchemeHit => ({
  schemeName: textOf(schemeName),
  pcode: textOf(pcode),
  isinNo: textOf(isinNo),
  dividendReinvestmentFlag: textOf(dividendReinvestmentFlag),
});

const schemes = (form: Record<string, string | number>): Question<Scheme[]> => ({
  url: API_URLS.bseInvest.getSchemeListByCategoryWise,
  form,
  read: ifSet(schemesOf),
});

/** The kinds of scheme in which the distributor recommends some. */
export const categories = (): Question<Category[]> => ({
  url: API_URLS.bseInvest.topSchemesByAdvisor,
  form: { arnId: getArnIDforAPI() },
  read: ifSet(({ data }) => (Array.isArray(data) ? listOf(data, categoryOf) : undefined)),
  words: { refused: 'Error occured in getting list' },
});

export const schemesIn = (category: Category, { memberId }: Member) =>
  schemes({
    memberId,
    arnId: getArnIDforAPI(),
    category: category.catId,
    schemeCategory: 'selectByAdvisor',
    type: '1',
  });

export const schemesHeldBy = ({ memberId, clientId, moh }: Member) =>
  schemes({
    arnId: getArnIDforAPI(),
    memberId,
    clientId,
    moh,
    category: '',
    schemeCategory: 'existingScheme',
    type: '1',
  });

export const schemesNamed = (searchScheme: string, { memberId }: Member): Question<SchemeHit[]> => ({
  url: API_URLS.bseInvest.bseSearchAllScheme,
  form: { arnId: getArnIDforAPI(), memberId, section: 'All', searchScheme, type: '1' },
  read: ({ status, data }) => (status && Array.isArray(data) ? listOf(data, hitOf) : []),
});

export const schemesOfHit = ({ pcode, isinNo, dividendReinvestmentFlag }: SchemeHit, { memberId }: Member) =>
  schemes({
    arnId: getArnIDforAPI(),
    memberId,
    schemeCategory: 'selectedScheme',
    productCode: pcode,
    isinNo,
    dividendReinvestmentFlag,
  });

/** New fund offers that are open to the member. */
export const offersTo = ({ memberId }: Member): Question<Scheme[]> => ({
  url: API_URLS.bseInvest.getNFOSchemes,
  form: { arnId: getArnIDforAPI(), memberId, type: '1' },
  read: ifSet(schemesOf),
});

/** The member's folios with a fund house; without any, the order opens a new one. */
export const foliosWith = (amcCode: string, { clientId }: Pick<Member, 'clientId'>): Question<string[]> => ({
  url: API_URLS.bseInvest.getFolioByAmc,
  form: { arnId: getArnIDforAPI(), amcCode, clientId },
  read: ({ status, data }) => (status ? listOf(data, ({ folioNo }) => textOf(folioNo)).filter(Boolean) : []),
});
