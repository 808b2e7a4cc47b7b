/*
 * Shows the payment mode and, below it, the inputs which that mode's code calls for: TR, M and Q
 * each have their own, and another code has none. The payment itself belongs to the owner: values
 * come in through payment, and every edit goes out through change. The one state kept here is a
 * counter that renews the mandate list.
 */
import { useState } from 'react';

import { AnswerChoice } from '@/components/AnswerChoice';
import { FormChoice } from '@/components/Choice';
import { CustomTextInput } from '@/components/CustomTextInput';
import { DateField } from '@/components/DateField';
import { lumpsumPaymentOptions } from '@/config/tables/orders';
import { useAnswer } from '@/session/answers';
import { today } from '@/utils/dates';

import { nseMandates, umrnFor, type Payment } from './payment';

interface Props {
  payment: Payment;
  /**
   * Gets only the fields that changed, so the owner has to merge them into the payment and not
   * replace it.
   */
  change: (part: Partial<Payment>) => void;
  /** The investor number that pays. */
  iin: string;
}

/**
 * The list shows bare UMRN texts, but the choice is stored together with its iin, and umrnFor is
 * given the current iin when it is read back. The optional map leaves a missing answer missing, so
 * it isn't mistaken for an empty list.
 */
function MandateField({ payment, change, iin }: Props) {
  const mandates = useAnswer(nseMandates(iin));
  return (
    <AnswerChoice
      name="mandate"
      title="UMRN Number"
      asked={{ ...mandates, answer: mandates.answer?.map(({ umrn }) => umrn) }}
      what="The mandates"
      textOf={(umrn) => umrn}
      chosen={umrnFor(iin, payment) || undefined}
      onChoose={(umrn) => change({ mandate: { iin, umrn } })}
    />
  );
}

/** How NSE is to be paid, and what the chosen way needs. */
export function PaymentFields({ payment, change, iin }: Props) {
  // A plain function and not a component: a component defined in here would be a new type on each
  // render, and its input would be mounted afresh and lose focus at every letter.
  const field = (
    header: string,
    name: 'rtgsCode' | 'instrumentNumber' | 'instrumentBranch' | 'bankMICR',
    keyboardType?: 'number-pad',
  ) => (
    <CustomTextInput
      name={name}
      header={header}
      placeHolder={header}
      keyboardType={keyboardType}
      value={payment[name]}
      onChangeText={(text) => change({ [name]: text })}
    />
  );
  const { mode, instrumentDate } = payment;
  // Whoever chooses the mandate once more wants its list anew.
  const [choices, setChoices] = useState(0);
  return (
    <>
      <FormChoice
        title="Payment Mode"
        placeholderText="Payment Mode"
        options={lumpsumPaymentOptions}
        textOf={({ name }) => name}
        chosen={mode}
        onChoose={(chosen) => {
          // Sends the mode alone, so what was entered for another mode is not cleared here.
          change({ mode: chosen });
          // Serves as MandateField's key. Choosing M twice moves it from 1 to 2, and React then
          // mounts a new field although the mode is the same.
          setChoices(choices + 1);
        }}
      />
      {mode.code === 'TR' && field('RTGS/NEFT Code', 'rtgsCode')}
      {mode.code === 'M' && <MandateField key={choices} payment={payment} change={change} iin={iin} />}
      {mode.code === 'Q' && (
        <>
          {field('Instrument Number', 'instrumentNumber', 'number-pad')}
          <DateField
            name="instrumentDate"
            header="Instrument Date"
            placeHolder="Instrument Date"
            day={instrumentDate}
            minimumDate={today()}
            onDateChange={(day) => change({ instrumentDate: day })}
          />
          {field('Instrument Branch', 'instrumentBranch')}
          {field('Bank MICR', 'bankMICR', 'number-pad')}
        </>
      )}
    </>
  );
}
