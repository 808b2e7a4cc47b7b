import { appendFile, type PickedFile } from '@/platform/formFile';

type Value = string | number | boolean;

/** Fields keep their order, and a list of pairs may name one field twice, as some orders do. */
export type FormFields = Readonly<Record<string, Value>> | readonly (readonly [name: string, value: Value])[];

/** A multipart form. A missing id travels as the text NaN, which the platform knows; nothing else may be missing. */
export function formOf(fields: FormFields) {
  const form = new FormData();
  const pairs = Array.isArray(fields) ? fields : Object.entries(fields);
  for (const [name, value] of pairs) form.append(name, String(value));
  return form;
}

/** Adds a file of the phone; in a browser its bytes are read first. */
export async function addFile(form: FormData, name: string, file: PickedFile) {
  await appendFile(form, name, file);
  return form;
}
