import { listOrNone, orNone, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import { toneOf } from '@/theme/text';
import { convertNumberToIndianComma, percent } from '@/utils/amounts';
import { fieldsOf, listIn, numberOf, textOf, type Fields } from '@/utils/fields';
import { rupeesOf } from '@/utils/money';

import { folioSummaryOf, folioTransactionOf, type FolioSummary, type FolioTransaction } from '../parts/folio';

const totalOf = (total: Fields) => ({
  TotalInvestment: numberOf(total.TotalInvestment),
  TotalValuation: numberOf(total.TotalValuation),
  TotalGainLoss: numberOf(total.TotalGainLoss),
  TotalDividend: numberOf(total.TotalDividend),
  TotalAbsRtn: textOf(total.TotalAbsRtn),
  TotalCagr: textOf(total.TotalCagr),
});

export type CasTotalValue = ReturnType<typeof totalOf>;

export interface HeldAwayReport {
  folio: FolioSummary[];
  totalValue: CasTotalValue;
}

/** Without its list of folios a report says nothing, least of all that there are none. */
function reportOf(report: Fields): HeldAwayReport | undefined {
  const folio = listIn(report.folio, folioSummaryOf);
  return folio && { folio, totalValue: totalOf(fieldsOf(report.totalValue)) };
}

/** What a client's last statement told of funds held elsewhere. Who has sent none has nothing there. */
export const heldAwayReport = (clientID: string): Question<HeldAwayReport> => ({
  url: API_URLS.casHeldawayReport,
  form: { arn_id: getArnIDforAPI(), bcode: clientID, view: 1, selectViewBy: 1 },
  read: orNone({ folio: [], totalValue: totalOf({}) }, ({ totalValuesofFolio }) =>
    reportOf(fieldsOf(totalValuesofFolio)),
  ),
});

export const heldAwayTransactions = (clientID: string, folio: FolioSummary): Question<FolioTransaction[]> => ({
  url: API_URLS.casTransactionDetail,
  form: {
    agent_id: getArnIDforAPI(),
    user_id: clientID,
    folio: folio.folio,
    pcode: folio.pcode,
    loginType: '1',
  },
  read: listOrNone((entry) => folioTransactionOf({ ...entry, nav: entry.currentNav })),
});

/** What is unknown stays so, and is no zero. */
const amount = (value?: number) => (value === undefined ? '' : rupeesOf(convertNumberToIndianComma(value)));

export function heldAwayTotals({ TotalGainLoss, ...total }: CasTotalValue) {
  const tone = toneOf(String(TotalGainLoss ?? ''));
  return {
    headline: { label: 'Current Value', value: amount(total.TotalValuation) },
    change: { label: 'Total Profit/Loss', value: amount(TotalGainLoss), tone },
    totals: [
      { label: 'Investment Cost', value: amount(total.TotalInvestment) },
      { label: 'Div. P,R & Bonus', value: amount(total.TotalDividend), tone },
      { label: 'Absolute Return', value: percent(total.TotalAbsRtn) },
      { label: 'XIRR', value: percent(total.TotalCagr) },
    ],
  };
}
