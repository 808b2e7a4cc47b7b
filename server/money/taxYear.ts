import dayjs from 'dayjs';

import { sumOf } from './amounts';
import { isOutFlow, type Folio, type Portfolio } from './portfolio';

/** India's tax year begins in April and is called by both its calendar years. */
export const taxYears = (count = 6) => {
  const now = dayjs();
  const latest = now.year() - (now.month() < 3 ? 1 : 0);
  return Array.from({ length: count }, (_, back) => ({
    first: latest - back,
    name: `${latest - back}-${latest - back + 1}`,
  }));
};

/** What went into a folio and out of it within a tax year, and what was earned by selling. */
export function taxYearOf(portfolio: Portfolio, folio: Folio, first: number) {
  const begin = dayjs(new Date(first, 3, 1));
  const end = begin.add(1, 'year');
  const costOn = (day: dayjs.Dayjs) => portfolio.holding(folio, 0, day).cost;
  const during = folio.transactions.filter(({ date }) => !date.isBefore(begin) && date.isBefore(end));
  const [bought, sold] = [false, true].map((isSale) =>
    sumOf(during.filter((one) => isOutFlow(one) === isSale).map(({ amount }) => amount)),
  );
  const costOfSold = costOn(begin.subtract(1, 'day'))
    .plus(bought)
    .minus(costOn(end.subtract(1, 'day')));
  return { bought, sold, gain: sold.minus(costOfSold) };
}
