import type { FieldCheck } from '@/components/faults';
import { amountHint } from '@/shared/invest/limits';

import { amountFault, amountLimitFault } from '../parts/checks';
import { OrderForm } from '../parts/OrderForm';

import { isNewFolio, lumpsumLine } from './draft';
import { FolioField, LaterFields, ModeField, OrderAmountField } from './fields';
import type { PlanProps } from './plan';

/** One purchase, now or on a later day. */
export function Lumpsum({ exchange, purchase, draft, change, order }: PlanProps) {
  const { scheme } = purchase;
  const minimum = isNewFolio(draft) ? scheme.minimumPurchaseAmount : scheme.additionalPurchaseAmountMultiple;

  const checks: FieldCheck[] = [
    ['amount', amountFault(draft.amount)],
    ['amount', amountLimitFault(draft.amount, minimum)],
  ];
  const addToCart = () =>
    order.add({ line: lumpsumLine(purchase, draft), event: exchange.events.buy, orderDay: draft.orderDay });
  return (
    <OrderForm checks={checks} onAdd={addToCart}>
      <ModeField draft={draft} change={change} />
      <FolioField draft={draft} change={change} exchange={exchange} purchase={purchase} />
      <OrderAmountField draft={draft} change={change} header="Lumpsum Amount" limits={amountHint(minimum)} />
      <LaterFields draft={draft} change={change} header={exchange.laterDay ?? 'Order Date'} />
    </OrderForm>
  );
}
