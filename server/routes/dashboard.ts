/*
 * Answers the home screen with the family's figures, its monthly SIP total and a list of
 * recommended categories. The first two start from the client, widen to the members that
 * state.membersFor gives, and gather the folios of them all, so the sums are those of the family.
 * The goals are the exception: they are filtered by the client's own id. Figures stay in the money
 * modules' own number type until the answer is built, where they become formatted text or plain
 * numbers.
 */
import { recommendedCategories } from '../data/content';
import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import { amountText, grouped, sumOf } from '../money/amounts';
import { figuresOf, monthlyFigures } from '../money/figures';
import { savedFor } from '../money/goals';
import { pictureURL } from '../pictures';
import { clientBy, form, json, whole } from '../takes';

import { factFinderLinks } from './goals';

/**
 * Asks only for a toFixed method, so a plain number fits as well as the values from figuresOf: 7.5
 * becomes "7.50%".
 */
const percent = (value: { toFixed(digits: number): string }) => `${value.toFixed(2)}%`;

/** The home screen: the family's money at a glance. */
export const dashboard: Endpoints = {
  '/api/api/dashboard-client': takes(
    form(clientBy('arn_id', 'client_id')),
    forClient('arn_id', 'client_id', (client, { state, platform }) => {
      const { portfolio } = state;
      const members = state.membersFor(client);
      const folios = state.foliosOf(members);
      const figures = figuresOf(portfolio, folios);
      // The assertion holds only while the client's distributor is in the state; otherwise the
      // first read of its fields below throws.
      const distributor = state.distributor(client.distributor)!;
      // The day's change travels as a size and a separate sign: a fall of 1250 is sent as 1250
      // with "-", and no change at all gets "+". Members whose folios are worth nothing are left
      // out of the allocation, and the monthly series is empty until some folio has a transaction.
      return {
        status: 1,
        data: {
          showTodaysGain: distributor.hidesDayChange ? '1' : '0',
          FamilyMFReport: {
            CurrentValue: amountText(figures.value),
            InvestedAmt: amountText(figures.invested),
            ProfitLossAmt: amountText(figures.gain),
            dayChangeAmountNew: grouped(figures.dayChange.abs()),
            dayChangeAmt: percent(figures.dayChangePercent.abs()),
            dayChangeSign: figures.dayChange.lt(0) ? '-' : '+',
            AbsReturnAmt: percent(figures.absoluteReturn),
            XIRR: percent(figures.xirr),
            familyReportData: folios.some(({ transactions }) => transactions.length)
              ? monthlyFigures(portfolio, folios).map(({ month, invested, value }) => ({
                  month: month.format('MMM YY'),
                  InvestmentAmt: Number(invested),
                  CurrentValueAmt: Number(value),
                }))
              : [],
          },
          FamilyMemberAllocationData: {
            FamilyMemberAllocation: members
              .map((member) => [member.name, Number(figuresOf(portfolio, state.foliosOf([member])).value)] as const)
              .filter(([, value]) => value),
          },
          MyGoalsData: {
            GoalData: state.goals
              .filter((goal) => goal.client === client.id)
              .map((goal) => ({
                goalId: goal.id,
                GoalName: goal.name,
                GoalImage: pictureURL(platform, goal.image),
                achievedPercent: savedFor(portfolio, goal).percent,
              })),
          },
        },
        aimvaneFactFinderFormLink: factFinderLinks(distributor),
      };
    }),
  ),

  '/kestraN/mutual-fund/sip_details/family-wise': takes(
    json(clientBy('arn_id', 'clientId')),
    forClient('arn_id', 'clientId', (client, { state }) => {
      // Flattened to one entry for each live SIP, so the count is of SIPs and not of folios: one
      // folio with SIPs of 1000 and 2000 adds 3000 and 2.
      const sips = state.foliosOf(state.membersFor(client)).flatMap((folio) => state.portfolio.liveSIPs(folio));
      return accepted({
        familyTotalSipAmount: Number(sumOf(sips.map(({ amount }) => amount))),
        familyTotalSipCount: sips.length,
      });
    }),
  ),

  '/api/mfu-api/get-top-performing-category': takes(form({ arnId: whole }), ({ fields, state, platform }) =>
    state.distributor(fields.number('arnId'))
      ? accepted(
          recommendedCategories.map((category) => ({
            ...category,
            categoryImage: pictureURL(platform, category.categoryImage),
          })),
        )
      : refused('We do not know this distributor.'),
  ),
};
