export interface Flow {
  /** Days before the day of valuation. */
  daysAgo: number;
  /** Negative for what was paid in. */
  amount: number;
}

/** The yearly rate, in per cent, at which what was paid in has grown to what was paid out and is held today. */
export function xirr(flows: Flow[]) {
  const balance = (rate: number) =>
    flows.reduce((sum, { daysAgo, amount }) => sum + amount * (1 + rate) ** (daysAgo / 365), 0);
  let [low, high] = [-0.99, 10];
  for (let step = 0; step < 50; step++) {
    const middle = (low + high) / 2;
    if (balance(middle) > 0) low = middle;
    else high = middle;
  }
  return ((low + high) / 2) * 100;
}
