import { dividentOptionForCart } from '@/config/tables/mfu';
import { idOf, numberOf, textOf, type Fields, type Id } from '@/utils/fields';

import type { SchemeFacts } from './schemes';

/** A scheme as MFU takes orders for it. What may be done with it is "Y", "N" or not told. */
export interface MfuScheme extends SchemeFacts {
  fundCode: string;
  schemeCode: string;
  /** The dividend option as orders name it; none for an option that MFU does not know. */
  dividend?: string;
  purchase: string;
  sip: string;
  switchIn: string;
  stpIn: string;
}

/** What a member holds of a scheme. */
export interface MfuHolding extends MfuScheme {
  folioNo: string;
  totalUnits: string;
  /** Rupees, possibly with commas. */
  currentValuation: string;
  /** Orders for all units repeat it as it came. */
  freeAvailableUnits: Id;
  redemption: string;
  swp: string;
  switchOut: string;
  stpOut: string;
}

const navOf = (value: unknown) => {
  const nav = numberOf(value);
  return nav ? nav.toFixed(2) : '';
};

export const mfuSchemeOf = (scheme: Fields): MfuScheme => ({
  schemeName: textOf(scheme.plan_name),
  logo: textOf(scheme.logo),
  schemeType: textOf(scheme.category),
  subCategory: textOf(scheme.subCategory) || textOf(scheme.scheme_type),
  nav: navOf(scheme.nav),
  returns: [scheme.Prev1MonthPer, scheme.PrevYearPer, scheme.Prev3YearCompPer, scheme.Prev5YearCompPer].map(textOf),
  fundCode: textOf(scheme.fund_code),
  schemeCode: textOf(scheme.scheme_code),
  dividend: dividentOptionForCart[textOf(scheme.div_opt)],
  purchase: textOf(scheme.pur_allowed),
  sip: textOf(scheme.sip_allowed),
  switchIn: textOf(scheme.Switch_In_Allowed),
  stpIn: textOf(scheme.stp_in_allowed),
});

export const mfuHoldingOf = (holding: Fields): MfuHolding => ({
  ...mfuSchemeOf({
    ...holding,
    plan_name: holding.schemeName,
    category: holding.schemeType,
    subCategory: holding.subSchemeType,
    logo: holding.amcLogoMobile,
    Prev1MonthPer: holding.oneMonthPer,
    PrevYearPer: holding.oneYearPer,
    Prev3YearCompPer: holding.threeYearPer,
    Prev5YearCompPer: holding.fiveYearPer,
    scheme_code: holding.mfu_pcode,
    fund_code: holding.mfu_amc,
  }),
  folioNo: textOf(holding.folioNo),
  totalUnits: textOf(holding.totalUnits),
  currentValuation: textOf(holding.currValuation),
  freeAvailableUnits: idOf(holding.freeAvaliableUnit),
  redemption: textOf(holding.redeem_allowed),
  swp: textOf(holding.swp_allowed),
  switchOut: textOf(holding.switch_out_allowed),
  stpOut: textOf(holding.stp_out_allowed),
});
