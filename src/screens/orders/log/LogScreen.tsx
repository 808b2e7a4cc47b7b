import { useState } from 'react';

import { Page } from '@/components/Page';
import { TabbedPages } from '@/components/TabbedPages';
import { useParams } from '@/session/navigator';

import type { TwinExchange } from '../exchanges/exchange';

import { FutureOrders } from './FutureOrders';
import { PlacedOrders } from './PlacedOrders';

/** What was ordered through an exchange, and what waits for its day. */
export function LogScreen({ exchange }: { exchange: TwinExchange }) {
  const { selectFutureTab, clientId } = useParams(exchange.routes.log);
  const [page, setPage] = useState(selectFutureTab ? 1 : 0);
  const [member, setMember] = useState(clientId);
  return (
    <Page title="Transaction Log">
      <TabbedPages
        label="Orders"
        index={page}
        onIndexChange={setPage}
        pages={[
          {
            title: 'Current',
            page: (isShown) => (
              <PlacedOrders exchange={exchange} isShown={isShown} chosen={member} onChoose={setMember} />
            ),
          },
          {
            title: 'Future',
            page: (isShown) => <FutureOrders exchange={exchange} isShown={isShown} onExecuted={setMember} />,
          },
        ]}
      />
    </Page>
  );
}
