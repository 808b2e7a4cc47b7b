import { useState } from 'react';

import { isSound } from '@/components/messages';
import { Page } from '@/components/Page';
import { useParams } from '@/session/navigator';
import { firstPayment, paymentFault, type Payment } from '@/shared/invest/payment';
import { PaymentFields } from '@/shared/invest/PaymentFields';

import { SectionOfCart } from '../cart/SectionOfCart';
import { useOpenCard } from '../cart/useOpenCard';
import { usePlacing } from '../cart/usePlacing';
import { useRemoving } from '../cart/useRemoving';
import { useTicks } from '../cart/useTicks';
import { useHeldOrders } from '../exchanges/heldOrders';
import { nse } from '../exchanges/nse';
import type { NseClient, NseSection } from '../exchanges/nseCart';
import { useCart } from '../parts/cart';
import { ClientCard } from '../parts/ClientCard';
import { OrderList } from '../parts/OrderList';
import { useTerms } from '../parts/useTerms';

/** What the investor has put into NSE's cart. The exchange takes a client's orders of one kind together. */
export function NseCheckoutScreen() {
  const { clientID, isFromInvestNow = false } = useParams('NSECheckoutCart');
  const cart = useCart(nse, clientID);
  const clients = cart.answer?.clients;
  const isHeld = useHeldOrders(nse.name);
  const placing = usePlacing(nse, clientID);
  const { askToRemove, isRemoving } = useRemoving(nse, clientID);
  const terms = useTerms(nse.cart.terms, nse.cart.events.terms);
  const acceptances = useTicks();
  const card = useOpenCard(
    clients?.find(({ clientId }) => clientId === clientID),
    isFromInvestNow,
  );

  // How a client pays stays with the client, wherever the card stands in the list.
  const [payments, setPayments] = useState<Readonly<Record<string, Payment>>>({});
  const paymentOf = ({ key }: NseClient) => payments[key] ?? firstPayment;
  const pay = (client: NseClient, part: Partial<Payment>) =>
    setPayments((now) => ({ ...now, [client.key]: { ...(now[client.key] ?? firstPayment), ...part } }));

  const place = (client: NseClient, { name }: NseSection, cardIds: string[]) => {
    const payment = paymentOf(client);
    if (name === 'purchase' && !isSound(paymentFault(payment, client.clientCode))) return;
    card.keep(client);
    placing.place({ client, cardIds, order: nse.cart.place(client, name, payment) });
  };

  return (
    <Page title="Checkout" isBusy={placing.isPlacing || isRemoving || terms.isOpening}>
      <OrderList
        held={nse.name}
        asked={cart}
        items={clients}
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
              { label: 'App ID', value: client.appId },
              { label: 'Orders', value: client.orders },
            ]}
            isOpen={card.isOpen(client)}
            onPress={() => {
              card.toggle(client);
              pay(client, { mode: firstPayment.mode });
            }}
          >
            {client.sections.map((section) => (
              <SectionOfCart
                key={section.name}
                section={section}
                codeName="IIN"
                isHeld={isHeld}
                // All that lies in the section goes out, so it has to be what the investor sees.
                isLocked={isLocked || section.lines.some(({ cardId }) => isHeld(cardId))}
                isAccepted={acceptances.isTicked(client.key + section.name)}
                onAccept={(isAccepted) => acceptances.tick([client.key + section.name], isAccepted)}
                onDelete={askToRemove}
                onTerms={terms.openTerms}
                onPlace={(cardIds) => place(client, section, cardIds)}
              >
                {section.name === 'purchase' && (
                  <PaymentFields
                    payment={paymentOf(client)}
                    change={(part) => pay(client, part)}
                    iin={client.clientCode}
                  />
                )}
              </SectionOfCart>
            ))}
          </ClientCard>
        )}
      />
      {terms.sheet}
    </Page>
  );
}
