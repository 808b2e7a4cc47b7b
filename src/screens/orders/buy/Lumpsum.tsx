import { firstFault, isSound } from '@/components/messages';
import { rupeeSymbol } from '@/config/symbols';

import { AddButton } from '../parts/AddButton';
import { amountFault, minimumFault } from '../parts/checks';

import { isForLaterDay, isNewFolio, lumpsumLine } from './draft';
import { FolioField, LaterFields, ModeField, OrderAmountField } from './fields';
import type { PlanProps } from './plan';

/** One purchase, now or on a later day. */
export function Lumpsum({ exchange, purchase, draft, change, order }: PlanProps) {
  const { scheme } = purchase;
  const minimum = isNewFolio(draft) ? scheme.minimumPurchaseAmount : scheme.additionalPurchaseAmountMultiple;

  const addToCart = () => {
    if (!isSound(firstFault(amountFault(draft.amount), minimumFault(draft.amount, minimum)))) return;
    order.add({ line: lumpsumLine(purchase, draft), event: exchange.events.buy, isForLater: isForLaterDay(draft) });
  };
  return (
    <>
      <ModeField draft={draft} change={change} />
      <FolioField draft={draft} change={change} exchange={exchange} purchase={purchase} />
      <OrderAmountField
        draft={draft}
        change={change}
        header="Lumpsum Amount"
        limits={`Minimum Amount ${rupeeSymbol}${minimum}`}
      />
      <LaterFields draft={draft} change={change} header="Order Date (for Future Order)" />
      <AddButton onPress={addToCart} />
    </>
  );
}
