import { useState } from 'react';

import { amountField } from '@/components/faults';

import { FolioField, ModeField } from '../buy/fields';
import { OrderForm } from '../parts/OrderForm';
import { noQuantity, quantityFault } from '../parts/quantity';
import { QuantityField } from '../parts/QuantityField';

import { switchLine } from './moveLine';
import type { TransferProps } from './transfer';

/** One move, now. */
export function Switch({ exchange, move, event, order, changeMode, asked }: TransferProps) {
  const { holding, member, target, limits } = move;
  const [folioNo, setFolioNo] = useState(holding.folioNo);
  const [quantity, setQuantity] = useState(noQuantity);

  return (
    <OrderForm
      needs={asked}
      checks={[[amountField, quantityFault(quantity, holding, limits)]]}
      onAdd={() => order.add({ line: switchLine(move, folioNo, quantity), event })}
    >
      <ModeField draft={move} change={changeMode} />
      <FolioField
        draft={{ folioNo }}
        change={(part) => setFolioNo(part.folioNo!)}
        exchange={exchange}
        purchase={{ scheme: target, member }}
      />
      <QuantityField
        what="Switch"
        quantity={quantity}
        onChange={setQuantity}
        holding={holding}
        leastAmount={limits.leastAmount}
      />
    </OrderForm>
  );
}
