import { AnswerList } from '@/components/Answers';
import { showToast } from '@/components/messages';
import { Page } from '@/components/Page';
import { TabbedPages } from '@/components/TabbedPages';
import { useParams } from '@/session/navigator';
import { useFresh } from '@/session/useReturn';

import { endpoints } from '../questions';
import { useCancel } from '../useCancel';
import { useTab } from '../useTab';

import { ShareCard } from './ShareCard';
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
export function EquityHoldingsScreen() {
  const [index, setIndex] = useTab(useParams('IPOHoldings'));
  const holdings = useFresh(myHoldings());
  const orders = useFresh(orderBook());
  const [cancel, isCancelling] = useCancel({
    what: 'order',
    url: endpoints.cancelHoldingOrder,
    fieldsOf: ({ nOrdNo, trdSym }: Order) => ({ am: 'YES', on: nOrdNo, ts: trdSym }),
    onDone: showToast,
    reload: orders.askAgain,
  });
  const listOfHoldings = () => (
    <AnswerList
      asked={holdings}
      items={holdings.answer}
      keyExtractor={({ id }, place) => `${id} ${place}`}
      renderItem={({ item }) => <ShareCard holding={item} />}
      none={none}
      what="Your holdings"
    />
  );
  const listOfOrders = () => (
    <AnswerList
      asked={orders}
      items={orders.answer}
      keyExtractor={({ nOrdNo }, place) => `${nOrdNo} ${place}`}
      renderItem={({ item }) => <OrderCard order={item} isCancelling={isCancelling} onCancel={cancel} />}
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
