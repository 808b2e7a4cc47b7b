export interface Flow {
  /** Days before the day of valuation. */
  daysAgo: number;
  /** Negative for what was paid in. */
  amount: number;
}

/** The yearly rate, in per cent with two decimals, at which what was paid in has grown to what was paid out and is held today. */
export function xirr(flows: Flow[]) {
  // What came today has not had the time to grow.
  if (!flows.some(({ daysAgo, amount }) => daysAgo > 0 && amount !== 0)) return 0;
  const balance = (rate: number) =>
    flows.reduce((sum, { daysAgo, amount }) => sum + amount * (1 + rate) ** (daysAgo / 365), 0);
  let [low, high] = [-0.99, 10];
  for (let step = 0; step < 50; step++) {
    const middle = (low + high) / 2;
    if (balance(middle) > 0) low = middle;
    else high = middle;
  }
  return Math.round((low + high) * 5000) / 100 || 0;
}
