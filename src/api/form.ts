import { appendFile, type PickedFile } from '@/platform/formFile';

type Field = string | number | boolean | null | undefined;

/**
 * A multipart form. Fields keep their order, and a list of pairs may name one field twice, as some orders do.
 * A missing id travels as the text NaN, which the platform knows.
 */
export function formOf(fields: Record<string, Field> | [name: string, value: Field][]) {
  const form = new FormData();
  for (const [name, value] of Array.isArray(fields) ? fields : Object.entries(fields)) form.append(name, String(value));
  return form;
}

/** Adds a file of the phone; in a browser its bytes are read first. */
export async function addFile(form: FormData, name: string, file: PickedFile) {
  await appendFile(form, name, file);
  return form;
}
