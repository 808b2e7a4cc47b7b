import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { FilterCard, Filter } from '@/components/Choice';
import { submit } from '@/components/messages';
import { Text } from '@/components/Text';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { getClientIDString } from '@/session/sessionStore';
import { useAppReturn } from '@/session/useReturn';
import { logWindows, type LogWindow, type PlacedOrder } from '@/shared/invest/placedOrders';
import { space } from '@/theme/layout';

import type { TwinExchange } from '../exchanges/exchange';
import type { ExchangePage } from '../exchanges/log';
import { leaveFor } from '../parts/leaveFor';
import { firstOfEach } from '../parts/OrderMemberPicker';

import { LogCard } from './LogCard';

interface Props {
  exchange: TwinExchange;
  isShown: boolean;
  /** Whose orders are shown: of the first member until somebody else is chosen, or an order of theirs goes out. */
  chosen: string | undefined;
  onChoose: (clientId: string) => void;
}

export function PlacedOrders({ exchange, isShown, chosen, onChoose }: Props) {
  const { log } = exchange;
  const [days, setDays] = useState<LogWindow>(logWindows[0]);
  const family = useAnswer(log.isByMember ? exchange.members() : undefined, { kept: 'once' });
  const members = firstOfEach(family.answer);
  const clientId = log.isByMember ? chosen || members[0]?.clientId : getClientIDString();
  const orders = useAnswer(clientId ? log.placed(clientId, days) : undefined, { kept: 'session', asks: isShown });
  // The exchange's page, on which the investor pays, lies outside the app.
  useAppReturn(() => void orders.askAgain(), isShown);
  const asked = clientId ? orders : { ...family, answer: family.answer && [] };

  const choose = (next: { days?: LogWindow; clientId?: string }) => {
    const isSame = (next.days ?? days) === days && (next.clientId ?? clientId) === clientId;
    if (isSame) void orders.askAgain();
    if (next.days) setDays(next.days);
    if (next.clientId) onChoose(next.clientId);
  };
  return (
    <AnswerList
      asked={asked}
      items={asked.answer}
      none="No transactions available."
      what="Your orders"
      ListHeaderComponent={
        <FilterCard>
          <Filter
            title="Select Days"
            options={logWindows}
            textOf={(window) => `Last ${window} days`}
            chosen={days}
            onChoose={(next) => choose({ days: next })}
          />
          {log.isByMember && (
            <Filter
              isWide
              title="Select Family Member"
              placeholderText="Select Family Member"
              options={family.answer && members}
              textOf={({ clientName }) => clientName}
              chosen={members.find((member) => member.clientId === clientId)}
              onChoose={(next) => choose({ clientId: next.clientId })}
            />
          )}
        </FilterCard>
      }
      renderItem={({ item }) => <Order order={item} exchange={exchange} />}
    />
  );
}

/** The exchange's pages on which an order is authorised and paid, each asked for anew. */
function ExchangePages({
  order,
  name,
  page,
}: {
  order: PlacedOrder;
  name: string;
  page: NonNullable<TwinExchange['log']['page']>;
}) {
  const [openPage, isOpening] = useAction([name, 'page', order.clientCode], async (kind: ExchangePage) => {
    const link = await submit(page(order, kind));
    if (link) leaveFor(name, link);
  });
  const button = (text: string, kind: ExchangePage) => (
    <CustomButton
      look="quiet"
      text={text}
      label={`${text} ${order.schemeName}, ${order.quantity}`}
      buttonStyle={styles.page}
      isLoading={isOpening}
      onPress={() => openPage(kind)}
    />
  );
  return (
    <View style={styles.pages}>
      {order.needsAuthorisation && button('2FA Link', 'authorise')}
      {order.needsPayment && button('Payment Link', 'pay')}
    </View>
  );
}

const Order = ({ order, exchange: { name, log } }: { order: PlacedOrder; exchange: TwinExchange }) => (
  <LogCard
    when={order.when}
    aside={<Text look="label">Folio No.: {order.folioNo}</Text>}
    type={order.type}
    schemeName={order.schemeName}
    quantity={order.quantity}
    facts={[
      ['Client', order.clientName],
      ['MOH', order.holding],
      [`${name} Client ID`, order.clientCode],
      ['Member ID', order.memberId],
    ]}
    message={['Message', order.response]}
  >
    {log.page && (order.needsAuthorisation || order.needsPayment) && (
      <ExchangePages order={order} name={name} page={log.page} />
    )}
  </LogCard>
);

const styles = StyleSheet.create({
  pages: { flexDirection: 'row', gap: space.m },
  page: { flex: 1, paddingHorizontal: space.s },
});
