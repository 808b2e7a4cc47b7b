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

import type { CartClient, Placed } from '../exchanges/cart';
import type { Exchange } from '../exchanges/exchange';
import { changeOrders, holdOrders, secondsHeld, settleLost, settlingSeconds } from '../exchanges/heldOrders';

/** When the investor moves on while BSE is busy with what was placed. */
const secondsUntilLog = 3;

interface Placing {
  client: CartClient;
  cardIds: readonly string[];
  order: Question<Placed>;
}

/**
 * Sends orders out of the cart, each once: what has gone out, or may have, cannot be placed again until the platform
 * has listed the cart anew.
 */
export function usePlaceOrders({ name, cart, routes }: Exchange, clientID: string) {
  const [messages, setMessages] = useState<Record<string, string>>({});
  const [secondsLocked, setSecondsLocked] = useState(0);
  const lock = useRef(0);

  const list = () => refetchAnswer(cart.list(clientID));

  /** Lists the cart anew, once the exchange can tell what became of its orders. */
  async function reload() {
    const own = ++lock.current;
    for (let left = cart.isLockedAfterPlacing ? settlingSeconds : 0; left > 0; left--) {
      setSecondsLocked(left);
      if (!(await waitSignedIn(1)) || own !== lock.current) return;
    }
    setSecondsLocked(0);
    await list();
  }

  async function moveToLog(clientId: string, isInFront: () => boolean) {
    showToast('We are taking you to Transaction Log', 2, 'bottom');
    if ((await waitSignedIn(secondsUntilLog)) && isInFront()) await AppNavigator.navigate(routes.log, { clientId });
  }

  const say = (message: string) => {
    if (cart.isLockedAfterPlacing && message) showAlert({ title: 'Message', message });
    else showToast(message);
  };

  const [place, isPlacing] = useAction([name, 'place'], async ({ client, cardIds, order }: Placing, isInFront) => {
    setMessages({});
    const told = await changeOrders(order, name, cardIds, list);
    if (told.end === 'gone') return;
    if (told.end === 'refused') {
      // Another phone may have placed them.
      void list();
      return told.message ? say(told.message) : toastForCommonError();
    }
    if (told.end === 'lost') return toastForCommonError();
    if (!told.answer.isClear) {
      void settleLost(name, cardIds, list);
      return toastForCommonError();
    }
    holdOrders(name, cardIds, cart.isLockedAfterPlacing ? secondsHeld : 0);
    void reload();

    const { pages, messages: said, message } = told.answer;
    void familyChanged();
    analyticsLogEvent(cart.events.placed, { arnID: getArnIDforAPI(), clientID: client.clientId });
    for (const page of pages) void openURL(page);
    setMessages(said);
    if (cart.isLockedAfterPlacing) void moveToLog(client.clientId, isInFront);
    if (await waitSignedIn(0.3)) say(message);
  });
  return { place, isPlacing, messages, forgetMessages: () => setMessages({}), secondsLocked };
}
