/*
 * Turns a family's folios into the report that the app shows, with amounts and returns as texts
 * and shares by asset type. `membersFor` gives the people, `foliosOf` their folios, and
 * `figuresOf` the sums and returns from which both the family block and the rows of single members
 * are filled. The other two routes hand out the names of the members and a link to the PDF.
 */
import type { Client } from '../data/people';
import { accepted, forClient, takes, type Endpoints } from '../endpoint';
import { amountText } from '../money/amounts';
import { allocationOf, figuresOf } from '../money/figures';
import type { State } from '../state';
import { clientBy, form, oneOf, who } from '../takes';

/**
 * The keys must match the `type` values of `allocationOf`; a type without a colour here comes out
 * with `color_code` undefined.
 */
export const colours: Record<string, string> = { equity: '#2f6fb7', debt: '#4fae9b', cash: '#f0b03f' };

export const dayChangeText = "Today's Profit/Loss";

export const allocationEntries = (allocation: ReturnType<typeof allocationOf>) =>
  allocation.map(({ type, amount, share }) => ({
    asset_type: type,
    holding: share,
    holdingAmount: Number(amount),
    color_code: colours[type],
  }));

/**
 * Calls `figuresOf` again on this member's folios alone, since returns in percent cannot be split
 * out of the family's figures.
 */
function memberSummary(member: Client, state: State) {
  const figures = figuresOf(state.portfolio, state.foliosOf([member]));
  return {
    ID: member.id,
    Name: member.name,
    pan: member.pan,
    Investment: amountText(figures.invested),
    Valuation: amountText(figures.value),
    GainLoss: amountText(figures.gain),
    TodayGainLoss: amountText(figures.dayChange),
    TodayGainLossText: dayChangeText,
    AbsRtn: figures.absoluteReturn.toFixed(2),
    Cagr: figures.xirr.toFixed(2),
    InvestmentValue: Number(figures.invested),
  };
}

/** The reports of a family's mutual funds. */
export const portfolio: Endpoints = {
  '/api/api/get-client-family-details': takes(
    form(who),
    forClient('arnId', 'clientId', (client, { state }) =>
      accepted(state.membersFor(client).map(({ id, name }) => ({ ID: id, Name: name }))),
    ),
  ),

  '/api/api/mf-report-new': takes(
    form({ ...clientBy('agent_id', 'user_id'), view: oneOf(2) }),
    forClient('agent_id', 'user_id', (client, { state }) => {
      const members = state.membersFor(client);
      const folios = state.foliosOf(members);
      // Reckoned over the folios of all members at once: rates such as `xirr` of single members do
      // not add up to the family's.
      const figures = figuresOf(state.portfolio, folios);
      return {
        status: 1,
        Family: {
          Investment: amountText(figures.invested),
          Valuation: amountText(figures.value),
          AbsReturn: figures.absoluteReturn.toFixed(2),
          Cagr: figures.xirr.toFixed(2),
          TotalTodayGainLoss: amountText(figures.dayChange),
          TodayGainLossText: dayChangeText,
          TotalGainLoss: amountText(figures.gain),
          PortfolioAssetAllocationFamily: allocationEntries(allocationOf(state.portfolio, folios)),
        },
        Client: members.map((member) => memberSummary(member, state)),
      };
    }),
  ),

  '/api/api/porfolio-report-link': takes(
    form({ ...clientBy('arn_id', 'bcode'), view: oneOf(2) }),
    forClient('arn_id', 'bcode', ({ distributor, id }, { outside }) => ({
      status: 1,
      MobileReportLink: `${outside}/reports/mutual-funds.pdf?arn=${distributor}&client=${id}`,
    })),
  ),
};
