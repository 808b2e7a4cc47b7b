import type { Question } from '@/api/questions';

import { faultIn, type FieldCheck } from '../faults';
import type { Fault } from '../messages';

/**
 * A page of a form is data: rows from top to bottom, and checks in the order in which they speak. `FormPage` draws it.
 * Fields bear the names under which their values are kept, so copies need no translation.
 */
export interface FormPageRules<Form> {
  rows: readonly Row<Form>[];
  checks: readonly Check<Form>[];
}

export type FieldOf<Form> = keyof Form & string;

/** The first field that is wrong speaks, with these words. */
export type Check<Form> = readonly [field: FieldOf<Form>, isWrong: (value: any, form: Form) => unknown, words: string];

type Condition<Form> = (form: Form) => unknown;

interface Place<Form> {
  /** What is not there is neither checked nor sent. */
  when?: Condition<Form>;
}

interface Labelled<Form> extends Place<Form> {
  fields: readonly FieldOf<Form>[];
  label: string;
}

/** Asks for something: its first field is where that is kept. */
interface Asking<Form> extends Labelled<Form> {
  fields: readonly [FieldOf<Form>, ...FieldOf<Form>[]];
}

interface TextOptions<Form> extends Place<Form> {
  /** Stands in the empty field; the label, when there is none. */
  hint?: string;
  /** "code" is a number or a code on the ordinary keyboard. */
  keys?: 'capitals' | 'email' | 'phone' | 'digits' | 'code';
  longest?: number;
  /** What is kept of what was typed or pasted. */
  clean?: (text: string) => string;
  /** Stands under the field. */
  note?: string;
  /** What else a change brings about. */
  also?: (text: string, form: Form) => Partial<Form>;
  /** A title or a country code to choose in front of the text. */
  before?: ChoiceRow<Form>;
  /** A star says that it has to be filled in. */
  isRequired?: boolean;
}

interface ChoiceOptions<Form, Item> extends Place<Form> {
  /** The column that is shown, where it is not the first one kept. */
  shown?: keyof Item & string;
  /** A few choices stand side by side, in place of a list to open. */
  look?: 'list' | 'buttons';
  also?: (chosen: Item, form: Form) => Partial<Form>;
  /** Why this cannot be chosen: it is told, and the former choice stays. */
  refusal?: (chosen: Item) => Fault;
  /** Stands in the empty field; the label, when there is none. */
  hint?: string;
  /** Said to whoever opens a list without choices. */
  whenEmpty?: string;
  /** Follows every choice, that of the present option included. */
  onChosen?: () => void;
}

interface DateOptions<Form> extends Place<Form> {
  /** 05/01/2024, or 05-Jan-2024 with "names". */
  months?: 'numbers' | 'names';
  latest?: 'today' | 'adult';
}

interface Suggestions<Form, Item> {
  /** The number of letters from which on it is worth asking. */
  from: number;
  ask: (text: string) => Question<Item[]>;
  write: (item: Item) => string;
  take: (item: Item) => Partial<Form>;
  /** What belongs to an item whose text was typed to its end, in place of a tap. */
  typed?: (item: Item, text: string) => Partial<Form> | undefined;
}

export type Item = Readonly<Record<string, string>>;

export type TextRow<Form> = Asking<Form> & TextOptions<Form> & { kind: 'text' };
export type SuggestRow<Form> = Asking<Form> & TextOptions<Form> & Suggestions<Form, any> & { kind: 'suggest' };
export type ChoiceRow<Form> = Asking<Form> &
  ChoiceOptions<Form, Item> & {
    kind: 'choice';
    /** Each field with its column. */
    kept: readonly (readonly [field: FieldOf<Form>, column: string])[];
    shown: string;
    options?: readonly Item[];
  };
export type DateRow<Form> = Asking<Form> & DateOptions<Form> & { kind: 'date' };
export type TickRow<Form> = Asking<Form> & {
  kind: 'tick';
  also?: (isTicked: boolean, form: Form) => Partial<Form>;
};
export type FactRow<Form> = Labelled<Form> & { kind: 'fact'; write: (form: Form) => string };
export type WaitingRow<Form> = Labelled<Form> & { kind: 'waiting'; beside?: string };
type WordsRow<Form> = Labelled<Form> & { kind: 'title' | 'note' | 'own' };

export type Row<Form> =
  | TextRow<Form>
  | SuggestRow<Form>
  | ChoiceRow<Form>
  | DateRow<Form>
  | TickRow<Form>
  | FactRow<Form>
  | WaitingRow<Form>
  | WordsRow<Form>;

export const text = <Form>(
  field: FieldOf<Form>,
  label: string,
  options?: TextOptions<NoInfer<Form>>,
): TextRow<Form> => ({
  kind: 'text',
  fields: [field, ...(options?.before?.fields ?? [])],
  label,
  ...options,
});

/** A text for which the platform has suggestions; to take one fills other fields too. */
export const suggest = <Form, Suggested>(
  field: FieldOf<Form>,
  label: string,
  options: TextOptions<NoInfer<Form>> & Suggestions<NoInfer<Form>, Suggested>,
): SuggestRow<Form> => ({ kind: 'suggest', fields: [field], label, ...options });

