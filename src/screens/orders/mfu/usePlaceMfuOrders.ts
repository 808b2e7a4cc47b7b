import { showAlert, showToast, toastForCommonError } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { useAction } from '@/session/actions';
import { refetchAnswer } from '@/session/answers';
import { familyChanged } from '@/session/investorRecord';
import { AppNavigator } from '@/session/navigator';
import { phoneAddress } from '@/shared/invest/mfuPlacing';
import type { Id } from '@/utils/fields';

import { listAfter, sendOut } from '../exchanges/waiting';

import { cartOf, placing, type CartGroup } from './cart';

interface Placing {
  group: CartGroup;
  orders: readonly Id[];
}

const say = (message: string) => showAlert({ title: 'Message', message });

/** Sends orders out of one tab of the cart, each once. */
export function usePlaceMfuOrders(type: string) {
  return useAction(['MFU', 'place', type], async ({ group, orders }: Placing, isInFront) => {
    const list = cartOf(type);
    if (!orders.length) {
      showToast('Please select items to checkout.');
      return void refetchAnswer(list);
    }
    const ip = await phoneAddress();
    if (!ip) return;
    const ids = orders.map(String);
    const sent = await sendOut(placing(type, group, orders, ip), ids, list, isInFront);
    if (sent.end === 'lost') return toastForCommonError();
    if (sent.end === 'refused') return say(sent.message);
    if (sent.end !== 'accepted') return;
    void listAfter(ids, list);

    void familyChanged();
    const { message, lineError, page } = sent.answer;
    if (message || lineError) say(message || lineError);
    if (page) void openURL(page);
    if (isInFront()) await AppNavigator.navigate('MFUTransactionLogs');
  });
}
