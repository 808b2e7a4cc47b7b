import { useRef, useState } from 'react';

import type { Question } from '@/api/questions';
import { showAlert, showToast, toastForCommonError } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { isUnderWay, useAction, waitSignedIn } from '@/session/actions';
import { analyticsLogEvent } from '@/session/analytics';
import { familyChanged } from '@/session/investorRecord';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';

import type { CartClient, Placed } from '../exchanges/cart';
import type { Exchange } from '../exchanges/exchange';
import { listAfter, sendOut, settlingSeconds } from '../exchanges/waiting';

/** When the investor moves on while BSE is busy with what was placed. */
const secondsUntilLog = 3;

interface Placing {
  client: CartClient;
  cardIds: readonly string[];
  order: Question<Placed>;
}

const placingFrom = (exchange: string) => [exchange, 'place'];

/** Whether orders are on their way out of an exchange's cart. */
export const isPlacingFrom = (exchange: string) => isUnderWay(placingFrom(exchange));

/** Sends orders out of the cart, each once. */
export function usePlaceOrders({ name, cart, routes }: Exchange, clientID: string) {
  const [messages, setMessages] = useState<Record<string, string>>({});
  const [secondsLocked, setSecondsLocked] = useState(0);
  const lock = useRef(0);
  const list = cart.list(clientID);

  /** Lists the cart anew, once the exchange can tell what became of its orders. */
  async function reload(cardIds: readonly string[]) {
    const own = ++lock.current;
    for (let left = cart.isLockedAfterPlacing ? settlingSeconds : 0; left > 0; left--) {
      setSecondsLocked(left);
      if (!(await waitSignedIn(1)) || own !== lock.current) return;
    }
    setSecondsLocked(0);
    await listAfter(cardIds, list);
  }

  async function moveToLog(clientId: string, isInFront: () => boolean) {
    if (!isInFront()) return;
    showToast('We are taking you to Transaction Log', 2, 'bottom');
    if ((await waitSignedIn(secondsUntilLog)) && isInFront()) await AppNavigator.navigate(routes.log, { clientId });
  }

  const say = (message: string) => {
    if (cart.isLockedAfterPlacing && message) showAlert({ title: 'Message', message });
    else showToast(message);
  };

  const [place, isPlacing] = useAction(placingFrom(name), async ({ client, cardIds, order }: Placing, isInFront) => {
    setMessages({});
    const sent = await sendOut(order, cardIds, list, isInFront);
    if (sent.end === 'lost') return toastForCommonError();
    if (sent.end === 'refused') return sent.message ? say(sent.message) : toastForCommonError();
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
