/*
 * Supplies the choices for filtering transactions by direction and by type. Each type list is
 * written as text and turned into label and value pairs, and each begins with `All`.
 */
import { listOf, records } from './table';

export const flowType = records(['label', 'value'], 'All: 0; InFlow: 1; Outflow: 2');

// The platform knows each type by the very text that is shown.
const choices = (texts: string) => listOf(texts).map((text) => ({ label: text, value: text }));

/**
 * A row such as `Purchase` becomes a label and a value that are both "Purchase". Rewording what is
 * shown therefore changes the value too, so odd details such as the small "in" of `Demat Transfer
 * in Rej` have to stay.
 */
export const allTransactionTypes = choices(`
  All; Bonus Units; Bonus Rejection; Bonus Sweep In; Consolidation In; Consolidation Out; Demat Transfer In;
  Demat Transfer in Rej; Demat Out; Demat Out Rej; Div. Sweep In; Div. Sweep In Rej; Div. Sweep Out;
  Div. Sweep Out Rej.; Dividend Payout; Div. Rejection; Div. Reinvestment; Purchase; Purchase Rejection; Redemption;
  Redemption Rejection; Refund; ReInvestment Rejection; SIP Purchase; SIP Rejection; STP In; STP In Rej; STP Out;
  STP Out Rej; Switch In; Switch In Rej; Switch In (Nominee); Switch Out; Switch Out Rej; SWP Out; SWP Rejection;
  Transfer In; Transfer In Rej; Transfer Out; Transfer Out Rej
`);

/**
 * A rejected outflow counts as an inflow, so `Redemption Rejection` and `STP Out Rej` are here.
 */
export const inFlowTransactionTypes = choices(`
  All; Bonus Sweep In; Consolidation In; Demat Out Rej; Demat Transfer In; Div. Reinvestment; Div. Sweep Out Rej.;
  Div. Rejection; Div. Sweep In; Purchase; Redemption Rejection; SIP Purchase; STP In; STP Out Rej; Bonus Rejection;
  Switch In; Switch In (Nominee); SWP Rejection; Switch Out Rej; Transfer In; Transfer Out Rej
`);

/**
 * The reverse holds here: `Purchase Rejection` and `STP In Rej` are outflows. `Bonus Rejection`
 * stands in both lists.
 */
export const outFlowTransactionTypes = choices(`
  All; Bonus Rejection; Consolidation Out; Demat Out; Demat Transfer in Rej; Div. Sweep In Rej; Div. Sweep Out;
  Dividend Payout; Purchase Rejection; Redemption; Refund; ReInvestment Rejection; SIP Rejection; STP In Rej; STP Out;
  Switch In Rej; Switch Out; Switch Out (To Nominee); SWP Out; Transfer In Rej; Transfer Out
`);

/** The types as the platform writes them into order logs. */
export const transactionTypesForLogs = {
  purchase: 'Purchase',
  swp: 'Swp',
  sipCancelled: 'SIP Cancelled',
  stpAmc: 'Stp Amc',
  switch: 'Switch',
  redemption: 'Redemption',
  sip: 'Sip',
  nfoLumpsum: 'Nfo-Lumpsum',
};
