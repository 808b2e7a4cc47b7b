import { ifOne, type Question } from '@/api/questions';
import type { FigureProps } from '@/components/Figures';
import { investorIds } from '@/shared/partners/signedIn';
import { withUnit } from '@/utils/amounts';
import { getFormattedDateForReverseSpecificString } from '@/utils/dates';
import { listIn, textsIn, type Fields } from '@/utils/fields';
import type { Entry } from '@/shared/sendOnce';
import { rupees } from '@/utils/money';

import { endpoints, own } from '../questions';

const investmentOf = (fields: Fields) => ({
  ...textsIn(fields, [
    'scheme_id',
    'platform',
    'total_investment',
    'expected_returns',
    'actual_returns',
    'tenure',
    'net_roi',
    'open_date',
    'maturity_date',
  ]),
  /** The id goes back as it came, a number as a number. */
  sentId: fields.scheme_id,
  isClosed: Boolean(fields.is_closed),
  renews: fields.auto_renew === true,
});

export type Investment = ReturnType<typeof investmentOf>;

export const investments = () => own(endpoints.fetchSchemeInvestments, (data) => listIn(data, investmentOf));

/** What was lent, as the investor tells it apart. */
export const entriesOf = (lent: readonly Investment[]): Entry[] =>
  lent.map(({ scheme_id: id, total_investment }) => ({ id, text: `${rupees(total_investment)}, ID: ${id}` }));

/** The partner turns the setting over, whatever it is by then. */
export const renewalChange = ({ sentId: schemeId }: Investment): Question<true> => ({
  url: endpoints.updateAutoRenewStatusOfScheme,
  json: { ...investorIds(), schemeId },
  read: ifOne(() => true),
});

const day = (text: string) => getFormattedDateForReverseSpecificString(text);

export const figuresOf = (investment: Investment): FigureProps[][] => [
  [
    { label: 'Total Investment', value: rupees(investment.total_investment) },
    { label: 'Expected Returns', value: rupees(investment.expected_returns), tone: 'gain' },
    { label: 'Actual Returns', value: rupees(investment.actual_returns) },
  ],
  [
    { label: 'Tenure', value: withUnit(investment.tenure, ' MONTHS') },
    { label: 'Net. ROI', value: withUnit(investment.net_roi, '%') },
    { label: 'Auto Renewal', value: investment.renews ? 'Yes' : 'No' },
  ],
  [
    { label: 'Open Date', value: day(investment.open_date) },
    { label: 'Maturity Date', value: day(investment.maturity_date) },
  ],
];
