import { getReInvestmentData } from '@/utils/schemeChoices';

/** What was chosen, as long as it is on offer; otherwise the first that is. */
export const chosenOf = (offered: readonly string[], chosen = '') =>
  offered.includes(chosen) ? chosen : offered.at(0);

/** What is to happen with dividends, as the label of one of the codes in a tag: "Z,X". */
export const reInvestMode = (reinvestTag: string, chosen?: string) =>
  chosenOf(Object.keys(getReInvestmentData(reinvestTag)), chosen);

export const reInvestCode = (reinvestTag: string, chosen?: string) =>
  getReInvestmentData(reinvestTag)[reInvestMode(reinvestTag, chosen) ?? ''] ?? '';
