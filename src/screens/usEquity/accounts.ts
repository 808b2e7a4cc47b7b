import { ifOne, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { dollarSymbol } from '@/config/symbols';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { fieldsOf, listIn, listOf, messageOf, numberOf, textOf, type Fields } from '@/utils/fields';
import { amountOf, sumOf } from '@/utils/money';

const investor = () => ({ arn_id: getArnIDforAPI(), client_id: String(getClientIDforAPI()) });

const reason = (reply: Fields) => messageOf(reply) || 'There is some problem in generating Token.';

/** How far the investor has come with the broker: 0 is without its identity check, from 1 on the account is open. */
export const investorStage = (): Question<number> => ({
  url: API_URLS.dollarBull.getInvestorCurrentStageUrl,
  json: investor(),
  read: ifOne(({ data }) => numberOf(fieldsOf(data).current_stage) ?? 0),
  reason,
});

/** The broker's pages, at an address made for this investor. */
export const brokerPage = (): Question<string> => ({
  url: API_URLS.dollarBull.getUSEquityInvestorUrl,
  json: investor(),
  read: ifOne(({ data }) => textOf(fieldsOf(data).redirectUrl)),
  reason,
});

const accountOf = (account: Fields) => ({
  tag: textOf(account.display_tag),
  cashAvailable: textOf(account.account_balance),
  invested: textOf(account.invested_value),
  currentValue: textOf(account.current_value),
  realizedPL: textOf(account.realized_pl),
  unRealizedPL: textOf(account.unrealized_pl),
});

export type Account = ReturnType<typeof accountOf>;

export const investorAccounts = (): Question<Account[]> => ({
  url: API_URLS.dollarBull.getInvestorPortfolioOverview,
  json: investor(),
  read: ifOne(({ data }) => {
    const portfolios = listIn(fieldsOf(data).data, ({ portfolio }) => listOf(portfolio, accountOf));
    return portfolios && (portfolios[0] ?? []);
  }),
  words: { refused: '' },
});

export const allAccounts = 'All';

/** The five figures of one account, or of all of them together, in dollars as the broker writes them. */
export function figuresOf(accounts: readonly Account[], tag: string) {
  const chosen = tag === allAccounts ? accounts : accounts.filter((account) => account.tag === tag).slice(-1);
  const total = (name: keyof Account) => {
    const amounts = chosen.flatMap((account) => amountOf(account[name]) ?? []);
    return dollarSymbol + sumOf(amounts).toFixed();
  };
  return {
    cashAvailable: total('cashAvailable'),
    invested: total('invested'),
    currentValue: total('currentValue'),
    realizedPL: total('realizedPL'),
    unRealizedPL: total('unRealizedPL'),
  };
}
