/*
 * Draws one row of a form by its kind, with the fault that belongs to it below. Values come from
 * `form` under the names in the row's `fields`, and every edit goes back through `change`, so no
 * row keeps a value of its own. `FormRow` is memoised on its own fields, so handlers that depend
 * on other values take them from the `now` that `change` hands them, not from the `form` they were
 * drawn with.
 */
import { memo, useRef, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Change } from '@/session/draft';
import { corner, formRoom, space } from '@/theme/layout';
import { strong } from '@/theme/text';
import { dayOf, getFormattedDateForKYC, getNSEFormattedDate, today } from '@/utils/dates';
import { get18YearsBackDateForBirthDate } from '@/utils/timing';
import { codeIn } from '@/utils/typed';

import { Choice } from '../Choice';
import { ChoiceButtons } from '../ChoiceButtons';
import { CustomTextInput } from '../CustomTextInput';
import { DateField } from '../DateField';
import { FaultBelow } from '../FieldFault';
import { passes } from '../messages';
import { ShimmerRowView } from '../shimmer';
import { Text } from '../Text';
import { fieldHeight } from '../textInputStyles';
import { TickBox } from '../TickBox';

import {
  chosenIn,
  type ChoiceRow,
  type DateRow,
  type FactRow,
  type Item,
  type Row,
  type SuggestRow,
  type TextRow,
  type TickRow,
  type WaitingRow,
} from './page';
import { SuggestField } from './SuggestField';

/**
 * Loose on purpose of reuse: rows serve forms of different shapes, and a field is known here only
 * by its name.
 */
type Values = Readonly<Record<string, any>>;

interface Drawn<Kind> {
  row: Kind;
  form: Values;
  change: Change<Values>;
}

/** What a view of a page's own is given. It is drawn anew for its own fields alone. */
export interface OwnViewProps<Form> {
  form: Form;
  change: Change<Form>;
}

/**
 * A text row picks one of these by its `keys`. Without `as const` the keyboard types would widen
 * to plain strings.
 */
const keyboards = {
  capitals: { capitalize: true },
  email: { keyboardType: 'email-address', clean: codeIn },
  phone: { keyboardType: 'phone-pad' },
  digits: { keyboardType: 'number-pad' },
  code: { clean: codeIn },
} as const;

/**
 * One choice can fill several fields. With `kept` as [['bank', 'name'], ['code', 'id']], the item
 * { name: 'Axis' } gives { bank: 'Axis', code: '' }: a missing column empties its field, so
 * nothing stays behind from an earlier choice.
 */
const keptOf = ({ kept }: ChoiceRow<Values>, item: Item) =>
  Object.fromEntries(kept.map(([field, column]) => [field, item[column] ?? '']));

/**
 * Props for a drop-down that stands in front of a text field. An option without a label becomes an
 * empty text and is not dropped, because the place handed back must still index `options`.
 */
function choiceBefore({ row, form, change }: Drawn<ChoiceRow<Values>>) {
  const { label, fields, shown, options = [] } = row;
  return {
    showDropDown: true,
    dropDownTitle: label,
    dropDownPlaceHolder: label,
    dropDownText: form[fields[0]],
    dropDownList: options.map((option) => option[shown] ?? ''),
    onSelectOption: (_: unknown, place: number) => change(keptOf(row, options[place]!)),
  };
}

/**
 * Props shared by plain text fields and those with suggestions. Later spreads win, so a row's own
 * `clean` replaces the one its keyboard brings.
 */
const textFieldOf = ({ row, form, change }: Drawn<TextRow<Values> | SuggestRow<Values>>) => {
  const { label, hint = label, keys, clean, longest, note, also, before, isRequired } = row;
  const [field] = row.fields;
  return {
    header: label,
    requiredField: isRequired,
    placeHolder: hint,
    value: form[field],
    maxLength: longest,
    showBottomText: Boolean(note),
    bottomText: note,
    // The typed text is written last, so `also` can set other fields but not override this one.
    onChangeText: (text: string) => change((now) => ({ ...also?.(text, now), [field]: text })),
    ...(keys && keyboards[keys]),
    ...(clean && { clean }),
    ...(before && choiceBefore({ row: before, form, change })),
  };
};

function ChoiceField({ row, form, change }: Drawn<ChoiceRow<Values>>) {
  const { label, hint = label, options, whenEmpty, also, refusal } = row;
  const { chosen, textOf } = chosenIn(row, form);
  const choose = (item: Item) => {
    // A refused item leaves the form as it was, and `onChosen` does not run.
    if (!passes(refusal?.(item))) return;
    change((now) => ({ ...also?.(item, now), ...keptOf(row, item) }));
    row.onChosen?.();
  };
  if (row.look === 'buttons') {
    return <ChoiceButtons {...{ title: label, options, textOf, chosen }} onChoose={choose} />;
  }
  return (
    <View style={styles.room}>
      <Choice
        {...{ title: label, placeholderText: hint, emptyMessage: whenEmpty, options, textOf, chosen }}
        onChoose={choose}
      />
    </View>
  );
}

