import ShoppingCart from 'lucide-react-native/icons/shopping-cart';

import { AppNavigator } from '@/session/navigator';

import './params';

/** The cart in a screen's bar. It opens on its first tab, unless the screen names another. */
export const mfuCartButton = (comeFrom?: number) => ({
  showRight: true,
  rightIcon: ShoppingCart,
  rightLabel: 'Cart',
  rightAction: () => void AppNavigator.navigate('MFUCheckout', { comeFrom }),
});
