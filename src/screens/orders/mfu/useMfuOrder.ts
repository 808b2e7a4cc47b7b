import { queryClient } from '@/api/queries';
import { ifOne } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { keyOf, learnAnew, useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import type { MfuClient } from '@/shared/invest/mfuClients';
import { defaultArn } from '@/shared/invest/mfuLimits';
import { sendOnce } from '@/shared/sendOnce';

import { useAdding } from '../parts/useAdding';

import './params';
import { cartOf, getScreenNumber, hasArrived, type CartGroup } from './cart';
import type { CartLine, Owner } from './lines';

const knownOrders = (type: string) =>
  queryClient
    .getQueryData<CartGroup[]>(keyOf(cartOf(type)))
    ?.flatMap(({ orders }) => orders)
    .map(({ id }) => id);

/** Puts orders into MFU's cart, and opens the checkout on their tab. */
export function useMfuOrder() {
  return useAdding<CartLine>({
    exchange: 'MFU',
    send(line) {
      const { investment_type: type } = line;
      return sendOnce(
        { url: API_URLS.mfu.addToCart, json: line, read: ifOne(() => true) },
        {
          what: 'Your order',
          // The distributor's number may have become known since the first try.
          act: JSON.stringify({ ...line, arn_no: '' }),
          known: knownOrders(type),
          look: async (known) => {
            const present = await learnAnew(cartOf(type));
            return present && hasArrived(present, line, known);
          },
        },
      );
    },
    onAdded: ({ investment_type: type }) => void learnAnew(cartOf(type)),
    seconds: 2.5,
    next: ({ investment_type: type }) => AppNavigator.navigate('MFUCheckout', { comeFrom: getScreenNumber(type) }),
  });
}

/** The client with the distributor's number, under which the order goes out. */
export function useOwner(client: MfuClient) {
  const arn = useAnswer(defaultArn(), { kept: 'once' });
  const owner: Owner = { client, arnNo: arn.answer };
  return { owner, arn };
}
