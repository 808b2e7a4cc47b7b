const units = [
  { from: 10_000_000, short: 'Cr', word: 'crore' },
  { from: 100_000, short: 'L', word: 'lakh' },
  { from: 1_000, short: 'K', word: 'thousand' },
];

const unitOf = (amount: number) => units.find(({ from }) => amount >= from);

/** For an axis: 2500000 to "25 L". */
export function axisAmount(amount: number) {
  const unit = unitOf(amount);
  return unit ? `${amount / unit.from} ${unit.short}` : String(amount);
}

/** For a tooltip: 150000 to "1.50 L". */
export function tooltipAmount(amount: number, smallDecimals?: number) {
  const unit = unitOf(amount);
  if (unit) return `${(amount / unit.from).toFixed(2)} ${unit.short}`;
  return smallDecimals === undefined ? String(amount) : amount.toFixed(smallDecimals);
}

/** For the ear: 150000 to "1.5 lakh rupees". */
export function spokenAmount(amount: number | null) {
  if (amount === null) return 'unknown';
  const unit = unitOf(amount);
  return `${unit ? `${Number((amount / unit.from).toFixed(2))} ${unit.word}` : amount} rupees`;
}
