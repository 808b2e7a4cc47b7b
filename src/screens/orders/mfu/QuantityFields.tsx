import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import type { MfuHolding } from '@/shared/invest/mfuSchemes';

import { QuantityRow } from '../parts/QuantityRow';

import { isAll, isMoney, quantityHint, quantityKinds, volumeOf, type MfuQuantity } from './quantity';

interface Props {
  quantity: MfuQuantity;
  onQuantity: (quantity: MfuQuantity) => void;
  holding: MfuHolding;
  row: MfuThreshold | undefined;
}

/** How much of a holding: in rupees, in units, or all of it. */
export const QuantityFields = ({ quantity, onQuantity, holding, row }: Props) => (
  <QuantityRow
    header={quantity.kind.title}
    text={String(volumeOf(quantity, holding))}
    isMoney={isMoney(quantity)}
    editable={!isAll(quantity)}
    hint={quantityHint(quantity, holding, row)}
    kinds={quantityKinds}
    nameOf={({ title }) => title}
    kind={quantity.kind}
    onChange={onQuantity}
  />
);
