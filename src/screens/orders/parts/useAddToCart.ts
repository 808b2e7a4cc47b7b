import type { FormFields } from '@/api/form';
import { ifSet } from '@/api/questions';
import { showAlert } from '@/components/messages';
import { analyticsLogEvent } from '@/session/analytics';
import { learnAnew } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { sendOnce } from '@/shared/sendOnce';

import { useAdding } from '@/shared/useAdding';

import { hasArrived, linesOf } from '../exchanges/cart';
import type { Exchange } from '../exchanges/exchange';

import { useCart } from './cart';

export interface CartOrder {
  line: FormFields;
  event: string;
  /** The platform holds it back until a later day, and not in the cart. */
  isForLater?: boolean;
}

/** Puts the orders of a form into an exchange's cart. */
export function useAddToCart(exchange: Exchange, member: Member) {
  const { clientId } = member;
  const cart = useCart(exchange, clientId, { kept: 'once' });

  const adding = useAdding<CartOrder>({
    exchange: exchange.name,
    send: ({ line, isForLater }) =>
      sendOnce(
        { url: exchange.addToCart, form: line, read: ifSet(() => true) },
        {
          what: 'Your order',
          known: cart.answer && linesOf(cart.answer).map(({ cardId }) => cardId),
          look: async (known) => {
            const present = isForLater ? undefined : await learnAnew(exchange.cart.list(clientId));
            return present && hasArrived(present, line, known);
          },
        },
      ),
    onAdded({ event, isForLater }) {
      analyticsLogEvent(event, { arnID: getArnIDforAPI(), clientID: clientId });
      if (!isForLater) return void learnAnew(exchange.cart.list(clientId));
      showAlert({ title: 'Message', message: 'Check transaction log for future order.' });
      return exchange.log.opensAtOnce ? 'moves on' : undefined;
    },
    seconds: 2,
    next: ({ isForLater }) =>
      isForLater
        ? AppNavigator.navigate(exchange.routes.log, { selectFutureTab: true })
        : AppNavigator.navigate(exchange.routes.checkout, { clientID: clientId }),
  });
  return { ...adding, cart: cart.answer };
}

export type AddToCart = ReturnType<typeof useAddToCart>;
