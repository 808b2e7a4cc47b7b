import { useState } from 'react';

import { AmountField } from '@/components/AmountField';
import { amountHint } from '@/shared/invest/limits';
import { amountOf } from '@/utils/money';

import { ModeField } from '../buy/fields';
import { amountFault } from '../parts/checks';
import { countFault } from '../parts/exitPlan';
import { ExitPlanFields } from '../parts/ExitPlanFields';
import { OrderForm } from '../parts/OrderForm';
import { moneyFault } from '../parts/quantity';
import { useExitPlan } from '../parts/useExitPlan';

import { transferLine } from './moveLine';
import type { TransferProps } from './transfer';

/** Transfers on ICEX: the same amount each week, month or quarter. */
export function IcexTransfer({ move, section, event, order, changeMode, asked }: TransferProps) {
  const [amount, setAmount] = useState('');
  const form = useExitPlan({ asks: true });
  const least = move.target.additionalPurchaseAmountMultiple;

  return (
    <OrderForm
      needs={[...asked, form.end]}
      checks={[
        ['amount', amountFault(amount)],
        ['amount', moneyFault(amountOf(amount), move.holding, least)],
        ['count', countFault(form.plan.count)],
      ]}
      onAdd={() => order.add({ line: transferLine(move, section, amount, form.plan), event })}
    >
      <ModeField draft={move} change={changeMode} />
      <ExitPlanFields form={form} kind="STP" countHeader="No. of Transfers">
        <AmountField
          header="STP Amount"
          placeHolder="STP Amount"
          value={amount}
          onChangeText={setAmount}
          showBottomText
          bottomText={amountHint(least)}
        />
      </ExitPlanFields>
    </OrderForm>
  );
}
