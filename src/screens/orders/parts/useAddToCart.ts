import type { FormFields } from '@/api/form';
import { ifSet, sendQuestion, type Question } from '@/api/questions';
import { showAlert } from '@/components/messages';
import { analyticsLogEvent } from '@/session/analytics';
import { refetchAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { askedFirst, entriesIn, sendOnce } from '@/shared/sendOnce';
import { useAdding } from '@/shared/useAdding';

import { entriesOf } from '../exchanges/cart';
import type { Exchange } from '../exchanges/exchange';
import { laterEntriesOf } from '../exchanges/log';

import { useCart } from './cart';

export interface CartOrder {
  line: FormFields;
  /** Asks for what the line still lacks, and gives it whole. */
  complete?: Question<FormFields>;
  event: string;
  /** The platform holds it back until a later day, and not in the cart. */
  isForLater?: boolean;
}

const waitingOrders = ({ cart }: Exchange, member: string) =>
  entriesIn(cart.list(member), (listed) => entriesOf(listed, member));

const laterOrders = ({ log }: Exchange, member: string) =>
  log && askedFirst(entriesIn(log.future(), (orders) => laterEntriesOf(orders, member)));

/** Puts the orders of a form into an exchange's cart. */
export function useAddToCart(exchange: Exchange, member: Member) {
  const { clientId, clientCode } = member;
  // What lies there before the first try tells afterwards whether it has arrived.
  useCart(exchange, clientId, { kept: 'once' });

  return useAdding<CartOrder>({
    exchange: exchange.name,
    async send({ line, complete, isForLater }) {
      const whole = complete && (await sendQuestion(complete));
      if (whole && whole.end !== 'accepted') return whole;
      return sendOnce(
        { url: exchange.addToCart, form: whole?.answer ?? line, read: ifSet(() => true) },
        {
          subject: `${exchange.name} ${isForLater ? 'later' : 'cart'} ${clientId}`,
          what: 'Your order',
          evidence: isForLater ? laterOrders(exchange, clientId) : waitingOrders(exchange, clientId),
          shownAfter: isForLater ? undefined : 0,
        },
      );
    },
    onAdded({ event, isForLater }) {
      analyticsLogEvent(event, { arnID: getArnIDforAPI(), clientID: clientId });
      if (!isForLater) return void refetchAnswer(exchange.cart.list(clientId));
      showAlert({ title: 'Message', message: 'Check transaction log for future order.' });
      return exchange.opensLogAtOnce ? 'moves on' : undefined;
    },
    seconds: 2,
    next: ({ isForLater }) =>
      isForLater
        ? AppNavigator.navigate(exchange.routes.log, { selectFutureTab: true })
        : AppNavigator.navigate(exchange.routes.checkout, { clientID: clientId, clientCode }),
  });
}

export type AddToCart = ReturnType<typeof useAddToCart>;
