import { ifTrue } from '@/api/questions';
import { AnswerList } from '@/components/Answers';
import { showToast, submit } from '@/components/messages';
import { Page } from '@/components/Page';
import { TabbedPages } from '@/components/TabbedPages';
import { useAction } from '@/session/actions';
import { useParams } from '@/session/navigator';
import { useFresh } from '@/session/useReturn';
import { messageOf } from '@/utils/fields';

import { confirmCancel } from '../confirmCancel';
import { endpoints, own } from '../questions';
import { useTab } from '../useTab';

import { HoldingCard } from './HoldingCard';
import { myHoldings, orderBook, type Order } from './holdings';
import { OrderCard } from './OrderCard';

declare module '@/session/routes' {
  interface RouteParams {
    /** Which page: the shares or the orders. */
    IPOHoldings: { screen?: number } | undefined;
  }
}

const none = 'No Holdings.';

/** The shares that the investor holds, and the orders for them. */
export function IpoHoldingsScreen() {
  const [index, setIndex] = useTab(useParams('IPOHoldings'));
  const holdings = useFresh(myHoldings());
  const orders = useFresh(orderBook());
  const [cancel, isCancelling] = useAction(['equity', 'cancel order'], async ({ nOrdNo, trdSym }: Order) => {
    const cancellation = own(endpoints.cancelHoldingOrder, () => '', { am: 'YES', on: nOrdNo, ts: trdSym });
    const message = await submit({ ...cancellation, read: ifTrue(messageOf) });
    if (message === undefined) return;
    showToast(message);
    await orders.askAgain();
  });
  const listOfHoldings = () => (
    <AnswerList
      asked={holdings}
      items={holdings.answer}
      keyExtractor={({ id }, place) => `${id} ${place}`}
      renderItem={({ item }) => <HoldingCard holding={item} />}
      none={none}
      what="Your holdings"
    />
  );
  const listOfOrders = () => (
    <AnswerList
      asked={orders}
      items={orders.answer}
      keyExtractor={({ nOrdNo }, place) => `${nOrdNo} ${place}`}
      renderItem={({ item }) => (
        <OrderCard order={item} isCancelling={isCancelling} onCancel={(order) => confirmCancel(() => cancel(order))} />
      )}
      extraData={isCancelling}
      none={none}
      what="Your orders"
    />
  );
  return (
    <Page title="Holdings">
      <TabbedPages
        label="Holdings"
        index={index}
        onIndexChange={setIndex}
        pages={[
          { title: 'Holdings', page: listOfHoldings },
          { title: 'Buy Sell Order', page: listOfOrders },
        ]}
      />
    </Page>
  );
}
