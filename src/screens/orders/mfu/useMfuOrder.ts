import { ifOne } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { refetchAnswer, useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import type { MfuClient } from '@/shared/invest/mfuClients';
import { defaultArn } from '@/shared/invest/mfuLimits';
import { evidenceIn, isOf, sendOnce } from '@/shared/sendOnce';
import { useAdding } from '@/shared/useAdding';
import { textOf } from '@/utils/fields';

import './params';
import { cartOf, entriesIn, getScreenNumber } from './cart';
import type { MfuCartLine, Owner } from './lines';

/**
 * Puts orders of one kind into MFU's cart, and opens the checkout on their tab. What lies there already is asked for
 * beforehand: after a lost reply it tells whether the order has arrived.
 */
export function useMfuOrder(type: string) {
  useAnswer({ ...cartOf(type), words: { refused: '', lost: '' } }, { kept: 'once' });
  return useAdding<MfuCartLine>({
    exchange: 'MFU',
    send(line) {
      const funds = [line.scheme_name, line.target_scheme_name].map(textOf);
      return sendOnce(
        { url: API_URLS.mfu.addToCart, json: line, read: ifOne(() => true) },
        {
          subject: ['MFU cart', type, line.can, ...funds].join('\n'),
          what: 'Your order',
          papers: line,
          evidence: evidenceIn(cartOf(type), (groups) => entriesIn(groups).filter(isOf(String(line.can)))),
          isForCart: true,
          funds,
        },
      );
    },
    onAdded: () => void refetchAnswer(cartOf(type)),
    seconds: 2.5,
    next: () => AppNavigator.navigate('MFUCheckout', { comeFrom: getScreenNumber(type) }),
  });
}

/** The client with the distributor's number, under which the order goes out. */
export function useOwner(client: MfuClient) {
  const arn = useAnswer(defaultArn(), { kept: 'once' });
  const owner: Owner = { client, arnNo: arn.answer };
  return { owner, arn };
}
