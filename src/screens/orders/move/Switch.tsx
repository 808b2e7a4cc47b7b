import { useState } from 'react';

import { useAnswer } from '@/session/answers';
import { getFolioName, newFolio } from '@/utils/folios';

import { ModeField } from '../buy/fields';
import { OrderForm } from '../parts/OrderForm';
import { noQuantity, quantityFault } from '../parts/quantity';
import { QuantityField } from '../parts/QuantityField';
import { useMoveFolio } from '../parts/useMoveFolio';

import { switchLine } from './moveLine';
import type { TransferProps } from './transfer';

/** One move, now. */
export function Switch({ exchange, move, event, order, changeMode, asked }: TransferProps) {
  const { holding, member, target, limits } = move;
  const [quantity, setQuantity] = useState(noQuantity);
  const [chosen, choose] = useState(holding.folioNo);
  const folios = useAnswer(exchange.foliosWith(target.amcCode, member));
  const { folio, field } = useMoveFolio({
    holding,
    holdings: exchange.holdings(member),
    isSame: (one, other) => one.productCode === other.productCode,
    folios: { ...folios, answer: [newFolio, ...(folios.answer ?? [])] },
    nameOf: getFolioName,
    chosen,
    choose,
  });

  return (
    <OrderForm
      needs={asked}
      checks={[['amount', quantityFault(quantity, holding, limits)]]}
      onAdd={() => order.add({ line: switchLine(move, folio, quantity), event })}
    >
      <ModeField draft={move} change={changeMode} />
      {field}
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
