import { FaultArea } from '@/components/FieldFault';
import { passes } from '@/components/messages';
import { Page } from '@/components/Page';
import { useParams } from '@/session/navigator';
import { useAppReturn } from '@/session/useReturn';
import { firstPayment } from '@/shared/invest/payment';
import { PaymentFields } from '@/shared/invest/PaymentFields';
import { isAddingTo } from '@/shared/useAdding';

import { ClientsOfCart } from '../cart/ClientsOfCart';
import { useOpenCard } from '../cart/useOpenCard';
import { usePlaceOrders } from '../cart/usePlaceOrders';
import { useRemoving } from '../cart/useRemoving';
import { nse } from '../exchanges/nse';
import type { NseClient, NseSection } from '../exchanges/nseCart';
import { useResting } from '../exchanges/waiting';
import { useCart } from '../parts/cart';
import { useTerms } from '../parts/useTerms';

import { usePayments } from './usePayments';

/** What the investor has put into NSE's cart. The exchange takes a client's orders of one kind together. */
export function NseCheckoutScreen() {
  const checkout = useParams('NSECheckoutCart');
  const cart = useCart(nse, checkout.clientID);
  const card = useOpenCard(cart.answer?.clients, checkout);
  const isResting = useResting(nse.name);
  const placing = usePlaceOrders(nse, checkout.clientID);
  const { askToRemove, isRemoving } = useRemoving(nse, checkout.clientID);
  const terms = useTerms(nse.cart.terms, nse.cart.events.terms);
  const { paymentOf, pay, pass, faultOf } = usePayments();

  // Another phone may have put something into the cart.
  useAppReturn(() => void cart.askAgain());

  const place = (client: NseClient, { name }: NseSection, cardIds: string[]) => {
    if (!passes(isAddingTo(nse.name) ? 'An order is still on its way into your cart.' : undefined)) return;
    if (name === 'purchase' && !pass(client)) return;
    card.keep(client);
    placing.place({ client, cardIds, order: nse.cart.place(client, name, paymentOf(client)) });
  };

  return (
    <Page title="Checkout" isBusy={placing.isPlacing || isRemoving || terms.isOpening}>
      <ClientsOfCart
        exchange={nse}
        asked={cart}
        card={card}
        codeName="IIN"
        nameOf={({ appId }) => ({ label: 'App ID', value: appId })}
        onOpen={(client) => pay(client, { mode: firstPayment.mode })}
        onDelete={askToRemove}
        onTerms={terms.openTerms}
        placing={(client, section, isLocked) => ({
          isLocked: isLocked || section.lines.some(({ cardId }) => isResting(cardId)),
          onPlace: (cardIds) => place(client, section, cardIds),
          children: section.isPurchase && (
            <FaultArea value={faultOf(client)}>
              <PaymentFields payment={paymentOf(client)} change={(part) => pay(client, part)} iin={client.clientCode} />
            </FaultArea>
          ),
        })}
      />
      {terms.sheet}
    </Page>
  );
}
