import { orNone, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { commonError } from '@/components/messages';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { MemberId } from '@/shared/family/members';
import { colors } from '@/theme/colors';
import { convertNumberToIndianComma } from '@/utils/amounts';
import type { Day } from '@/utils/dates';
import { numberOf, recordIn, textOf, type Fields } from '@/utils/fields';
import { rupeesOf } from '@/utils/money';

interface Cell {
  title: string;
  field: string;
  /** How the figure comes about. */
  formula?: string;
}

/** Money that came in, money that went out, and what it comes to. */
export const cards: { color: string; cells: Cell[]; isResult?: boolean }[] = [
  {
    color: colors.laPalma,
    cells: [
      { title: 'Purchase', formula: 'A', field: 'purchaseAmount' },
      { title: 'Switch In', formula: 'B', field: 'switchInAmount' },
    ],
  },
  {
    color: colors.appRed,
    cells: [
      { title: 'Redemption', formula: 'C', field: 'redemptionAmount' },
      { title: 'Switch Out', formula: 'D', field: 'switchOutAmount' },
      { title: 'Div. Payout', formula: 'E', field: 'divPaidAmount' },
    ],
  },
  {
    color: colors.appBlue,
    cells: [
      { title: 'Net Investment', formula: 'F = (A+B)-(C+D+E)', field: 'net_investment' },
      { title: 'Current Value', formula: 'G', field: 'folioSchemeCurVal' },
    ],
  },
  {
    color: colors.appBlue,
    isResult: true,
    cells: [
      { title: 'Gain / Loss', formula: 'G-F', field: 'gain_loss' },
      { title: 'XIRR', field: 'cagr' },
    ],
  },
];

/** An amount that the platform leaves out is none; one that cannot be read is unknown. */
function amountText(value: unknown) {
  const amount = numberOf(value ?? 0) ?? (value === '' ? 0 : undefined);
  return amount === undefined ? '-' : rupeesOf(convertNumberToIndianComma(amount));
}

const rateText = (value: unknown) => (numberOf(value) ? `${textOf(value)}%` : '');

/** The nine figures as texts, by their fields. */
export const figuresOf = (summary: Fields): Record<string, string> =>
  Object.fromEntries(
    cards.flatMap(({ cells }) =>
      cells.map(({ field }) => [field, field === 'cagr' ? rateText(summary[field]) : amountText(summary[field])]),
    ),
  );

export const pAndLSummaryOf = (bcode: MemberId, day: Day): Question<Record<string, string>> => ({
  url: API_URLS.pAndLSummary,
  json: { arn_id: getArnIDforAPI(), bcode, valuationDate: day },
  read: orNone(figuresOf({}), ({ data }) => recordIn(data, figuresOf)),
  words: { lost: 'There is a problem in getting P & L Report', offline: commonError },
});
