import { useState } from 'react';

import { AmountField } from '@/components/AmountField';
import { FormChoice } from '@/components/Choice';
import { CustomTextInput } from '@/components/CustomTextInput';
import { passes } from '@/components/messages';
import { useAnswer } from '@/session/answers';
import { useTomorrow } from '@/session/useToday';
import { amountHint, limitHint } from '@/shared/invest/limits';
import { stillFrom, type Day } from '@/utils/dates';
import { plainCount } from '@/utils/money';
import { capitalize } from '@/utils/text';

import { isDaily } from '../buy/bsePlan';
import { ModeField } from '../buy/fields';
import { lastExit, transferLimits } from '../exchanges/exits';
import { askForMissing } from '../parts/askForMissing';
import { countFault } from '../parts/exitPlan';
import { OrderForm } from '../parts/OrderForm';
import { Advance, PlanDates } from '../parts/PlanDates';

import { firstOn, noTransferLimits, type BsePlan, bseTransferChecks } from './bsePlan';
import { transferLine } from './moveLine';
import type { TransferProps } from './transfer';

interface Choice {
  frequency: string;
  day: string;
  start?: Day;
  /** Picked for a plan that transfers daily. */
  end?: Day;
}

const noChoice: Choice = { frequency: '', day: '' };

/** Transfers on BSE: as often, and on such days, as the fund house does it for the target. */
export function BseTransfer({ move, section, event, order, changeMode, asked }: TransferProps) {
  const { target, holding } = move;
  const [choice, setChoice] = useState(noChoice);
  const [count, setCount] = useState('12');
  const [amount, setAmount] = useState('');
  const [firstOrderToday, setFirstOrderToday] = useState<'Y' | 'N'>('Y');
  const tomorrow = useTomorrow();
  // Another target may be served less often.
  const { frequency, day, end, ...picked } = target.frequencies.includes(choice.frequency) ? choice : noChoice;
  const start = stillFrom(tomorrow, picked.start);
  const isPickedEnd = isDaily(frequency);

  const allowed = useAnswer(frequency ? transferLimits(target, frequency) : undefined);
  const limits = allowed.answer ?? noTransferLimits;
  const isPlanned = start && !isPickedEnd && !countFault(count);
  const last = useAnswer(isPlanned ? lastExit(capitalize(frequency), plainCount(count), start) : undefined);
  const plan: BsePlan = {
    frequency,
    day,
    count: isPickedEnd ? '0' : count,
    start: last.isRefused ? undefined : start,
    end: isPickedEnd ? end : last.answer,
    firstOrderToday,
  };

  const pickStart = (next: Day) => {
    if (!isPickedEnd) passes(countFault(count));
    if (next === start) askForMissing(last);
    setChoice({ ...choice, start: next, end: undefined });
  };
  return (
    <OrderForm
      needs={[...asked, allowed, last]}
      checks={bseTransferChecks(plan, limits, amount, holding)}
      onAdd={() => order.add({ line: transferLine(move, section, amount, plan), event })}
    >
      <FormChoice
        name="frequency"
        title="Select STP AMC Frequency"
        placeholderText="Select STP AMC Frequency"
        options={target.frequencies}
        textOf={String}
        chosen={frequency || undefined}
        onChoose={(next) => {
          if (next === frequency) askForMissing(allowed);
          setChoice({ ...noChoice, frequency: next });
        }}
      />
      {!!frequency && (
        <>
          {limits.days.length > 0 && (
            <FormChoice
              name="day"
              title="STP-AMC Date"
              placeholderText="STP-AMC Date"
              options={limits.days}
              textOf={String}
              chosen={day || undefined}
              onChoose={(next) => setChoice({ ...choice, day: next })}
            />
          )}
          {!isPickedEnd && (
            <CustomTextInput
              name="count"
              header="No. of Transfers"
              placeHolder="No. of Transfers"
              keyboardType="number-pad"
              value={count}
              onChangeText={setCount}
              showBottomText
              bottomText={limitHint('Min Number Of Transfers: ', limits.leastCount)}
              showRightView={last.isAsking}
              isLoading={last.isAsking}
            />
          )}
          <ModeField draft={move} change={changeMode} />
          <AmountField
            header="STP AMC Amount"
            placeHolder="STP AMC Amount"
            value={amount}
            onChangeText={setAmount}
            showBottomText
            bottomText={amountHint(limits.leastAmount)}
          />
          <Advance startsOpen>
            <PlanDates
              {...plan}
              kind="STP-AMC "
              opensOn={firstOn(day, tomorrow)}
              onStart={pickStart}
              onEnd={isPickedEnd ? (next) => setChoice({ ...choice, end: next }) : undefined}
              noStart="Please select STP-AMC Start Date"
              onFirstToday={setFirstOrderToday}
            />
          </Advance>
        </>
      )}
    </OrderForm>
  );
}
