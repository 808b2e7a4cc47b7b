import { ifOne, type Question } from '@/api/questions';
import type { Fault } from '@/components/messages';
import { duzozeUserTypes as users } from '@/config/tables/duzoze';
import { colors } from '@/theme/colors';
import { investorIds } from '@/shared/partners/signedIn';
import { listIn, messageOf, textOf, type Fields } from '@/utils/fields';
import type { Entry } from '@/shared/sendOnce';
import { amountOf, plainDigits, rupees, type Amount } from '@/utils/money';

import { endpoints, own, schemeFactsOf, type LendingScheme } from '../questions';

const itemOf = (fields: Fields) => ({
  ...schemeFactsOf(fields),
  id: textOf(fields._id),
  amount: textOf(fields.amount),
  addedBy: textOf(fields.addedBy),
  renews: fields.auto_renew === true,
});

export type CartItem = ReturnType<typeof itemOf>;

/** The investor's cart, which the distributor may fill as well. */
export const lendingCart = () => own(endpoints.investorCartList, (data) => listIn(data, itemOf));

export interface Addition {
  scheme: LendingScheme;
  /** As typed. */
  amount: string;
  renews: boolean;
}

export const addition = ({ scheme, amount, renews }: Addition): Question<true> => ({
  url: endpoints.investorAddToCart,
  json: { ...investorIds(), availableSchemeId: scheme.id, amount: Number(plainDigits(amount)), auto_renew: renews },
  read: ifOne(() => true),
});

/** Both limits are amounts that may be invested; one that nobody knows stops nothing. */
export function cartItemFault({ scheme: { min, max }, amount }: Pick<Addition, 'scheme' | 'amount'>): Fault {
  const typed = /^\d+$/.test(plainDigits(amount)) ? amountOf(amount) : undefined;
  if (!typed) return 'Please enter correct whole number\nex. 10000';
  const [least, most] = [amountOf(min), amountOf(max)];
  if ((!least || typed.gte(least)) && (!most || typed.lte(most))) return undefined;
  return `Investment Amount should be in between ${min || '-'} - ${max || '-'}.`;
}

/** The schemes of a cart as the investor tells them apart. */
export const entriesOf = (cart: readonly CartItem[]): Entry[] =>
  cart.map(({ id, schemeName, amount, renews }) => ({
    id,
    text: [rupees(amount), schemeName, renews && 'renewed by itself'].filter(Boolean).join(', '),
    fund: schemeName,
  }));

/** What nobody knows is for the partner to compare. */
export const balanceFault = (balance: number | undefined, total: Amount | undefined): Fault =>
  balance !== undefined && total?.gt(balance)
    ? `Wallet Balance is ${rupees(balance)} which is less than Total Investment Amount ${rupees(total)}.`
    : undefined;

export const removal = (cartId: string): Question<string> => ({
  url: endpoints.deleteCartItem,
  json: { ...investorIds(), cartId },
  read: ifOne(messageOf),
});

export const investment = (cartIds: readonly string[]): Question<string> => ({
  url: endpoints.createInvestment,
  json: { ...investorIds(), cartIds },
  read: ifOne(messageOf),
});

export const originOf = (addedBy: string) =>
  ({
    [users.INVESTOR]: { text: 'Self', colour: colors.appPrimaryColor },
    [users.CHANNEL_PARTNER]: { text: 'MFD', colour: colors.laPalma },
  })[addedBy] ?? { text: addedBy, colour: colors.grey };
