import { AmountField } from '@/components/AmountField';
import { AnswerChoice } from '@/components/AnswerChoice';
import { FormChoice } from '@/components/Choice';
import { CustomTextInput } from '@/components/CustomTextInput';
import { DateField } from '@/components/DateField';
import type { Asked } from '@/session/answers';
import { amountHint, countHint } from '@/shared/invest/limits';
import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import { getFormattedDate } from '@/utils/dates';

import { frequencyName, hasOwnDays, noPlan, type Plan, type PlanChoice, type PlanKind } from './plan';

/** What the form says when the scheme has nothing to choose. */
const emptyLists = {
  SIP: { frequencies: 'SIP Scheme data not available', days: 'SIP Scheme data not available' },
  SWP: { frequencies: 'SIP Scheme data not available', days: 'SWP Scheme data not available' },
  STP: { frequencies: 'STP Scheme data not available', days: 'STP Scheme data not available' },
};

interface Props {
  kind: PlanKind;
  /** The scheme's limits, one row for each frequency. */
  limits: Asked<MfuThreshold[]>;
  plan: Plan;
  onPlan: (change: (choice: PlanChoice) => PlanChoice) => void;
  amount: string;
  onAmount: (amount: string) => void;
}

/** How often, how much, and from when. */
export function PlanFields({ kind, limits, plan, onPlan, amount, onAmount }: Props) {
  const { row, day, count, earliest, start, end } = plan;
  const rows = limits.answer;
  return (
    <>
      <AnswerChoice
        name="frequency"
        title={`${kind} Frequency`}
        placeholderText="Select frequency"
        emptyMessage={emptyLists[kind].frequencies}
        asked={{ ...limits, answer: rows?.filter(frequencyName) }}
        what="The frequencies"
        textOf={(entry) => frequencyName(entry) ?? ''}
        chosen={row}
        onChoose={(entry) => onPlan(() => ({ ...noPlan, row: rows!.indexOf(entry) }))}
      />
      {row && (
        <>
          <AmountField
            header={`${kind} Amount`}
            placeHolder={`${kind} Amount`}
            value={amount}
            onChangeText={onAmount}
            showBottomText
            bottomText={amountHint(row.minAmount)}
          />
          {hasOwnDays(row) && (
            <FormChoice
              name="day"
              title={`${kind} Dates`}
              placeholderText={`Select ${kind} Date`}
              emptyMessage={emptyLists[kind].days}
              options={row.days}
              textOf={String}
              chosen={day || undefined}
              onChoose={(next) => onPlan((choice) => ({ ...choice, day: next, start: undefined }))}
            />
          )}
          <CustomTextInput
            name="count"
            header="No. of Installments"
            placeHolder="No. of Installments"
            keyboardType="number-pad"
            value={count}
            onChangeText={(text) => onPlan((choice) => ({ ...choice, count: text }))}
            showBottomText
            bottomText={countHint(row.minCount, row.maxCount)}
          />
        </>
      )}
      {start && (
        <DateField
          name="start"
          header="Start Date"
          day={start}
          minimumDate={earliest}
          onDateChange={(next) => onPlan((choice) => ({ ...choice, start: next }))}
        />
      )}
      {end && (
        <CustomTextInput header="End Date" placeHolder="End Date" value={getFormattedDate(end)} editable={false} />
      )}
    </>
  );
}
