import { isSound } from '@/components/messages';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useParams } from '@/session/navigator';

import type { CartLine, TwinClient } from '../exchanges/cart';
import type { Twin } from '../exchanges/exchange';
import { useHeldOrders } from '../exchanges/heldOrders';
import { useCart } from '../parts/cart';
import { ClientCard } from '../parts/ClientCard';
import { OrderList } from '../parts/OrderList';
import { useTerms } from '../parts/useTerms';

import { SectionOfCart } from './SectionOfCart';
import { useOpenCard } from './useOpenCard';
import { usePlacing } from './usePlacing';
import { useRemoving } from './useRemoving';
import { useTicks } from './useTicks';

/** What the investor has put into an exchange's cart, by client. Each section is placed by itself. */
export function CheckoutScreen({ exchange }: { exchange: Twin }) {
  const { name, cart: questions, routes } = exchange;
  const { clientID, isFromInvestNow = false } = useParams(routes.checkout);
  const cart = useCart(exchange, clientID, { asks: !isFromInvestNow });
  const isHeld = useHeldOrders(name);
  const placing = usePlacing(exchange, clientID);
  const { askToRemove, isRemoving } = useRemoving(exchange, clientID);
  const terms = useTerms(questions.terms, questions.events.terms);
  const { secondsLocked } = placing;

  // What the investor has unticked stays so over the reloads that the app starts itself.
  const lines = useTicks();
  const acceptances = useTicks();
  const card = useOpenCard(
    cart.answer?.clients.findLast(({ clientId }) => clientId === clientID),
    isFromInvestNow,
  );

  const remove = (line: CartLine) => {
    if (isSound(secondsLocked ? `You can Delete Item in ${secondsLocked} seconds` : undefined)) askToRemove(line);
  };
  const place = (client: TwinClient, cardIds: string[]) => {
    if (isSound(cardIds.length ? undefined : { title: 'Message', alert: 'No item Selected for order.' })) {
      card.keep(client);
      placing.place({ client, cardIds, order: questions.place(client, cardIds) });
    }
  };
  const pull = () => {
    placing.forgetMessages();
    lines.tickAll();
    card.reset();
    cart.pull();
  };

  return (
    <Page title="Checkout" isBusy={placing.isPlacing || isRemoving || terms.isOpening}>
      <OrderList
        held={name}
        notice={
          secondsLocked > 0 ? (
            <>
              Cart will Refresh <Text tone="danger">{secondsLocked}</Text> Seconds
            </>
          ) : undefined
        }
        asked={{ ...cart, pull }}
        items={cart.answer?.clients}
        keyOf={({ key }) => key}
        none="No items available in cart."
        what="Your cart"
        draw={(client, isLocked) => (
          <ClientCard
            name={client.name}
            clientId={client.clientId}
            code={client.clientCode}
            facts={[
              { label: 'Client ID', value: client.clientId },
              { label: 'Member ID', value: client.memberId },
              { label: 'Orders', value: client.orders },
            ]}
            isOpen={card.isOpen(client)}
            onPress={() => card.toggle(client)}
          >
            {client.sections.map((section) => (
              <SectionOfCart
                key={section.title}
                section={section}
                codeName={`${name} ID`}
                ticks={lines}
                isHeld={isHeld}
                messages={placing.messages}
                isLocked={isLocked || (section.isPurchase && secondsLocked > 0)}
                isAccepted={acceptances.isTicked(client.key + section.title)}
                onAccept={(isAccepted) => acceptances.tick([client.key + section.title], isAccepted)}
                onDelete={remove}
                onTerms={terms.openTerms}
                onPlace={(cardIds) => place(client, cardIds)}
              />
            ))}
          </ClientCard>
        )}
      />
      {terms.sheet}
    </Page>
  );
}
