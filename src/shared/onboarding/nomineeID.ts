import { choice, text, type Row } from '@/components/form/page';

interface NomineeID {
  nominee1_id_type: string;
  nominee1_id_number: string;
}

interface Kind {
  [column: string]: string;
  name: string;
  code: string;
  placeholder: string;
}

/** Which paper tells who the nominee is, and its number. The number's label follows the kind of paper. */
export const nomineeIDRows = <Form extends NomineeID>(kinds: readonly Kind[], aadhaarNote: string) => {
  const rows: Row<NomineeID>[] = [
    choice('Nominee ID', { nominee1_id_type: 'code' }, kinds, {
      shown: 'name',
      look: 'buttons',
      also: () => ({ nominee1_id_number: '' }),
    }),
    ...kinds.map(({ name, code, placeholder }) =>
      text<NomineeID>('nominee1_id_number', `Nominee ${name}`, {
        hint: `Enter ${placeholder}`,
        when: ({ nominee1_id_type }) => nominee1_id_type === code,
        ...(name === 'Aadhaar' ? { keys: 'code', longest: 4, note: aadhaarNote } : { keys: 'capitals' }),
      }),
    ),
  ];
  return rows as unknown as Row<Form>[];
};

/** Each kind of paper has its own test of the number. */
export const isWrongAs =
  (kind: string, isWrong: (number: string) => boolean) =>
  (number: string, { nominee1_id_type }: NomineeID) =>
    nominee1_id_type === kind && isWrong(number);
