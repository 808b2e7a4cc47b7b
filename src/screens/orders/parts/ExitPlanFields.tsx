import type { PropsWithChildren } from 'react';

import { FormChoice } from '@/components/Choice';
import { CustomTextInput } from '@/components/CustomTextInput';
import { frequencyTypes } from '@/config/tables/orders';

import { Advance, PlanDates } from './PlanDates';
import type { PlanForm } from './useExitPlan';

interface Props {
  form: PlanForm;
  kind: 'SWP' | 'STP';
  countHeader: string;
}

/** A plan's fields, with how much leaves each time between them. */
export const ExitPlanFields = ({
  form: { plan, change, end },
  kind,
  countHeader,
  children,
}: PropsWithChildren<Props>) => (
  <>
    <CustomTextInput
      name="count"
      header={countHeader}
      placeHolder={countHeader}
      keyboardType="number-pad"
      value={plan.count}
      onChangeText={(text) => change({ count: text })}
      showRightView={end.isAsking}
      isLoading={end.isAsking}
    />
    {children}
    <Advance>
      <FormChoice
        title={`Select ${kind} Frequency`}
        placeholderText={`Select ${kind} Frequency`}
        options={frequencyTypes}
        textOf={String}
        chosen={plan.frequency}
        onChoose={(frequency) => change({ frequency })}
      />
      <PlanDates
        {...plan}
        onStart={(start) => change({ start })}
        onFirstToday={(firstOrderToday) => change({ firstOrderToday })}
      />
    </Advance>
  </>
);
