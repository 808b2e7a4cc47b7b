import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AmountField } from '@/components/AmountField';
import { AnswerChoice } from '@/components/AnswerChoice';
import { CustomButton } from '@/components/buttons';
import { FormCard } from '@/components/Card';
import { DateField } from '@/components/DateField';
import { FormScroll } from '@/components/FormScroll';
import { showAlert, showToast, tellFailedAct } from '@/components/messages';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { Slider } from '@/platform/Slider';
import { useAction, waitSignedIn } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { useToday } from '@/session/useToday';
import { MemberCard } from '@/shared/invest/MemberCard';
import { arrivedAsBefore, evidenceIn, sendOnce } from '@/shared/sendOnce';
import { colors } from '@/theme/colors';
import { formRoom, pageMargin, space } from '@/theme/layout';
import { addDays, addMonths, stillFrom } from '@/utils/dates';
import { amountOf, rupees, rupeesOf } from '@/utils/money';

import { OrderForm } from '../parts/OrderForm';

import {
  bankAccounts,
  entriesOf,
  firstDraft,
  limits,
  mandateRequest,
  mandatesOf,
  type MandateDraft,
  mandateChecks,
} from './mandates';

const quickAmounts = ['500', '1000', '2000', '5000'];
/** Rupees from one place of the slider to the next. */
const step = 500;
const longestYears = 40;

/** Asks a bank to pay a member's instalments from now on. */
export function CreateMandateScreen() {
  const { member } = useParams('CreateMandate');
  const banks = useAnswer(bankAccounts());
  const today = useToday();
  const [chosen, setChosen] = useState<Partial<MandateDraft>>({});
  const draft = { ...firstDraft(today), ...chosen, start: stillFrom(today, chosen.start) ?? today };
  const change = (part: Partial<MandateDraft>) => setChosen((present) => ({ ...present, ...part }));
  const [isDone, setIsDone] = useState(false);
  const latest = addMonths(today, 12 * longestYears);

  const [create, isCreating] = useAction(['mandate'], async (wanted: MandateDraft, isInFront) => {
    const sent = await sendOnce(mandateRequest(member, wanted), {
      subject: `mandate ${member.clientCode}`,
      what: 'Your mandate',
      papers: wanted,
      evidence: evidenceIn(mandatesOf(member), entriesOf),
    });
    if (sent.end === 'refused' || sent.end === 'lost') return tellFailedAct(sent);
    if (sent.end === 'gone' || sent.end === 'called off') return;
    setIsDone(true);
    if (sent.end === 'arrived' && sent.isOther) showAlert({ title: 'Your mandate', message: arrivedAsBefore });
    else showToast(sent.end === 'accepted' ? sent.answer : 'Your mandate had been generated already.');
    if ((await waitSignedIn(1.5)) && isInFront()) AppNavigator.goBack();
  });

  const setPlace = (place: number) => change({ amount: String(Math.round(place) * step) });
  const place = Number(amountOf(draft.amount) ?? 0) / step;
  return (
    <Page title="Create Mandate" isBusy={isCreating && !isDone}>
      <FormScroll contentContainerStyle={styles.form}>
        <MemberCard member={member} onPress={() => AppNavigator.goBack()} />
        <FormCard>
          <OrderForm text="Generate Mandate" needs={[banks]} checks={mandateChecks(draft)} onAdd={() => create(draft)}>
            <AnswerChoice
              name="account"
              title="Banks"
              placeholderText="Banks List"
              asked={banks}
              what="The bank accounts"
              textOf={({ ifsc, number, kindName }) => [ifsc, number, kindName].join(' | ')}
              chosenText={({ ifsc, number, kindName }) => [number, ifsc, kindName].join(' | ')}
              chosen={draft.account}
              onChoose={(account) => change({ account })}
            />
            <AmountField
              header="Mandate Amount"
              placeHolder="Enter Amount"
              value={draft.amount}
              onChangeText={(amount) => change({ amount })}
            />
            <View style={styles.row}>
              {quickAmounts.map((amount) => (
                <CustomButton
                  key={amount}
                  look="quiet"
                  text={rupeesOf(amount)}
                  buttonStyle={styles.quick}
                  onPress={() => change({ amount })}
                />
              ))}
            </View>
            <View style={styles.slider}>
              <View style={styles.row}>
                <Slider
                  label="Mandate Amount"
                  lowest={1}
                  highest={limits.most / step}
                  value={Math.min(Math.max(place, 1), limits.most / step)}
                  color={colors.appPrimaryColor}
                  onSlide={setPlace}
                  onRest={setPlace}
                />
              </View>
              <View style={styles.ends}>
                <Text look="label">min: {rupees(limits.least)}</Text>
                <Text look="label">max: {rupeesOf('50 Lakhs')}</Text>
              </View>
            </View>
            <DateField
              name="start"
              header="Start Date"
              day={draft.start}
              minimumDate={today}
              maximumDate={latest}
              onDateChange={(start) => change({ start })}
            />
            <DateField
              name="end"
              header="End Date"
              day={draft.end}
              minimumDate={addDays(draft.start, 1)}
              maximumDate={latest}
              onDateChange={(end) => change({ end })}
            />
            <Text look="note" style={{ marginBottom: space.m }}>
              Installments are paid only until this day.
            </Text>
          </OrderForm>
        </FormCard>
      </FormScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { padding: pageMargin, gap: space.l },
  row: { flexDirection: 'row', gap: space.s },
  // Both belong to the amount above them.
  slider: { marginBottom: formRoom.marginVertical },
  quick: { flex: 1, paddingHorizontal: space.xs },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
