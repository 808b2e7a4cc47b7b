import { useState } from 'react';

import { FormCard } from '@/components/Card';
import type { FieldCheck } from '@/components/faults';
import { AppNavigator, useParams } from '@/session/navigator';
import { amountHint } from '@/shared/invest/limits';
import { MemberCard } from '@/shared/invest/MemberCard';
import { SchemeCard } from '@/shared/invest/SchemeCard';
import { amountOf } from '@/utils/money';

import type { TwinExchange } from '../exchanges/exchange';
import { amountFault, amountLimitFault } from '../parts/checks';
import { OrderForm } from '../parts/OrderForm';
import { OrderPage } from '../parts/OrderPage';
import { useAddToCart } from '../parts/useAddToCart';

import { firstDraft, isNewFolio, offerLine, type PurchaseDraft } from './draft';
import { FolioField, ModeField, OrderAmountField } from './fields';
import { OfferFigures } from './OfferFigures';

/** Buys units of a new fund, always today. */
export function OfferScreen({ exchange }: { exchange: TwinExchange }) {
  const purchase = useParams(exchange.routes.offer);
  const { scheme, member } = purchase;
  const { newOffers } = exchange;
  const order = useAddToCart(exchange, member);
  const [draft, setDraft] = useState(() => firstDraft(purchase));
  const change = (part: Partial<PurchaseDraft>) => setDraft((present) => ({ ...present, ...part }));
  const minimum = isNewFolio(draft) ? scheme.minimumPurchaseAmount : scheme.additionalPurchaseMinimumAmount;

  // The hint shows the limit as it came, the refusal as the number that it is.
  const least = amountOf(minimum)?.toFixed() ?? '';
  const isLeftOpen = !draft.amount && newOffers.takesNoAmount;
  const checks: FieldCheck[] = [
    ['amount', isLeftOpen ? undefined : amountFault(draft.amount)],
    ['amount', amountLimitFault(draft.amount, least)],
  ];
  const addToCart = () =>
    order.add({ line: offerLine(purchase, draft, scheme[newOffers.orderedAs]), event: exchange.events.buyOffer });
  return (
    <OrderPage title="Buy NFO" exchange={exchange} member={member} order={order}>
      <MemberCard member={member} onPress={() => void AppNavigator.navigate(exchange.routes.offers)} />
      <SchemeCard scheme={scheme} isNewOffer>
        <OfferFigures scheme={scheme} />
      </SchemeCard>
      <FormCard>
        <OrderForm checks={checks} onAdd={addToCart}>
          <ModeField draft={draft} change={change} />
          <FolioField draft={draft} change={change} exchange={exchange} purchase={purchase} />
          <OrderAmountField draft={draft} change={change} header="Lumpsum Amount" limits={amountHint(minimum)} />
        </OrderForm>
      </FormCard>
    </OrderPage>
  );
}
