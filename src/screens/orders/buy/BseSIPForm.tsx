import { useState } from 'react';

import { AnswerChoice } from '@/components/AnswerChoice';
import { FormChoice } from '@/components/Choice';
import { sipTypes } from '@/config/tables/orders';
import { useAnswer } from '@/session/answers';
import { useFresh } from '@/session/useReturn';
import { useToday } from '@/session/useToday';
import { amountHint, countHint } from '@/shared/invest/limits';
import { addDays, dayOf, stillFrom, type Day } from '@/utils/dates';
import { countOf, plainCount } from '@/utils/money';

import { datesFor, endFrom, frequenciesOf, limitsFor, mandatesOf } from '../exchanges/bseSIP';
import { askForMissing } from '../parts/askForMissing';
import { OrderForm } from '../parts/OrderForm';

import { bseSIPLine, countUntil, isDaily, type BseSIPPlan, bseSIPChecks } from './bsePlan';
import { isForLaterDay, type PurchaseDraft } from './draft';
import { FolioField, LaterFields, ModeField, OrderAmountField } from './fields';
import type { PlanProps } from './plan';
import { MandateNote, ScheduleFields } from './sipFields';

/** Instalments on BSE: the platform knows when a plan can begin and when it ends. */
export function BseSIPForm({ exchange, purchase, draft, change, order, taps }: PlanProps) {
  const { scheme, member } = purchase;
  const [frequency, setFrequency] = useState('');
  const [chosenDay, setChosenDay] = useState('');
  const [count, setCount] = useState('480');
  const [mandateId, setMandateId] = useState('');
  const [firstOrderToday, setFirstOrderToday] = useState<'Y' | 'N'>('Y');
  const [chosen, setPicked] = useState<{ start?: Day; end?: Day }>({});
  const today = useToday();
  const earliest = (isForLaterDay(draft) && draft.orderDay) || addDays(today, 1);
  const picked = { ...chosen, start: stillFrom(earliest, chosen.start) };

  const frequencies = useFresh(frequenciesOf(scheme), { again: String(taps) });
  // A new one may have been made meanwhile.
  const mandates = useFresh(mandatesOf(member), { again: String(taps) });
  const limits = useAnswer(frequency ? limitsFor(scheme, frequency) : undefined);
  // A scheme without days of its own takes instalments on any.
  const day = limits.answer?.days.length === 0 ? '1' : chosenDay;
  const schedule = { frequency, day, count: plainCount(count), firstOrderToday, orderDay: draft.orderDay ?? today };
  const isScheduled = limits.answer && day && countOf(count)?.gt(0);
  const dates = useAnswer(isScheduled ? datesFor({ ...schedule, limits: limits.answer! }) : undefined);
  const endOfPicked = useAnswer(
    isScheduled && picked.start ? endFrom(picked.start, frequency, plainCount(count)) : undefined,
  );

  // A start that the platform does not take gives way to the one that belongs to the day.
  const start = endOfPicked.isRefused ? undefined : picked.start;
  const endText = start ? endOfPicked.answer : dates.answer?.endDate;
  const first = start ?? dayOf(dates.answer?.startDate);
  const plan: BseSIPPlan = {
    limits: limits.answer,
    frequency,
    day,
    // Who says when a daily plan ends has said how long it is.
    count: first && picked.end ? countUntil(picked.end, first) : count,
    mandate: mandates.answer?.find((mandate) => mandate.mandateId === mandateId),
    start: first,
    end: picked.end ?? dayOf(endText),
    firstOrderToday,
  };

  const addToCart = () =>
    order.add({
      line: bseSIPLine(purchase, draft, plan),
      event: exchange.events.buy,
      orderDay: draft.orderDay,
    });
  /** Both dates follow the day of the order. */
  const changeDay = (part: Partial<PurchaseDraft>) => {
    change(part);
    setPicked({});
  };
  const replan = (set: (text: string) => void) => (text: string) => {
    set(text);
    setPicked({});
  };
  return (
    <OrderForm
      needs={[frequencies, mandates, limits, start ? endOfPicked : dates]}
      checks={bseSIPChecks(draft.amount, plan)}
      onAdd={addToCart}
    >
      <AnswerChoice
        name="frequency"
        title="SIP Frequency"
        placeholderText="SIP Frequency"
        emptyMessage="SIP Scheme data not available"
        asked={frequencies}
        what="The frequencies"
        textOf={String}
        chosen={frequency || undefined}
        onChoose={(next) => {
          if (next === frequency) askForMissing(limits);
          else setChosenDay('');
          replan(setFrequency)(next);
        }}
      />
      {!!frequency && (
        <>
          {!!plan.limits?.days.length && (
            <FormChoice
              name="day"
              title="SIP Installment Date"
              placeholderText="SIP Installment Date"
              options={plan.limits.days}
              textOf={String}
              chosen={day || undefined}
              onChoose={replan(setChosenDay)}
            />
          )}
          <ModeField draft={draft} change={change} />
          <FormChoice
            title="SIP Type (Default XSIP)"
            options={sipTypes}
            textOf={String}
            chosen={sipTypes[0]}
            onChoose={() => {}}
            isEnable={false}
          />
          <FolioField draft={draft} change={change} exchange={exchange} purchase={purchase} />
          <AnswerChoice
            name="mandate"
            title="Mandate ID"
            placeholderText="Select Mandate ID"
            emptyMessage="Mandate ID not found"
            asked={mandates}
            what="The mandates"
            textOf={({ line }) => line}
            chosen={plan.mandate}
            onChoose={(mandate) => setMandateId(mandate.mandateId)}
          />
          <MandateNote member={member} />
          <OrderAmountField
            draft={draft}
            change={change}
            header="SIP Amount"
            limits={amountHint(limits.answer?.leastAmount, limits.answer?.mostAmount)}
          />
          <LaterFields draft={draft} change={changeDay} header="Order Execution Date (For Future Order)" />
          <ScheduleFields
            plan={plan}
            counts={limits.answer && countHint(limits.answer.leastCount, limits.answer.mostCount)}
            isAsking={dates.isAsking || endOfPicked.isAsking}
            earliest={earliest}
            onCount={replan(setCount)}
            onStart={(next) => {
              if (next === picked.start) askForMissing(endOfPicked);
              setPicked({ ...picked, start: next });
            }}
            onEnd={isDaily(frequency) ? (end) => setPicked({ ...picked, end }) : undefined}
            onFirstToday={setFirstOrderToday}
          />
        </>
      )}
    </OrderForm>
  );
}
