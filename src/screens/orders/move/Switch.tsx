import { useState } from 'react';

import { isSound } from '@/components/messages';

import { FolioField, ModeField } from '../buy/fields';
import { AddButton } from '../parts/AddButton';
import { askForLost } from '../parts/askForLost';
import { noQuantity, quantityFault } from '../parts/quantity';
import { QuantityField } from '../parts/QuantityField';

import { switchLine } from './moveLine';
import type { TransferProps } from './transfer';

/** One move, now. */
export function Switch({ exchange, move, event, order, changeMode, asked }: TransferProps) {
  const { holding, member, target, limits } = move;
  const [folioNo, setFolioNo] = useState(holding.folioNo);
  const [quantity, setQuantity] = useState(noQuantity);

  const addToCart = () => {
    if (askForLost(asked)) return;
    if (isSound(quantityFault(quantity, holding, limits)))
      order.add({ line: switchLine(move, folioNo, quantity), event });
  };
  return (
    <>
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
      <AddButton isWaiting={asked.some(({ isAsking }) => isAsking)} onPress={addToCart} />
    </>
  );
}
