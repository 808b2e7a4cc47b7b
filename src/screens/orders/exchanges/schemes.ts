import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { schemesOf, type Scheme } from '@/shared/invest/schemes';
import { listOf, textOf, type Fields } from '@/utils/fields';

import type { Category, SchemeHit, TwinExchange } from './exchange';

export const categoryOf = ({ catId, categoryName }: Fields): Category => ({
  catId: textOf(catId),
  categoryName: textOf(categoryName),
});

const schemes = (form: Record<string, string | number>): Question<Scheme[]> => ({
  url: API_URLS.bseInvest.getSchemeListByCategoryWise,
  form,
  read: ifSet(schemesOf),
});

const ofHit = ({ pcode, isinNo, dividendReinvestmentFlag }: Fields, { memberId }: Member) =>
  schemes({
    arnId: getArnIDforAPI(),
    memberId,
    schemeCategory: 'selectedScheme',
    productCode: textOf(pcode),
    isinNo: textOf(isinNo),
    dividendReinvestmentFlag: textOf(dividendReinvestmentFlag),
  });

/** BSE and ICEX find their schemes alike. */
export const twinSchemes: TwinExchange['schemes'] = {
  categories: () => ({
    url: API_URLS.bseInvest.topSchemesByAdvisor,
    form: { arnId: getArnIDforAPI() },
    read: ifSet(({ data }) => (Array.isArray(data) ? listOf(data, categoryOf) : undefined)),
    words: { refused: 'Error occured in getting list' },
  }),
  inCategory: ({ catId }, { memberId }) =>
    schemes({ memberId, arnId: getArnIDforAPI(), category: catId, schemeCategory: 'selectByAdvisor', type: '1' }),
  heldBy: ({ memberId, clientId, moh }) =>
    schemes({
      arnId: getArnIDforAPI(),
      memberId,
      clientId,
      moh,
      category: '',
      schemeCategory: 'existingScheme',
      type: '1',
    }),
  named: (searchScheme, member) => ({
    url: API_URLS.bseInvest.bseSearchAllScheme,
    form: { arnId: getArnIDforAPI(), memberId: member.memberId, section: 'All', searchScheme, type: '1' },
    read: ({ status, data }) =>
      status
        ? listOf(data, (hit): SchemeHit => ({ schemeName: textOf(hit.schemeName), lookUp: ofHit(hit, member) }))
        : [],
  }),
};

export const newOffersFor = ({ memberId }: Member): Question<Scheme[]> => ({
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

/** What a member can sell or move. */
export const holdingsOf = ({ clientId, memberId }: Member, mode?: { moh: string }): Question<Scheme[]> | undefined =>
  memberId
    ? {
        url: API_URLS.bseInvest.getSellSchemes,
        form: { arnId: getArnIDforAPI(), memberId, clientId, ...mode },
        read: ifSet(schemesOf),
      }
    : undefined;
