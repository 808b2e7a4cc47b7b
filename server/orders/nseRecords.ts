import { sipDays, sipLimits, termsOf } from '../data/ordering';
import type { Registration } from '../data/registrations';
import type { Scheme } from '../data/schemes';

import { houseCode, logoOf, returnsOf } from './records';

/** NSE's own code of a scheme; holdings carry the platform's besides. */
export const nseCode = ({ code }: Scheme) => `${code}GR`;

export const isinOf = ({ code }: Scheme) => `INF${code}01`;

/** Funds of shares grow; the others can also pay out what they earn. */
export const reinvestTag = ({ assetType }: Scheme) => (assetType === 'Equity' ? 'Z' : 'Z,X');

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
export const bankOf = ({ code }: Pick<Registration, 'code'>) => ({
  bankAcNo: `00217710${code.slice(-4)}`,
  bankCode: 'KNVB',
  ifscCode: 'KNVB0001042',
});
