import { useState } from 'react';

import type { CartClient } from '../exchanges/cart';
import type { Checkout } from '../exchanges/exchange';

/** Who was just served. One person may order under several codes, each with a card of its own. */
const servedAmong = (clients: readonly CartClient[], { clientID, clientCode }: Checkout) => {
  const own = clients.filter(({ clientId }) => clientId === clientID);
  return own.find((client) => client.clientCode === clientCode) ?? own.at(-1);
};

/** One client's card is open: the one just served, unless the investor opens or closes one. */
export function useOpenCard(clients: readonly CartClient[] = [], checkout: Checkout) {
  const [opened, setOpened] = useState(checkout.isFromInvestNow ? '' : undefined);
  const key = opened ?? servedAmong(clients, checkout)?.key;
  return {
    isOpen: (client: CartClient) => client.key === key,
    toggle: (client: CartClient) => setOpened(client.key === key ? '' : client.key),
    /** What is placed may leave the cart. Then no other card opens in its place. */
    keep: (client: CartClient) => setOpened(client.key),
    reset: () => setOpened(undefined),
  };
}

export type OpenCard = ReturnType<typeof useOpenCard>;
