import { useState } from 'react';

import type { FormFields } from '@/api/form';
import { ifSet, type Question } from '@/api/questions';
import { showAlert, tellFailedAct } from '@/components/messages';
import { useAction, waitSignedIn } from '@/session/actions';
import { analyticsLogEvent } from '@/session/analytics';
import { learnAnew } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { sendOnce } from '@/shared/sendOnce';

import { hasArrived, linesOf } from '../exchanges/cart';
import type { Exchange } from '../exchanges/exchange';

import { useCart } from './cart';

export interface CartOrder {
  line: FormFields;
  event: string;
  /** The platform holds it back until a later day, and not in the cart. */
  isForLater?: boolean;
}

const lineFor = (exchange: Exchange, form: FormFields): Question<true> => ({
  url: exchange.addToCart,
  form,
  read: ifSet(() => true),
});

/**
 * The end of every order form: the line goes into the cart once, the investor sees that it worked, and the checkout
 * opens. From the tap until then nothing else can be added.
 */
export function useAddToCart(exchange: Exchange, member: Member) {
  const { clientId } = member;
  const cart = useCart(exchange, clientId, { kept: 'once' });
  const [isAdded, setIsAdded] = useState(false);

  const [add, isAdding] = useAction(['add to cart', exchange.name], async ({ line, event, isForLater }: CartOrder) => {
    const question = lineFor(exchange, line);
    const sent = await sendOnce(question, {
      what: 'Your order',
      known: cart.answer && linesOf(cart.answer).map(({ cardId }) => cardId),
      look: async (known) => {
        const present = isForLater ? undefined : await learnAnew(exchange.cart.list(clientId));
        return present && hasArrived(present, line, known);
      },
    });
    if (sent.end === 'refused' || sent.end === 'lost') return tellFailedAct(sent);
    if (sent.end === 'gone' || sent.end === 'called off') return;

    analyticsLogEvent(event, { arnID: getArnIDforAPI(), clientID: clientId });
    const next = () =>
      isForLater
        ? AppNavigator.navigate(exchange.routes.log, { selectFutureTab: true })
        : AppNavigator.navigate(exchange.routes.checkout, { clientID: clientId });
    if (isForLater) {
      showAlert({ title: 'Message', message: 'Check transaction log for future order.' });
      if (exchange.log.opensAtOnce) return void (await next());
    } else void learnAnew(exchange.cart.list(clientId));
    setIsAdded(true);
    const isSignedIn = await waitSignedIn(2);
    setIsAdded(false);
    if (isSignedIn) await next();
  });
  return { add, isSending: isAdding && !isAdded, isAdded, cart: cart.answer };
}

export type AddToCart = ReturnType<typeof useAddToCart>;
