/*
 * Tells a client what has been planned for each goal, and logs a wish to plan a new one. A summary
 * request filters the goals by client, and goalRecord turns each into dates, ages and amounts,
 * asking planOf for the progress and mappedFund for each folio tied to the goal. All dates are
 * counted from the portfolio's today and not from the system clock. The fact finder links are
 * shared with the home screen.
 */
import type { Distributor } from '../data/distributors';
import type { Goal } from '../data/holdings';
import { accepted, forClient, takes, type Endpoints } from '../endpoint';
import { amountText, grouped } from '../money/amounts';
import { monthlyIn, oneTimeIn, planOf } from '../money/goals';
import { priceOf, type Folio } from '../money/portfolio';
import { pictureURL } from '../pictures';
import type { State } from '../state';
import { clientBy, form } from '../takes';

/**
 * The paths are appended as they are, so website must not end in a slash.
 */
export const factFinderLinks = ({ website }: Distributor) => ({
  excellink: `${website}/fact-finder.xlsx`,
  pdflink: `${website}/fact-finder.pdf`,
  doclink: `${website}/fact-finder.docx`,
});

/**
 * Describes one folio of a goal. A folio with any monthly amount is labelled "SIP", even if it
 * also holds one-time money; both sums are sent. The picture's name is derived from the category:
 * "Large Cap" becomes "category-large-cap.svg".
 */
function mappedFund(folio: Folio, { portfolio }: State, platform: string) {
  const { scheme, number } = folio;
  const monthly = monthlyIn(portfolio, folio);
  return {
    assetImage: pictureURL(platform, `category-${scheme.category.toLowerCase().replaceAll(' ', '-')}.svg`),
    fundName: scheme.name,
    fundPerformance: priceOf(scheme).toFixed(4),
    allocation: '100',
    folioNumber: number,
    investmentTypeShow: monthly.gt(0) ? 'SIP' : 'Lumpsum',
    monthly: grouped(monthly),
    onetime: grouped(oneTimeIn(folio)),
  };
}

function goalRecord(goal: Goal, state: State, platform: string) {
  const { today } = state.portfolio;
  const { mapped, value, percent, summary } = planOf(state.portfolio, goal);
  // Takes the year from the first four characters of the birth date, so born must begin with the
  // year. The goal's client must be in state.clients, or this line throws.
  const born = Number(state.clients.find(({ id }) => id === goal.client)!.born.slice(0, 4));
  // Ages are differences of calendar years and ignore the birthday: born in 1990, with today in
  // 2024 and 10 years to go, gives 34 now, 44 on target and 2034 as the target year. The goal's
  // age and the meetsIn of planned investments are counted in months, back and forward from today.
  return {
    goalId: goal.id,
    goalName: goal.name,
    goalImage: pictureURL(platform, goal.image),
    clientCurrentAge: today.year() - born,
    clientAgeOnTarget: today.year() + goal.years - born,
    targetYear: today.year() + goal.years,
    remainYears: goal.years,
    creationDate: today.subtract(goal.age, 'month').format('DD MMM YYYY'),
    futureCost: amountText(goal.target),
    achieved: amountText(value),
    achievedPercent: percent,
    summaryData: summary,
    mutual: mapped.map((folio) => mappedFund(folio, state, platform)),
    futureInvestmentDataShow: goal.planned.map(({ name, amount, meetsIn, type }) => ({
      name,
      amount: grouped(amount),
      date: today.add(meetsIn, 'month').format('YYYY-MM-DD'),
      investmentType: type,
    })),
  };
}

/** What the family saves for, as the distributor has planned it. */
export const goals: Endpoints = {
  '/api/api/goal-summary': takes(
    form(clientBy('agent_id', 'user_id')),
    forClient('agent_id', 'user_id', (client, { state, platform }) =>
      accepted(
        state.goals.filter((goal) => goal.client === client.id).map((goal) => goalRecord(goal, state, platform)),
        { aimvaneFactFinderFormLink: factFinderLinks(state.distributor(client.distributor)!) },
      ),
    ),
  ),

  '/api/api/goal-lead': takes(
    form(clientBy('arn_id', 'client_id')),
    forClient('arn_id', 'client_id', ({ name }, { log }) => {
      // The wish goes to the log alone; no goal is added to the state.
      log(`${name} would like to plan a goal.`);
      return { status: 1 };
    }),
  ),
};
