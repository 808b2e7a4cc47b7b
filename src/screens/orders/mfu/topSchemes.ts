import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import { recommendedSchemeOf, type RecommendedScheme } from '@/shared/invest/recommended';
import { listIn } from '@/utils/fields';

import type { Category } from '../exchanges/exchange';
import { categoryOf } from '../exchanges/schemes';

export const topCategories = (): Question<Category[]> => ({
  url: API_URLS.recommendedFunds,
  form: { arnId: getArnIDforAPI() },
  read: ifSet(({ data }) => listIn(data, categoryOf)),
  words: { refused: 'Error occured in getting list' },
});

/** A recommended scheme that MFU knows: others cannot be ordered there. */
export type TopScheme = RecommendedScheme & Required<Pick<RecommendedScheme, 'MFU'>>;

const isTopScheme = (scheme: RecommendedScheme): scheme is TopScheme => scheme.MFU !== undefined;

export const topSchemesIn = ({ catId }: Category): Question<TopScheme[]> => ({
  url: API_URLS.recommendedFundSchemes,
  form: {
    memberId: '',
    arnId: getArnIDforAPI(),
    category_id: catId,
    schemeCategory: 'selectByAdvisor',
    type: '1',
  },
  read: ifSet(({ data }) => listIn(data, recommendedSchemeOf)?.filter(isTopScheme)),
});
