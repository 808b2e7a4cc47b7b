import { useRef, useState } from 'react';

import type { Question } from '@/api/questions';
import { showAlert, showToast, toastForCommonError } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { useAction, waitSignedIn } from '@/session/actions';
import { analyticsLogEvent } from '@/session/analytics';
import { refetchAnswer } from '@/session/answers';
import { familyChanged } from '@/session/investorRecord';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';

import { idsIn, type Cart, type CartClient, type Placed } from '../exchanges/cart';
import type { Exchange } from '../exchanges/exchange';
import { listAfter, sendOut, settlingSeconds } from '../exchanges/waiting';

/** When the investor moves on while BSE is busy with what was placed. */
const secondsUntilLog = 3;

interface Placing {
  client: CartClient;
  cardIds: readonly string[];
  order: Question<Placed>;
  /** For an order that takes whatever lies in the cart by then: whether that is still what the investor has seen. */
  isAsSeen?: (cart: Cart) => boolean;
}

const changedCart = 'Your cart has changed meanwhile, so nothing was placed. Please look at it once more.';

/** Sends orders out of the cart, each once. */
export function usePlaceOrders({ name, cart, routes }: Exchange, clientID: string) {
  const [messages, setMessages] = useState<Record<string, string>>({});
  const [secondsLocked, setSecondsLocked] = useState(0);
  const lock = useRef(0);
  const listed = { name, idsIn, list: cart.list(clientID) };

  /** Lists the cart anew, once the exchange can tell what became of its orders. */
  async function reload(cardIds: readonly string[]) {
    const own = ++lock.current;
    for (let left = cart.isLockedAfterPlacing ? settlingSeconds : 0; left > 0; left--) {
      setSecondsLocked(left);
      if (!(await waitSignedIn(1)) || own !== lock.current) return;
    }
    setSecondsLocked(0);
    await listAfter(cardIds, listed);
  }

  async function moveToLog(clientId: string, isInFront: () => boolean) {
    showToast('We are taking you to Transaction Log', 2, 'bottom');
    if ((await waitSignedIn(secondsUntilLog)) && isInFront()) await AppNavigator.navigate(routes.log, { clientId });
  }

  const say = (message: string) => {
    if (cart.isLockedAfterPlacing && message) showAlert({ title: 'Message', message });
    else showToast(message);
  };

  const [place, isPlacing] = useAction([name, 'place'], async (placing: Placing, isInFront) => {
    const { client, cardIds, order, isAsSeen } = placing;
    setMessages({});
    if (isAsSeen) {
      const present = await refetchAnswer(listed.list);
      if (!present) return;
      if (!isAsSeen(present)) return showAlert({ title: 'Message', message: changedCart });
    }
    const sent = await sendOut(order, cardIds, listed);
    if (sent.end === 'lost') return toastForCommonError();
    if (sent.end === 'refused') {
      // Another phone may have placed them.
      void refetchAnswer(listed.list);
      return sent.message ? say(sent.message) : toastForCommonError();
    }
    if (sent.end !== 'accepted') return;
    void reload(cardIds);

    const { pages, messages: said, message } = sent.answer;
    void familyChanged();
    analyticsLogEvent(cart.events.placed, { arnID: getArnIDforAPI(), clientID: client.clientId });
    for (const page of pages) void openURL(page);
    setMessages(said);
    if (cart.isLockedAfterPlacing) void moveToLog(client.clientId, isInFront);
    if (await waitSignedIn(0.3)) say(message);
  });
  return { place, isPlacing, messages, forgetMessages: () => setMessages({}), secondsLocked };
}
