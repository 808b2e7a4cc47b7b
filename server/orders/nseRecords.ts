import { sipDays, sipLimits, termsOf } from '../data/ordering';
import type { Registration } from '../data/registrations';
import { fullCode, optionOf, type Scheme } from '../data/schemes';
import type { Call } from '../endpoint';
import type { Folio } from '../money/portfolio';
import { pictureURL } from '../pictures';

import { holdingRecord, houseCode, logoOf, returnsOf } from './records';

/** NSE's own code of a scheme; holdings carry the platform's besides. */
export const nseCode = (scheme: Scheme) => fullCode(scheme);

export const isinOf = ({ code }: Scheme) => `INF${code}01`;

/** Funds of shares grow; the others can also pay out what they earn. */
const reinvestTag = (scheme: Scheme) => {
  const { reinvest } = optionOf(scheme);
  return reinvest === 'Z' && scheme.assetType !== 'Equity' ? 'Z,X' : reinvest;
};

/** Every way to deal with dividends by itself; X stands for two of them. */
export const reinvestCodes = (scheme: Scheme) => reinvestTag(scheme).replace('X', 'Y,N').split(',');

export const sipFrequencies = 'OM,Q,H';

/** A scheme as NSE's lists have it. */
export function nseSchemeRecord(scheme: Scheme) {
  const { takesLumpsum, takesSIP, least, leastMore, stars } = termsOf(scheme);
  return {
    schemeName: scheme.name,
    amcLogo: logoOf(scheme),
    subcatogary: scheme.category,
    nav: scheme.nav,
    rating: stars,
    ...returnsOf(scheme),
    pushcseFlag: takesLumpsum ? 'Y' : 'N',
    sipFlag: takesSIP ? 'Y' : 'N',
    reinvestTag: reinvestTag(scheme),
    sipFrequency: sipFrequencies,
    sipDates: sipDays.join(','),
    limits: { FP: { minimumAmount: least }, AP: { minimumAmount: leastMore } },
    amcCode: houseCode(scheme),
    pcode: nseCode(scheme),
    isinNo: isinOf(scheme),
  };
}

/** What a SIP takes at least, for a new folio and for a held one. */
export const sipMinimums = { FP: { minimumAmount: 2 * sipLimits.least }, AP: { minimumAmount: sipLimits.least } };

/** The bank account that NSE knows of an investor. */
export function bankOf({ code, account }: Registration) {
  const { number, ifsc } = account ?? { number: `00217710${code.slice(-4)}`, ifsc: 'KNVB0001042' };
  return { bankAcNo: number, bankCode: ifsc.slice(0, 4), ifscCode: ifsc };
}

/** Money that is locked in cannot leave. */
export const mayLeave = ({ category }: Scheme) => category !== 'Tax Saver';

/** What a client can sell or move. */
export function nseHoldingRecord(folio: Folio, { state, platform }: Call) {
  const { scheme } = folio;
  const { limits, isinNo, pcode, ...record } = nseSchemeRecord(scheme);
  const flag = mayLeave(scheme) ? 'Y' : 'N';
  return {
    ...holdingRecord(folio, state),
    ...record,
    amcLogo: pictureURL(platform, logoOf(scheme)),
    isin: isinNo,
    nsePcode: pcode,
    redemption_allow: flag,
    swp_allowed: flag,
  };
}

/** A scheme into which units can move. */
export const nseTargetRecord = (scheme: Scheme) => ({
  ...nseSchemeRecord(scheme),
  switchFlag: 'Y',
  stpFlag: termsOf(scheme).takesSIP ? 'B' : 'N',
  stpDates: sipDays.join(','),
  frequency: sipFrequencies,
});
