import { useState } from 'react';

import { FormChoice } from '@/components/Choice';
import { isSound } from '@/components/messages';
import { sipTypes } from '@/config/tables/orders';
import { useAnswer } from '@/session/answers';
import { dayOf, getDateForPAndLRequest } from '@/utils/dates';
import { countOf, plainCount } from '@/utils/money';

import { icexDatesFor, icexEndFrom, icexMandatesOf, rulesFor } from '../exchanges/icexSIP';
import { AddButton } from '../parts/AddButton';
import { askForLost } from '../parts/askForLost';
import { askForMissing } from '../parts/askForMissing';

import { isForLaterDay, type Draft } from './draft';
import { FolioField, LaterFields, ModeField, OrderAmountField } from './fields';
import { icexSIPFault, icexSIPLine, startAfter, type IcexSIPPlan } from './icexPlan';
import type { PlanProps } from './plan';
import { amountLimits, ScheduleFields } from './sipFields';

const notAvailable = 'SIP Scheme data not available';

/** Instalments on ICEX: one set of rules for the scheme, and mandates by the type of SIP. */
export function IcexSIPForm({ exchange, purchase, draft, change, order }: PlanProps) {
  const { scheme, member } = purchase;
  const [sipType, setSIPType] = useState('');
  const [mandateId, setMandateId] = useState('');
  const [frequency, setFrequency] = useState('');
  const [day, setDay] = useState('');
  const [count, setCount] = useState('1188');
  const [firstOrderToday, setFirstOrderToday] = useState<'Y' | 'N'>('Y');
  const [pickedStart, setPickedStart] = useState('');

  const rules = useAnswer(rulesFor(scheme));
  const mandates = useAnswer(sipType ? icexMandatesOf(member, sipType) : undefined);
  const isScheduled = rules.answer && day && countOf(count)?.gt(0);
  const dates = useAnswer(isScheduled ? icexDatesFor(rules.answer!, day, plainCount(count)) : undefined);
  const start = pickedStart || startAfter(dates.answer?.startDate ?? '', draft);
  // The platform's own dates are those of a monthly plan that is ordered today.
  const isOwnEnd = start === dates.answer?.startDate && /^monthly$/i.test(frequency);
  const first = isOwnEnd ? undefined : dayOf(start);
  const end = useAnswer(
    isScheduled && first ? icexEndFrom(getDateForPAndLRequest(first), frequency, plainCount(count)) : undefined,
  );

  const plan: IcexSIPPlan = {
    limits: rules.answer,
    sipType,
    mandate: mandates.answer?.find((mandate) => mandate.mandateId === mandateId),
    frequency,
    day,
    count,
    startDate: start,
    endDate: (isOwnEnd ? dates.answer?.endDate : end.answer) ?? '',
    firstOrderToday,
  };

  const addToCart = () => {
    askForMissing(rules, mandates);
    // The exchange takes a plan without dates: one that lacks them only on its way here must not go out.
    if (askForLost(pickedStart ? [end] : [dates, end])) return;
    if (!isSound(icexSIPFault(draft.amount, plan))) return;
    order.add({
      line: icexSIPLine(purchase, draft, plan),
      event: exchange.events.buy,
      isForLater: isForLaterDay(draft),
    });
  };
  const changeDay = (part: Partial<Draft>) => {
    change(part);
    setPickedStart('');
  };
  const replan = (set: (text: string) => void) => (text: string) => {
    set(text);
    setPickedStart('');
  };
  return (
    <>
      <ModeField draft={draft} change={change} />
      <FormChoice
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
      <FormChoice
        title="Mandate ID"
        emptyMessage="Mandate ID not found"
        options={mandates.answer}
        textOf={({ line }) => line}
        chosen={plan.mandate}
        onChoose={(mandate) => setMandateId(mandate.mandateId)}
      />
      <FormChoice
        title="SIP Frequency"
        placeholderText="SIP Frequency"
        emptyMessage={notAvailable}
        options={rules.answer?.frequencies}
        textOf={String}
        chosen={frequency || undefined}
        onChoose={setFrequency}
      />
      <FormChoice
        title="SIP Installment Date"
        placeholderText="SIP Installment Date"
        emptyMessage={notAvailable}
        options={rules.answer?.days}
        textOf={String}
        chosen={day || undefined}
        onChoose={(next) =>
          isSound(frequency ? undefined : 'Please select SIP Frequency first.') && replan(setDay)(next)
        }
      />
      <OrderAmountField draft={draft} change={change} header="SIP Amount" limits={amountLimits(plan.limits)} />
      <LaterFields draft={draft} change={changeDay} header="Order Execution Date (For Future Order)" />
      <ScheduleFields
        plan={{ ...plan, start: dayOf(plan.startDate), end: dayOf(plan.endDate) }}
        isAsking={dates.isAsking || end.isAsking}
        earliest={draft.orderDay ?? new Date()}
        onCount={replan(setCount)}
        onStart={(start) => setPickedStart(getDateForPAndLRequest(start))}
        onFirstToday={setFirstOrderToday}
      />
      <AddButton isWaiting={dates.isAsking || end.isAsking} onPress={addToCart} />
    </>
  );
}
