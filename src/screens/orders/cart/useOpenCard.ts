import { useState } from 'react';

import type { CartClient } from '../exchanges/cart';

/** One client's card is open: the one just served, unless the investor opens or closes one. */
export function useOpenCard(served: CartClient | undefined, isFromInvestNow: boolean) {
  const [opened, setOpened] = useState(isFromInvestNow ? '' : undefined);
  const key = opened ?? served?.key;
  return {
    isOpen: (client: CartClient) => client.key === key,
    toggle: (client: CartClient) => setOpened(client.key === key ? '' : client.key),
    /** What is placed may leave the cart. Then no other card opens in its place. */
    keep: (client: CartClient) => setOpened(client.key),
    reset: () => setOpened(undefined),
  };
}
