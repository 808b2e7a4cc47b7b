import { fieldsOf, textOf, type Fields } from '@/utils/fields';

import { mfuSchemeOf, type MfuScheme } from './mfuSchemes';
import { nseSchemeOf, type NseScheme } from './nseSchemes';
import { pictureFolder, schemeOf, type Scheme, type SchemeFacts } from './schemes';

/** A scheme that the distributor recommends, with what each way to the market calls it, if it is there at all. */
export interface RecommendedScheme extends SchemeFacts {
  BSE?: Scheme;
  NSE?: NseScheme;
  MFU?: MfuScheme;
}

function partOf<Part>(value: unknown, read: (fields: Fields, folder: string) => Part) {
  const fields = fieldsOf(value);
  return Object.keys(fields).length ? read(fields, pictureFolder(textOf(fields.imageUrl))) : undefined;
}

export function recommendedSchemeOf(entry: Fields): RecommendedScheme {
  const shown = mfuSchemeOf({
    plan_name: entry.schemeName,
    logo: entry.amcLogo,
    Prev1MonthPer: entry.oneMonthPer,
    PrevYearPer: entry.oneYearPer,
    Prev3YearCompPer: entry.threeYearPer,
    Prev5YearCompPer: entry.fiveYearPer,
    ...entry,
  });
  return {
    ...shown,
    logo: shown.logo && pictureFolder(textOf(entry.imageUrl)) + shown.logo,
    subCategory: '',
    BSE: partOf(entry.bse, schemeOf),
    NSE: partOf(entry.nse, nseSchemeOf),
    MFU: partOf(entry.mfu, mfuSchemeOf),
  };
}
