import { useState } from 'react';

import { AmountField } from '@/components/AmountField';
import { firstFault, isSound } from '@/components/messages';
import { rupeeSymbol } from '@/config/symbols';
import { amountOf } from '@/utils/money';

import { ModeField } from '../buy/fields';
import { AddButton } from '../parts/AddButton';
import { askForLost } from '../parts/askForLost';
import { amountFault } from '../parts/checks';
import { ExitPlanFields } from '../parts/ExitPlanFields';
import { moneyFault } from '../parts/quantity';
import { useExitPlan } from '../parts/useExitPlan';

import { transferLine } from './moveLine';
import type { TransferProps } from './transfer';

/** Transfers on ICEX: the same amount each week, month or quarter. */
export function IcexTransfer({ move, section, event, order, changeMode, asked }: TransferProps) {
  const [amount, setAmount] = useState('');
  const form = useExitPlan({ asks: true });
  const needed = [...asked, form.end];
  const least = move.target.additionalPurchaseAmountMultiple;

  const addToCart = () => {
    if (askForLost(needed)) return;
    if (!isSound(firstFault(amountFault(amount), moneyFault(amountOf(amount), move.holding, least)))) return;
    order.add({ line: transferLine(move, section, amount, form.plan), event });
  };
  return (
    <>
      <ModeField draft={move} change={changeMode} />
      <ExitPlanFields form={form} kind="STP" countHeader="No. of Transfers">
        <AmountField
          header="STP Amount"
          placeHolder="STP Amount"
          value={amount}
          onChangeText={setAmount}
          showBottomText
          bottomText={`Minimum Amount ${rupeeSymbol}${least}`}
        />
      </ExitPlanFields>
      <AddButton isWaiting={needed.some(({ isAsking }) => isAsking)} onPress={addToCart} />
    </>
  );
}
