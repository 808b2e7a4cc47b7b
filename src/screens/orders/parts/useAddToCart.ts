import type { FormFields } from '@/api/form';
import { ifSet, sendQuestion, type Question } from '@/api/questions';
import { passes, showAlert } from '@/components/messages';
import { analyticsLogEvent } from '@/session/analytics';
import { refetchAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { askedFirst, evidenceIn, isOf, sendOnce } from '@/shared/sendOnce';
import { useAdding } from '@/shared/useAdding';
import type { Day } from '@/utils/dates';
import { fieldsOf, textsIn } from '@/utils/fields';

import { isForLaterDay } from '../buy/draft';
import { isPlacingFrom } from '../cart/usePlaceOrders';
import { entriesIn } from '../exchanges/cart';
import type { Exchange } from '../exchanges/exchange';
import { laterEntriesIn } from '../exchanges/log';

import { useCart } from './cart';

export interface CartOrder {
  line: FormFields;
  /** Asks for what the line still lacks, and gives it whole. */
  complete?: Question<FormFields>;
  event: string;
  /** The platform holds it back until a later day, and not in the cart. */
  orderDay?: Day;
}

/** Where an order shows once it has arrived. */
function placeOf({ cart, log }: Exchange, member: string, { orderDay }: CartOrder) {
  if (!orderDay || !log || !isForLaterDay({ orderDay })) {
    const inCart = evidenceIn(cart.list(member), (listed) => entriesIn(listed).filter(isOf(member)));
    return { evidence: inCart, isForCart: true };
  }
  return { evidence: askedFirst(evidenceIn(log.future(), (orders) => laterEntriesIn(orders).filter(isOf(member)))) };
}

/** Which kind of order it is, and of which funds. */
function kindOf(line: FormFields) {
  const fields = fieldsOf(Array.isArray(line) ? Object.fromEntries(line) : line);
  const { section, ...funds } = textsIn(fields, ['section', 'schemeName', 'fromSchemeName', 'switchToSchemeName']);
  return { section, funds: Object.values(funds) };
}

/** Puts the orders of a form into an exchange's cart. */
export function useAddToCart(exchange: Exchange, member: Member) {
  const { clientId, clientCode } = member;
  // What lies there before the first try tells afterwards whether it has arrived.
  useCart(exchange, clientId, { kept: 'once' });
  const cart = exchange.cart.list(clientId);

  return useAdding<CartOrder>({
    exchange: exchange.name,
    async send(order) {
      const { line, complete } = order;
      const isLocked = cart.waiting.isTakenWhole && isPlacingFrom(exchange.name);
      if (!passes(isLocked ? 'Your last order is still being placed.' : undefined)) return { end: 'called off' };
      const whole = complete && (await sendQuestion(complete));
      if (whole && whole.end !== 'accepted') return whole;
      const { section, funds } = kindOf(line);
      // Not for which day: whoever orders for today after a lost reply may have both.
      const subject = [`${exchange.name} cart`, clientId, section, ...funds].join('\n');
      return sendOnce(
        { url: exchange.addToCart, form: whole?.answer ?? line, read: ifSet(() => true) },
        { subject, what: 'Your order', papers: whole?.answer ?? line, funds, ...placeOf(exchange, clientId, order) },
      );
    },
    onAdded({ event, orderDay }) {
      analyticsLogEvent(event, { arnID: getArnIDforAPI(), clientID: clientId });
      if (!isForLaterDay({ orderDay })) return void refetchAnswer(cart);
      showAlert({ title: 'Message', message: 'Check transaction log for future order.' });
      return exchange.opensLogAtOnce ? 'moves on' : undefined;
    },
    seconds: 2,
    next: (order) =>
      isForLaterDay(order)
        ? AppNavigator.navigate(exchange.routes.log, { selectFutureTab: true })
        : AppNavigator.navigate(exchange.routes.checkout, { clientID: clientId, clientCode }),
  });
}

export type AddToCart = ReturnType<typeof useAddToCart>;
