import { useState } from 'react';

import { AnswerChoice } from '@/components/AnswerChoice';
import { FormChoice } from '@/components/Choice';
import { DateField } from '@/components/DateField';
import { passes } from '@/components/messages';
import { Text } from '@/components/Text';
import { useParams } from '@/session/navigator';
import { useFresh } from '@/session/useReturn';
import { useToday } from '@/session/useToday';
import { amountHint } from '@/shared/invest/limits';
import { nseMandates } from '@/shared/invest/payment';
import { space } from '@/theme/layout';
import { addDays, nextOn, stillFrom, type Day } from '@/utils/dates';
import { getfrequencyData } from '@/utils/schemeChoices';

import { isNewFolio } from '../buy/draft';
import { FolioField, OrderAmountField } from '../buy/fields';
import type { PlanProps } from '../buy/plan';
import { sipMinimumOf, withBank } from '../exchanges/nseOrder';
import { splitList } from '../exchanges/sip';
import { OrderForm } from '../parts/OrderForm';
import { Advance } from '../parts/PlanDates';

import { endOfPlan, expiryOf, nseSIPLine, type NseSIPPlan, nseSIPChecks } from './purchase';
import { ReInvestField } from './ReInvestField';

const noDay = 'Please select SIP Installment Date first.';
const noExpiry = 'Please select SIP Mandate (UMRN) or not able to find UMRN expiry date.';

/** Instalments through NSE: a mandate pays them, and no plan outlives its mandate. */
export function NseSIPForm({ exchange, draft, change, order, taps }: PlanProps) {
  const purchase = useParams('BuyAddToCartNSE');
  const { scheme, member } = purchase;
  const [frequency, setFrequency] = useState('');
  const [day, setDay] = useState('');
  const [umrn, setUmrn] = useState('');
  const [picked, setPicked] = useState<{ start?: Day; end?: Day }>({});
  const today = useToday();

  const minimums = useFresh(sipMinimumOf(scheme), { again: String(taps) });
  const mandates = useFresh(nseMandates(member.clientCode), { again: String(taps) });
  const minimum = (isNewFolio(draft) ? minimums.answer?.fresh : minimums.answer?.held) ?? '';
  const mandate = mandates.answer?.find((known) => known.umrn === umrn);
  const expiry = expiryOf(mandate);
  // NSE wants a week.
  const start = stillFrom(today, picked.start) ?? nextOn(day, addDays(today, 7));
  const plan: NseSIPPlan = { minimum, frequency, day, mandate, start, end: endOfPlan(picked.end, expiry) };

  const addToCart = () => {
    const line = nseSIPLine(purchase, draft, plan);
    order.add({ line, complete: withBank(line, 'purchase'), event: exchange.events.buy });
  };
  return (
    <OrderForm needs={[minimums, mandates]} checks={nseSIPChecks(draft.amount, plan)} onAdd={addToCart}>
      <FolioField draft={draft} change={change} exchange={exchange} purchase={purchase} />
      <ReInvestField
        reinvestTag={scheme.reinvestTag}
        chosen={draft.reInvest}
        onChoose={(reInvest) => change({ reInvest })}
      />
      <FormChoice
        name="frequency"
        title="SIP Frequency"
        placeholderText="SIP Frequency"
        options={Object.keys(getfrequencyData(scheme.sipFrequency))}
        textOf={String}
        chosen={frequency || undefined}
        onChoose={setFrequency}
      />
      <FormChoice
        name="day"
        title="SIP Installment Date"
        placeholderText="SIP Installment Date"
        options={splitList(scheme.sipDates)}
        textOf={String}
        chosen={day || undefined}
        onChoose={(next) => {
          if (!passes(frequency ? undefined : 'Please select SIP Frequency first.')) return;
          setDay(next);
          setPicked({ ...picked, start: undefined });
        }}
      />
      <OrderAmountField draft={draft} change={change} header="SIP Amount" limits={amountHint(minimum)} />
      <AnswerChoice
        name="mandate"
        title="SIP Mandate (UMRN)"
        placeholderText="Select UMRN"
        asked={mandates}
        what="The mandates"
        textOf={(known) => known.umrn}
        chosen={mandate}
        onChoose={(next) => {
          setUmrn(next.umrn);
          setPicked({ ...picked, end: undefined });
        }}
      />
      <Advance text="SIP Options" startsOpen>
        <DateField
          name="start"
          header="Start Date"
          placeHolder="Start Date"
          day={start}
          minimumDate={today}
          maximumDate={expiry}
          refusal={day ? undefined : noDay}
          onDateChange={(next) => setPicked({ ...picked, start: next })}
        />
        <DateField
          name="end"
          header="End Date"
          placeHolder="End Date"
          day={plan.end}
          minimumDate={start}
          maximumDate={expiry}
          refusal={!day ? noDay : !expiry ? noExpiry : undefined}
          onDateChange={(next) => setPicked({ ...picked, end: next })}
        />
        <Text look="note" style={{ marginBottom: space.m }}>
          Note - The SIP end date cannot be greater than the mandate expiry date.
        </Text>
      </Advance>
    </OrderForm>
  );
}
