import type { FigureProps } from '@/components/Figures';
import { toneOf } from '@/theme/text';
import { percent } from '@/utils/amounts';
import { neededTextsIn, textsIn, type Fields } from '@/utils/fields';
import { cutRupees } from '@/utils/money';

/** What a folio holds, with this distributor or another. */
export const folioSummaryOf = (folio: Fields) => ({
  ...neededTextsIn(folio, ['fundDesc', 'folio', 'invCost', 'curVal', 'gainLoss', 'cagr', 'absRtn', 'unit']),
  ...textsIn(folio, ['pcode', 'invSince']),
});

export type FolioSummary = ReturnType<typeof folioSummaryOf>;

/** A purchase in one folio and what has become of it. */
export const folioTransactionOf = (transaction: Fields) =>
  textsIn(transaction, [
    'transactionDate',
    'transactionType',
    'amount',
    'nav',
    'units',
    'currentValue',
    'gainLoss',
    'abs',
    'xirr',
  ]);

export type FolioTransaction = ReturnType<typeof folioTransactionOf>;

export const investedFigures = ({ invCost, cagr }: FolioSummary) => [
  { label: 'Invested', value: cutRupees(invCost) },
  { label: 'XIRR', value: percent(cagr), tone: toneOf(cagr) },
];

export const currentFigures = ({ curVal, absRtn, gainLoss }: FolioSummary): FigureProps[] => [
  { label: 'Current', value: cutRupees(curVal), look: 'total' },
  { label: 'Abs. Rtn.', value: percent(absRtn), tone: toneOf(absRtn), look: 'aside' },
  { label: 'Total Profit/Loss', value: cutRupees(gainLoss), tone: toneOf(gainLoss), look: 'aside' },
];
