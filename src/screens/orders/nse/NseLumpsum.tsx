import type { FieldCheck } from '@/components/faults';
import { useParams } from '@/session/navigator';
import { amountHint } from '@/shared/invest/limits';

import { isNewFolio } from '../buy/draft';
import { FolioField, OrderAmountField } from '../buy/fields';
import type { PlanProps } from '../buy/plan';
import { withBank } from '../exchanges/nseOrder';
import { amountFault, amountLimitFault } from '../parts/checks';
import { OrderForm } from '../parts/OrderForm';

import { nseLumpsumLine } from './purchase';
import { ReInvestField } from './ReInvestField';

/** One purchase through NSE. */
export function NseLumpsum({ exchange, draft, change, order }: PlanProps) {
  const purchase = useParams('BuyAddToCartNSE');
  const { scheme } = purchase;
  const minimum = isNewFolio(draft) ? scheme.minimumPurchaseAmount : scheme.additionalPurchaseAmountMultiple;

  const checks: FieldCheck[] = [
    ['amount', amountFault(draft.amount)],
    ['amount', amountLimitFault(draft.amount, minimum)],
  ];
  const addToCart = () => {
    const line = nseLumpsumLine(purchase, draft);
    order.add({ line, complete: withBank(line, 'purchase'), event: exchange.events.buy });
  };
  return (
    <OrderForm checks={checks} onAdd={addToCart}>
      <FolioField draft={draft} change={change} exchange={exchange} purchase={purchase} />
      <ReInvestField
        reinvestTag={scheme.reinvestTag}
        chosen={draft.reInvest}
        onChoose={(reInvest) => change({ reInvest })}
      />
      <OrderAmountField draft={draft} change={change} header="Lumpsum Amount" limits={amountHint(minimum)} />
    </OrderForm>
  );
}
