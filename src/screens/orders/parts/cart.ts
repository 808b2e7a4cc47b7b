import ShoppingCart from 'lucide-react-native/icons/shopping-cart';

import type { ComponentProps } from 'react';

import type { Question } from '@/api/questions';
import type { NavigationBar } from '@/components/NavigationBar';
import { useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import type { Member } from '@/shared/invest/members';

import type { Cart, CartClient } from '../exchanges/cart';
import type { Checkout, Exchange } from '../exchanges/exchange';

/** An exchange's cart, the same on every screen. Who only shows how full it is asks once. */
export const useCart = <Client extends CartClient>(
  { cart }: { cart: { list: (clientID: string) => Question<Cart<Client>> } },
  clientID: string,
  options?: { asks?: boolean; kept?: 'session' | 'once' },
) => useAnswer(cart.list(clientID), { kept: 'session', ...options });

/** How many orders wait in an exchange's cart. */
export const useCartCount = (exchange: Exchange, clientID: string, options?: { asks?: boolean; kept?: 'once' }) =>
  useAnswer(exchange.cart.count(clientID), { kept: 'session', ...options });

/** The cart in a screen's bar, with the number of its orders once that is known. */
export const cartButton = (
  exchange: Exchange,
  cart: Pick<Cart, 'count'> | undefined,
  to: Checkout,
): ComponentProps<typeof NavigationBar> => ({
  showRight: true,
  rightIcon: ShoppingCart,
  rightLabel: 'Cart',
  rightAction: () => void AppNavigator.navigate(exchange.routes.checkout, to),
  showRightNotification: true,
  showNotificationCount: cart !== undefined,
  notificationCount: cart?.count,
});

/** The cart in the bar of a member's order form. */
export function useCartButton(exchange: Exchange, { clientId, clientCode }: Member) {
  const cart = useCartCount(exchange, clientId, { kept: 'once' });
  return cartButton(exchange, cart.answer, { clientID: clientId, clientCode });
}