/** Chooses one of several records and keeps some of its columns: `{ gender: 'name', genderCode: 'code' }`. */
export const choice = <Form, Option extends Item>(
  label: string,
  kept: Readonly<Partial<Record<FieldOf<NoInfer<Form>>, keyof Option & string>>>,
  options: readonly Option[] | undefined,
  more?: ChoiceOptions<NoInfer<Form>, Option>,
): ChoiceRow<Form> => ({
  kind: 'choice',
  fields: Object.keys(kept) as [FieldOf<Form>, ...FieldOf<Form>[]],
  kept: Object.entries(kept) as [FieldOf<Form>, string][],
  shown: Object.values<string | undefined>(kept)[0] ?? '',
  label,
  options,
  ...(more as unknown as ChoiceOptions<Form, Item>),
});

export const date = <Form>(field: FieldOf<Form>, label: string, options?: DateOptions<Form>): DateRow<Form> => ({
  kind: 'date',
  fields: [field],
  label,
  ...options,
});

export const tick = <Form>(
  field: FieldOf<Form>,
  label: string,
  options?: Place<NoInfer<Form>> & Pick<TickRow<NoInfer<Form>>, 'also'>,
): TickRow<Form> => ({ kind: 'tick', fields: [field], label, ...options });

/** What is told, not asked. */
export const fact = <Form>(
  label: string,
  fields: readonly FieldOf<Form>[],
  write: (form: Form) => string,
  place?: Place<Form>,
): FactRow<Form> => ({ kind: 'fact', fields, label, write, ...place });

const words =
  (kind: WordsRow<unknown>['kind']) =>
  <Form>(label: string, place?: Place<Form>): WordsRow<Form> => ({ kind, fields: [], label, ...place });

/** Begins a part of the page. */
export const title = words('title');
export const note = words('note');

/**
 * Stands in the place of fields whose content is on its way: what they hold is checked and sent all the same. With
 * `beside` there are two of them.
 */
export const waiting = <Form>(
  label: string,
  fields: readonly FieldOf<Form>[],
  place?: Place<Form> & { beside?: string },
): WaitingRow<Form> => ({ kind: 'waiting', fields, label, ...place });

/** A view of the page's own, for what would be twisted as data. It is drawn anew when one of these fields changes. */
export const ownView = <Form>(view: string, fields: readonly FieldOf<Form>[], place?: Place<Form>): WordsRow<Form> => ({
  kind: 'own',
  fields,
  label: view,
  ...place,
});

/** Rows that come and go together. */
export const block = <Form>(when: Condition<Form>, rows: readonly Row<Form>[]): Row<Form>[] =>
  rows.map((row) => ({ ...row, when: (form: Form) => when(form) && (!row.when || row.when(form)) }));

export const isShown = <Form>(row: Row<Form>, form: Form) => !row.when || Boolean(row.when(form));

/** Fields that stand on the page at other times, but not now. */
function absentFields<Form>({ rows }: FormPageRules<Form>, form: Form) {
  const present = new Set(rows.filter((row) => isShown(row, form)).flatMap(({ fields }) => fields));
  return new Set(rows.flatMap(({ fields }) => fields).filter((field) => !present.has(field)));
}

/** What "Next" looks at. */
export function checksOf<Form>(page: FormPageRules<Form>, form: Form): FieldCheck<FieldOf<Form>>[] {
  const absent = absentFields(page, form);
  return page.checks
    .filter(([field]) => !absent.has(field))
    .map(([field, isWrong, words]) => [field, isWrong(form[field], form) ? words : undefined]);
}

export const faultOf = <Form>(page: FormPageRules<Form>, form: Form) => faultIn(checksOf(page, form));

/** The form as it goes out: empty wherever nothing is shown, and a PAN or a bank's code in the capitals that it has. */
export function seen<Form extends object>(page: FormPageRules<Form>, form: Form): Form {
  const empty = [...absentFields(page, form)].map((field) => [field, typeof form[field] === 'boolean' ? false : '']);
  const codes = page.rows
    .filter((row) => 'keys' in row && row.keys === 'capitals' && isShown(row, form))
    .map(({ fields: [field] }) => [field, String(form[field]).toUpperCase()]);
  return { ...form, ...Object.fromEntries([...empty, ...codes]) };
}

/** The option that a row's values stand for. A list that is still on its way does not hide what was chosen from it. */
export function chosenIn<Form>({ kept, shown, options }: ChoiceRow<Form>, form: Form) {
  const present = Object.fromEntries(kept.map(([field, column]) => [column, String(form[field])]));
  const isPresent = (option: Item) => kept.every(([, column]) => option[column] === present[column]);
  return {
    chosen: shown in present ? present : options?.find(isPresent),
    textOf: (option: Item) => option[shown] ?? '',
  };
}

export const yesOrNo = [
  { name: 'Yes', code: 'Y' },
  { name: 'No', code: 'N' },
];

export const isEmpty = (value: string) => !value;
export const isShorterThan = (length: number) => (value: string) => value.length < length;
/** Ten signs, of whatever kind: the platform looks at them itself. */
export const isNoMobile = (value: string) => value.length !== 10;
