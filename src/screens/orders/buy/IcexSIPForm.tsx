import { useState } from 'react';

import { AnswerChoice } from '@/components/AnswerChoice';
import { FormChoice } from '@/components/Choice';
import { passes } from '@/components/messages';
import { sipTypes } from '@/config/tables/orders';
import { useAnswer } from '@/session/answers';
import { useFresh } from '@/session/useReturn';
import { useToday } from '@/session/useToday';
import { amountHint, limitHint } from '@/shared/invest/limits';
import { dayOf, stillFrom, type Day } from '@/utils/dates';
import { countOf, plainCount } from '@/utils/money';

import { icexDatesFor, icexEndFrom, icexMandatesOf, rulesFor } from '../exchanges/icexSIP';
import { askForMissing } from '../parts/askForMissing';
import { OrderForm } from '../parts/OrderForm';

import type { PurchaseDraft } from './draft';
import { FolioField, LaterFields, ModeField, OrderAmountField } from './fields';
import { icexSIPLine, startAfter, type IcexSIPPlan, icexSIPChecks } from './icexPlan';
import type { PlanProps } from './plan';
import { ScheduleFields } from './sipFields';

const notAvailable = 'SIP Scheme data not available';

/** Instalments on ICEX: one set of rules for the scheme, and mandates by the type of SIP. */
export function IcexSIPForm({ exchange, purchase, draft, change, order, taps }: PlanProps) {
  const { scheme, member } = purchase;
  const [sipType, setSIPType] = useState('');
  const [mandateId, setMandateId] = useState('');
  const [frequency, setFrequency] = useState('');
  const [day, setDay] = useState('');
  const [count, setCount] = useState('1188');
  const [firstOrderToday, setFirstOrderToday] = useState<'Y' | 'N'>('Y');
  const [chosenStart, setChosenStart] = useState<Day>();
  const today = useToday();
  const earliest = draft.orderDay ?? today;
  const pickedStart = stillFrom(earliest, chosenStart);

  const rules = useFresh(rulesFor(scheme), { again: String(taps) });
  const mandates = useAnswer(sipType ? icexMandatesOf(member, sipType) : undefined);
  const isScheduled = rules.answer && day && countOf(count)?.gt(0);
  // The platform reckons them from today.
  const dates = useFresh(isScheduled ? icexDatesFor(rules.answer!, day, plainCount(count)) : undefined, {
    again: today,
  });
  const endFrom = (start: Day | undefined) =>
    isScheduled && start ? icexEndFrom(start, frequency, plainCount(count)) : undefined;
  const endOfPicked = useAnswer(endFrom(pickedStart));
  // A start that the platform does not take gives way to the one that belongs to the day.
  const picked = endOfPicked.isRefused ? undefined : pickedStart;

  const proposed = startAfter(dates.answer?.startDate ?? '', draft);
  // The platform's own dates are those of a monthly plan that is ordered today.
  const isOwnEnd = proposed === dates.answer?.startDate && /^monthly$/i.test(frequency);
  const endOfProposed = useAnswer(picked || isOwnEnd ? undefined : endFrom(dayOf(proposed)));
  const endDate = isOwnEnd ? dates.answer?.endDate : endOfProposed.answer;

  const plan: IcexSIPPlan = {
    limits: rules.answer,
    sipType,
    mandate: mandates.answer?.find((mandate) => mandate.mandateId === mandateId),
    frequency,
    day,
    count,
    startDate: picked ?? proposed,
    endDate: (picked ? endOfPicked.answer : endDate) ?? '',
    firstOrderToday,
  };

  const addToCart = () =>
    order.add({
      line: icexSIPLine(purchase, draft, plan),
      event: exchange.events.buy,
      orderDay: draft.orderDay,
    });
  const changeDay = (part: Partial<PurchaseDraft>) => {
    change(part);
    setChosenStart(undefined);
  };
  const replan = (set: (text: string) => void) => (text: string) => {
    set(text);
    setChosenStart(undefined);
  };
  return (
    <OrderForm
      // The exchange takes a plan without dates, but not one that has lost them on its way here.
      needs={[rules, mandates, ...(picked ? [endOfPicked] : [dates, endOfProposed])]}
      checks={icexSIPChecks(draft.amount, plan)}
      onAdd={addToCart}
    >
      <ModeField draft={draft} change={change} />
      <FormChoice
        name="sipType"
        title="SIP Type"
        options={sipTypes}
        textOf={String}
        chosen={sipType || undefined}
        onChoose={(next) => {
          askForMissing(mandates);
          setSIPType(next);
        }}
      />
      <FolioField draft={draft} change={change} exchange={exchange} purchase={purchase} />
      <AnswerChoice
        name="mandate"
        title="Mandate ID"
        emptyMessage="Mandate ID not found"
        asked={mandates}
        what="The mandates"
        textOf={({ line }) => line}
        chosen={plan.mandate}
        onChoose={(mandate) => setMandateId(mandate.mandateId)}
      />
      <AnswerChoice
        name="frequency"
        title="SIP Frequency"
        placeholderText="SIP Frequency"
        emptyMessage={notAvailable}
        asked={{ ...rules, answer: rules.answer?.frequencies }}
        what="The frequencies"
        textOf={String}
        chosen={frequency || undefined}
        onChoose={setFrequency}
      />
      <FormChoice
        name="day"
        title="SIP Installment Date"
        placeholderText="SIP Installment Date"
        emptyMessage={rules.answer && notAvailable}
        options={rules.answer?.days}
        textOf={String}
        chosen={day || undefined}
        onChoose={(next) =>
          passes(frequency ? undefined : 'Please select SIP Frequency first.') && replan(setDay)(next)
        }
      />
      <OrderAmountField
        draft={draft}
        change={change}
        header="SIP Amount"
        limits={amountHint(rules.answer?.leastAmount)}
      />
      <LaterFields draft={draft} change={changeDay} header="Order Execution Date (For Future Order)" />
      <ScheduleFields
        plan={{ ...plan, start: dayOf(plan.startDate), end: dayOf(plan.endDate) }}
        counts={limitHint('Minimum No. of installments: ', rules.answer?.leastCount)}
        isAsking={dates.isAsking || endOfPicked.isAsking || endOfProposed.isAsking}
        earliest={earliest}
        onCount={replan(setCount)}
        onStart={(next) => {
          if (next === pickedStart) askForMissing(endOfPicked);
          setChosenStart(next);
        }}
        onFirstToday={setFirstOrderToday}
      />
    </OrderForm>
  );
}
