import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { showToast } from '@/components/messages';
import { getArnIDforAPI } from '@/session/sessionStore';
import { nseSchemesOf, type NseScheme } from '@/shared/invest/nseSchemes';
import { listIn, messageOf } from '@/utils/fields';

import type { Exchange } from './exchange';
import { categoryOf } from './schemes';

const { nseInvest: urls } = API_URLS;

const schemes = (form: Record<string, string | number>): Question<NseScheme[]> => ({
  url: urls.getSchemeListByCategoryWise,
  form,
  read: ifSet(nseSchemesOf),
});

/** One address gives all of NSE's lists, each scheme whole. */
export const nseSchemes: Exchange['schemes'] = {
  categories: () => ({
    url: urls.topSchemesByAdvisorNSE,
    form: { arnId: getArnIDforAPI() },
    read: ifSet(({ data }) => listIn(data, categoryOf)),
  }),
  inCategory: ({ catId }, { memberId }) =>
    schemes({ memberId, arnId: getArnIDforAPI(), category: catId, schemeCategory: 'selectByAdvisor', type: '1' }),
  heldBy: ({ clientId }) => schemes({ arnId: getArnIDforAPI(), clientId, schemeCategory: 'existingScheme', type: '1' }),
  named: (searchScheme) => ({
    ...schemes({ arnId: getArnIDforAPI(), schemeCategory: 'searchFromAllScheme', searchScheme }),
    // A refused search finds nothing, and says why.
    read: (reply) =>
      (reply.status ? nseSchemesOf(reply) : undefined)?.map((whole) => ({ schemeName: whole.schemeName, whole })) ?? [],
    notice: (reply) => void (reply.status || showToast(messageOf(reply))),
  }),
};
