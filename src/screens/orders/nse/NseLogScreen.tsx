import { useState } from 'react';

import { AnswerList } from '@/components/Answers';
import { CardChoice } from '@/components/Choice';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useAnswer } from '@/session/answers';
import { useAppReturn } from '@/session/useReturn';
import { logLengths, nseLog, type LogLength } from '@/shared/invest/nseLog';

import { LogCard } from '../log/LogCard';

/** The latest orders through NSE, counted and not by days. */
export function NseLogScreen() {
  const [length, setLength] = useState<LogLength>(logLengths[0]);
  const orders = useAnswer(nseLog(length), { kept: 'session' });
  // The exchange's page, on which the investor pays, lies outside the app.
  useAppReturn(() => void orders.askAgain());
  const choose = (next: LogLength) => {
    if (next === length) void orders.askAgain();
    setLength(next);
  };
  return (
    <Page title="Transaction Log">
      <AnswerList
        asked={orders}
        items={orders.answer}
        none="No transactions available."
        what="Your orders"
        ListHeaderComponent={
          <CardChoice
            title="Number of orders"
            options={logLengths}
            textOf={(count) => `Last ${count} orders`}
            chosen={length}
            onChoose={choose}
          />
        }
        renderItem={({ item: order }) => (
          <LogCard
            when={order.when}
            aside={<Text look="label">Folio No.: {order.folioNo}</Text>}
            type={order.type}
            schemeName={order.schemeName}
            quantity={order.quantity}
            facts={[
              ['Client', order.clientName],
              ['Client ID', order.clientId],
              ['IIN', order.iin],
            ]}
            message={['Status', order.response]}
          />
        )}
      />
    </Page>
  );
}
