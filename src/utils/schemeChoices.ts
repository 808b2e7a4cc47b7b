type Choices = Record<string, string>;

const reInvestments: Partial<Record<string, Choices>> = {
  Z: { Growth: 'Z' },
  N: { Payout: 'N' },
  Y: { ReInvest: 'Y' },
  X: { ReInvest: 'Y', Payout: 'N' },
};

const frequencies: Partial<Record<string, Choices>> = {
  Y: { Yearly: 'Y' },
  D: { Daily: 'D' },
  WD: { Weekly: 'WD' },
  TW: { 'Twice a Month': 'TW' },
  SW: { 'Specific date of Month': 'SW' },
  DZ: { 'Daily Zip': 'DZ' },
  H: { 'Half yearly': 'H' },
  Q: { Quaterly: 'Q' },
  OM: { Monthly: 'OM' },
  OW: { 'Once in a week': 'OW' },
};

const choicesFrom =
  (table: Partial<Record<string, Choices>>) =>
  (codes?: string | null): Choices =>
    Object.assign({}, ...(codes ?? '').split(',').map((code) => table[code]));

/** An NSE scheme's codes, "Z,X", as labels with their codes; forms offer them in this order. */
export const getReInvestmentData = choicesFrom(reInvestments);
export const getfrequencyData = choicesFrom(frequencies);

/** The second line of a mandate in a picker; the exchange leaves a pending mandate's status empty. */
export const getBSEMandateStatusString = (status?: string | null) =>
  status === undefined || status === null ? '' : `\n${status || 'Pending'}`;
