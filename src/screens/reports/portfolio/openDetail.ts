import { cutRupees } from '@/utils/money';

import { assetDetails, type AssetDetail, type AssetRoute } from '../assets/details';

import type { ReportType, WealthAssetRow } from './wealthReport';

interface Kind {
  /** A row opens when one of them is there. The first two figures of its page are the first of `known`. */
  amounts: (keyof WealthAssetRow)[];
  known: (keyof WealthAssetRow)[];
  refusal: string;
}

const kinds: Record<ReportType, Kind> = {
  investment: {
    amounts: ['Investement', 'Valuation'],
    known: ['Investement', 'Valuation'],
    refusal: 'You have no investment or valuation in ',
  },
  insurance: {
    amounts: ['PremiumPerYear', 'RiskCover'],
    known: ['RiskCover', 'PremiumPerYear'],
    refusal: 'You have no Premium or Risk Cover in ',
  },
  liability: {
    amounts: ['TotalOutstanding', 'interestRate'],
    known: [],
    refusal: 'You have no Outstanding or Interest Rate in ',
  },
};

/** What the platform leaves open may be there: only a number that is not above zero is none. */
const isPresent = (amount: string) => !(parseFloat(amount) <= 0);

/** Where a row leads, or why it leads nowhere. */
export function detailOf(asset: WealthAssetRow, kind: ReportType) {
  const { amounts, known, refusal } = kinds[kind];
  if (!amounts.some((field) => isPresent(asset[field]))) return { refusal: refusal + asset.type };
  if (kind === 'investment' && asset.type === 'Mutual Fund') return { route: 'MemberReport' as const };
  const pages = Object.entries<AssetDetail>(assetDetails[kind]) as [AssetRoute, AssetDetail][];
  const page = pages.find(([, { title, row = title }]) => row === asset.type);
  if (!page) return { refusal: 'Asset not found.' };
  const [route, { isPartner }] = page;
  return { route, known: isPartner ? [] : known.map((field) => cutRupees(asset[field])) };
}
