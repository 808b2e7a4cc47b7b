import { getBaseURL } from '@/config/environment';
import type { FigureProps } from '@/components/Figures';
import { listOf, numberOf, textOf, textsOf, type Fields } from '@/utils/fields';
import { updateURLFromHttpToHttps } from '@/utils/links';
import { rupeesOf } from '@/utils/money';

/** What every way to the market tells of a scheme. */
export interface SchemeFacts {
  schemeName: string;
  /** The fund house's picture, whole. */
  logo: string;
  schemeType: string;
  subCategory: string;
  nav: string;
  /** In per cent over one month, one, three and five years, as texts that need not be numbers. */
  returns: string[];
  starRating?: number;
  likeCount?: number;
}

/** A scheme of BSE or ICEX, or a member's holding in one. What a list does not tell is empty. */
export interface Scheme extends SchemeFacts {
  amcCode: string;
  schemeCodes: string;
  allowsPurchase: boolean;
  allowsSIP: boolean;
  minimumPurchaseAmount: string;
  /** What the order form wants at least for a held folio, though its name says otherwise. */
  additionalPurchaseAmountMultiple: string;
  /** What a new fund offer wants at least for a held folio. */
  additionalPurchaseMinimumAmount: string;
  /** The name under which a new fund offer is ordered on BSE. */
  orderName: string;
  startDate: string;
  endDate: string;

  holdingNature: string;
  folioNo: string;
  productCode: string;
  /** The fund house of a holding, for moves within it. */
  amc: string;
  totalUnits: string;
  freeAvailableUnits: string;
  currentValuation: string;
}

/** Addresses of pictures come without encryption, which phones refuse; a platform on this machine has none. */
export const pictureFolder = (address: string) =>
  address.startsWith(getBaseURL()) ? address : updateURLFromHttpToHttps(address);

export const schemeOf = (scheme: Fields, folder: string): Scheme => ({
  schemeName: textOf(scheme.schemeName),
  logo: scheme.amcLogo ? folder + textOf(scheme.amcLogo) : '',
  schemeType: textOf(scheme.schemeType),
  subCategory: textOf(scheme.subcatogary) || textOf(scheme.subSchemeType),
  nav: textOf(scheme.nav),
  returns: [scheme.oneMonthPer, scheme.oneYearPer, scheme.threeYearPer, scheme.fiveYearPer].map(textOf),
  starRating: numberOf(scheme.starRating) ?? 0,
  likeCount: numberOf(scheme.likeCount) ?? 0,

  amcCode: textOf(scheme.amcCode),
  schemeCodes: textsOf(scheme.schemeCodeArray).join(',') || textOf(scheme.schemeCodeArray),
  allowsPurchase: scheme.pushcseFlag === 'Y',
  allowsSIP: scheme.sipFlag === 'Y',
  minimumPurchaseAmount: textOf(scheme.minimumPurchaseAmount),
  additionalPurchaseAmountMultiple: textOf(scheme.additionalPurchaseAmountMultiple),
  additionalPurchaseMinimumAmount: textOf(scheme.additionalPurchaseMinimumAmount),
  orderName: textOf(scheme.schemenName),
  startDate: textOf(scheme.startDate),
  endDate: textOf(scheme.endDate),

  holdingNature: textOf(scheme.holdingNature),
  folioNo: textOf(scheme.folioNo),
  productCode: textOf(scheme.productCode),
  amc: textOf(scheme.amc),
  totalUnits: textOf(scheme.totalUnits),
  freeAvailableUnits: textOf(scheme.freeAvaliableUnit),
  currentValuation: textOf(scheme.currValuation),
});

/** The records of a reply that names the folder of its pictures beside them. */
export const schemesOf = ({ data, imageUrl }: Fields): Scheme[] | undefined => {
  const folder = pictureFolder(textOf(imageUrl));
  return Array.isArray(data) ? listOf(data, (scheme) => schemeOf(scheme, folder)) : undefined;
};

const returnLabels = ['1 Mon\n(Abs Rtn)', '1 Yr\n(XIRR)', '3 Yr\n(XIRR)', '5 Yr\n(XIRR)'];

/** What begins with a number is a rate, and below zero a loss; anything else stays as it came. */
export const returnFigures = ({ returns }: Pick<SchemeFacts, 'returns'>): FigureProps[] =>
  returns.map((value, place) => {
    const rate = parseFloat(value);
    return {
      label: returnLabels[place] ?? '',
      value: Number.isNaN(rate) ? value : `${value}%`,
      tone: rate < 0 ? 'loss' : undefined,
    };
  });

interface Units extends Pick<Scheme, 'totalUnits' | 'currentValuation'> {
  freeAvailableUnits: string | number;
}

export const unitFigures = (holding: Units): FigureProps[] => [
  { label: 'Total Units', value: holding.totalUnits, look: 'aside' },
  { label: 'Free Available\nUnits', value: holding.freeAvailableUnits, look: 'aside' },
  { label: 'Current Value', value: rupeesOf(holding.currentValuation), look: 'total' },
];
