import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import { mfuSchemeOf, type MfuScheme } from '@/shared/invest/mfuSchemes';
import { fieldsOf, listIn, textOf, type Fields } from '@/utils/fields';

import type { Category } from '../exchanges/exchange';
import { categoryOf } from '../exchanges/schemes';

/** A scheme that the distributor recommends, with what MFU calls it. */
export interface TopScheme extends MfuScheme {
  ordered: MfuScheme;
}

export const topCategories = (): Question<Category[]> => ({
  url: API_URLS.recommendedFunds,
  form: { arnId: getArnIDforAPI() },
  read: ifSet(({ data }) => listIn(data, categoryOf)),
  words: { refused: 'Error occured in getting list' },
});

function topSchemeOf(entry: Fields): TopScheme {
  const shown = mfuSchemeOf({
    plan_name: entry.schemeName,
    logo: entry.amcLogo,
    Prev1MonthPer: entry.oneMonthPer,
    PrevYearPer: entry.oneYearPer,
    Prev3YearCompPer: entry.threeYearPer,
    Prev5YearCompPer: entry.fiveYearPer,
    ...entry,
  });
  const logo = shown.logo && textOf(entry.imageUrl) + shown.logo;
  return { ...shown, logo, subCategory: '', ordered: mfuSchemeOf(fieldsOf(entry.mfu)) };
}

/** Schemes that MFU does not know cannot be ordered there. */
const isKnown = ({ mfu }: Fields) => Object.keys(fieldsOf(mfu)).length > 0;

export const topSchemesIn = ({ catId }: Category): Question<TopScheme[]> => ({
  url: API_URLS.recommendedFundSchemes,
  form: {
    memberId: '',
    arnId: getArnIDforAPI(),
    category_id: catId,
    schemeCategory: 'selectByAdvisor',
    type: '1',
  },
  read: ifSet(({ data }) =>
    listIn(data, (entry) => entry)
      ?.filter(isKnown)
      .map(topSchemeOf),
  ),
});
