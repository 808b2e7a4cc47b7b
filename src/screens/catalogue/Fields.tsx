import { useState } from 'react';

import { AmountField } from '@/components/AmountField';
import { Choice, Filter, FilterCard } from '@/components/Choice';
import { DateField } from '@/components/DateField';
import { PinView, useDigitEntry } from '@/components/keypad';
import { CustomButton } from '@/components/buttons';
import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import { getFormattedDateForKYC, today, type Day } from '@/utils/dates';
import { amountOf, rupees } from '@/utils/money';

import { Sample, Shelf } from './Shelf';

const funds = [
  { id: 1, name: 'Liquid Fund' },
  { id: 2, name: 'Liquid Fund' },
  { id: 3, name: 'An equity fund whose long name takes two lines of a small phone' },
];

const textOf = ({ name }: (typeof funds)[number]) => name;

function Boxes({ places, typed, isHidden }: { places: number; typed: string; isHidden?: boolean }) {
  const { refusals, refuse } = useDigitEntry({ places });
  return (
    <>
      <PinView entry={{ places, present: typed, refusals }} isHidden={isHidden} />
      <CustomButton look="link" text={`Refuse ${typed.length} digits`} onPress={refuse} />
    </>
  );
}

export function Fields() {
  const [amount, setAmount] = useState('1,00,000');
  const [fund, setFund] = useState<(typeof funds)[number]>();
  const [isTicked, setIsTicked] = useState(true);
  const [day, setDay] = useState<Day>();
  return (
    <Shelf>
      <Sample name="Amounts">
        <AmountField value={amount} onChangeText={setAmount} />
        <Text look="note">Reads as {rupees(amountOf(amount), 'paise')}</Text>
        <AmountField header="Units" isMoney={false} value="" onChangeText={setAmount} />
      </Sample>
      <Sample name="One of several records: two read alike, none is there yet">
        <Choice title="Fund" options={funds} textOf={textOf} chosen={fund} onChoose={setFund} />
        <Text look="note">Chosen: {fund?.id ?? 'none'}</Text>
        <Choice title="Folio" options={undefined} textOf={textOf} chosen={undefined} onChoose={setFund} />
      </Sample>
      <Sample name="What all below it belongs to">
        <FilterCard>
          <Filter title="Days" options={['3 days', '90 days']} textOf={String} chosen="3 days" onChoose={() => {}} />
          <Filter isWide title="Fund" options={funds} textOf={textOf} chosen={fund ?? funds[2]} onChoose={setFund} />
        </FilterCard>
      </Sample>
      <Sample name="Days: none yet, one that cannot be read, and none to choose">
        <DateField
          header="Start"
          placeHolder="DD/MM/YYYY"
          day={day}
          value={day && getFormattedDateForKYC(day)}
          onDateChange={setDay}
        />
        <DateField header="End" day={undefined} value="soon" maximumDate={today()} onDateChange={setDay} />
        <DateField header="Maturity" day={undefined} refusal="Please choose a start first." onDateChange={() => {}} />
      </Sample>
      <Sample name="To tick">
        <TickBox text="I have read the scheme's documents." isTicked={isTicked} onChange={setIsTicked} />
        <TickBox text="This is fixed." isTicked disabled onChange={setIsTicked} />
      </Sample>
      <Sample name="Digits">
        <Boxes places={4} typed="48" isHidden />
        <Boxes places={6} typed="123" />
      </Sample>
    </Shelf>
  );
}
