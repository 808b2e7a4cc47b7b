import { amountHint } from '@/shared/invest/limits';
import type { Scheme } from '@/shared/invest/schemes';

import { isAll, isMoney, quantityKinds, volumeOf, type Quantity } from './quantity';
import { QuantityRow } from './QuantityRow';

interface Props {
  /** What the quantity is for: "Switch". */
  what: string;
  quantity: Quantity;
  onChange: (quantity: Quantity) => void;
  holding: Scheme;
  leastAmount: string;
  /** A plan cannot take all units again and again. */
  isPlan?: boolean;
}

/** How much of a holding is sold or moved through an exchange that counts in rupees, units or all of them. */
export function QuantityField({ what, quantity, onChange, holding, leastAmount, isPlan = false }: Props) {
  const hint = isMoney(quantity)
    ? amountHint(leastAmount)
    : `Free Available units: ${holding.freeAvailableUnits || '-'}`;
  return (
    <QuantityRow
      header={`${what} ${isMoney(quantity) ? 'Amount' : 'Unit'}`}
      text={volumeOf(quantity, holding)}
      isMoney={isMoney(quantity)}
      editable={!isAll(quantity)}
      hint={isAll(quantity) ? '' : hint}
      kinds={isPlan ? quantityKinds.slice(0, -1) : quantityKinds}
      nameOf={({ label }) => label}
      kind={quantity.kind}
      onChange={onChange}
    />
  );
}