const writings = {
  numbers: { hint: 'DD/MM/YYYY', write: getFormattedDateForKYC },
  names: { hint: 'DD-Mmm-YYYY', write: getNSEFormattedDate },
};

/**
 * The form keeps the day as text: `dayOf` reads it for the picker, and `write` turns the picked
 * day back into the row's way of writing.
 */
function DayField({ row, form, change }: Drawn<DateRow<Values>>) {
  const { months = 'numbers', latest } = row;
  const [field] = row.fields;
  const { hint, write } = writings[months];
  // 'adult' allows days up to eighteen years back, any other `latest` up to today, and none at all
  // leaves the picker without a limit.
  const limit = latest === 'adult' ? get18YearsBackDateForBirthDate() : latest && today();
  const present = dayOf(form[field]);
  // A child's date that stands there already must outlast a look into the picker.
  const maximumDate = limit && present && present > limit ? present : limit;
  return (
    <DateField
      header={row.label}
      placeHolder={hint}
      day={present}
      value={form[field]}
      opensOn={limit}
      maximumDate={maximumDate}
      onDateChange={(day) => change({ [field]: write(day) })}
    />
  );
}

const Fact = ({ row, form }: Drawn<FactRow<Values>>) => (
  <View style={[styles.room, styles.fact]}>
    <Text look="label">{row.label}</Text>
    <Text look="name" style={styles.content}>
      {row.write(form) || '-'}
    </Text>
  </View>
);

const Waiting = ({ label }: { label: string }) => (
  <View style={[styles.fact, styles.share]}>
    <Text look="label" numberOfLines={1}>
      {label}
    </Text>
    <View style={styles.content}>
      <ShimmerRowView />
    </View>
  </View>
);

const WaitingFields = ({ row: { label, beside } }: { row: WaitingRow<Values> }) => (
  <View style={[styles.room, styles.waiting]}>
    <Waiting label={label} />
    {beside && <Waiting label={beside} />}
  </View>
);

/**
 * As with texts, the tick itself is written after what `also` sets.
 */
const Tick = ({ row, form, change }: Drawn<TickRow<Values>>) => (
  <TickBox
    text={row.label}
    isTicked={form[row.fields[0]]}
    onChange={(isTicked) => change((now) => ({ ...row.also?.(isTicked, now), [row.fields[0]]: isTicked }))}
  />
);

/**
 * `row` stays apart from `drawn` so that the switch can narrow it to the type that each field
 * expects.
 */
function fieldOf({ row, form, change }: Drawn<Row<Values>>, views: Props['views']) {
  const drawn = { form, change };
  switch (row.kind) {
    case 'text':
      return <CustomTextInput {...textFieldOf({ row, ...drawn })} />;
    case 'suggest':
      return <SuggestField field={textFieldOf({ row, ...drawn })} row={row} change={change} />;
    case 'choice':
      return <ChoiceField row={row} {...drawn} />;
    case 'date':
      return <DayField row={row} {...drawn} />;
    case 'fact':
      return <Fact row={row} {...drawn} />;
    case 'tick':
      return <Tick row={row} {...drawn} />;
    case 'title':
      return (
        <Text look="title" role="heading" style={styles.title}>
          {row.label}
        </Text>
      );
    case 'note':
      return (
        <Text look="note" tone="danger">
          <Text style={strong}>Note: </Text>
          {row.label}
        </Text>
      );
    case 'waiting':
      return <WaitingFields row={row} />;
    case 'own': {
      // A row of kind 'own' finds its view by its label, so the page must hand one in under
      // exactly that name. React cannot render an undefined component.
      const View = views[row.label]!;
      return <View {...drawn} />;
    }
  }
}

interface Props {
  row: Row<any>;
  form: Values;
  change: Change<any>;
  views: Readonly<Record<string, ComponentType<OwnViewProps<any>>>>;
}

/**
 * Changes of `change` or `views` alone do not redraw a row. Rows are compared by identity, so they
 * should be built once, not on each render, and each value that a row reads has to be among its
 * `fields` or it will show an old one. A row with no fields is redrawn only when the row itself is
 * replaced.
 */
const hasSameContent = (before: Props, now: Props) =>
  before.row === now.row && now.row.fields.every((field) => before.form[field] === now.form[field]);

/** One row of a form. A letter typed elsewhere leaves it as it is. */
export const FormRow = memo(function FormRow({ row, form, change, views }: Props) {
  const field = useRef<View>(null);
  return (
    <View ref={field}>
      {fieldOf({ row, form, change }, views)}
      <FaultBelow of={row.fields} field={field} />
    </View>
  );
}, hasSameContent);

const styles = StyleSheet.create({
  room: formRoom,
  title: { marginTop: space.xl, marginBottom: space.xs },
  fact: {
    gap: space.xs,
    padding: space.m,
    paddingBottom: space.s,
    borderRadius: corner.control,
    backgroundColor: '#00000008',
  },
  // As high as the text field that may take its place, line included: nothing below moves.
  content: { minHeight: fieldHeight + 1 - space.m - space.xs - space.s },
  waiting: { flexDirection: 'row', gap: space.s },
  share: { flex: 1 },
});
