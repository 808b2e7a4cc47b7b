import { showAlertWithCustomActions } from '@/components/messages';
import { useAction } from '@/session/actions';

import type { CartLine } from '../exchanges/cart';
import type { Exchange } from '../exchanges/exchange';
import { takeOff } from '../parts/takeOff';

/** Takes an order out of the cart, once the investor has said yes. */
export function useRemoving({ name, cart }: Exchange, clientID: string) {
  const [remove, isRemoving] = useAction([name, 'remove'], ({ cardId }: CartLine) =>
    takeOff(cart.remove(cardId), cardId, cart.list(clientID)),
  );
  const askToRemove = (line: CartLine) =>
    showAlertWithCustomActions({
      title: 'Delete',
      message: 'Do you want delete this order?',
      actions: [{ text: 'Cancel' }, { text: 'Delete', style: 'destructive', onPress: () => remove(line) }],
    });
  return { askToRemove, isRemoving };
}
