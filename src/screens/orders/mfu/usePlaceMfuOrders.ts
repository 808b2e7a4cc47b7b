import { showAlert, showToast, toastForCommonError } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { useAction } from '@/session/actions';
import { refetchAnswer } from '@/session/answers';
import { familyChanged } from '@/session/investorRecord';
import { AppNavigator } from '@/session/navigator';
import { phoneAddress } from '@/shared/invest/mfuPlacing';
import type { Id } from '@/utils/fields';

import { changeOrders, holdOrders } from '../exchanges/heldOrders';

import { cartOf, heldName, placing, type CartGroup } from './cart';

interface Placing {
  group: CartGroup;
  orders: readonly Id[];
}

const say = (message: string) => showAlert({ title: 'Message', message });

/**
 * Sends orders out of one tab of the cart, each once: what has gone out, or may have, cannot be placed again until MFU
 * has listed the tab anew.
 */
export function usePlaceMfuOrders(type: string) {
  return useAction(['MFU', 'place', type], async ({ group, orders }: Placing, isInFront) => {
    const list = () => refetchAnswer(cartOf(type));
    if (!orders.length) {
      showToast('Please select items to checkout.');
      return void list();
    }
    const ip = await phoneAddress();
    if (!ip) return;
    const [held, ids] = [heldName(type), orders.map(String)];
    const told = await changeOrders(placing(type, group, orders, ip), held, ids, list);
    if (told.end === 'gone') return;
    if (told.end === 'lost') return toastForCommonError();
    if (told.end === 'accepted') holdOrders(held, ids);
    void list();
    if (told.end !== 'accepted') return say(told.message);

    void familyChanged();
    const { message, lineError, page } = told.answer;
    if (message || lineError) say(message || lineError);
    if (page) void openURL(page);
    if (isInFront()) await AppNavigator.navigate('MFUTransactionLogs');
  });
}
