import type { PickedFile } from './formFile';

export type { PickedFile };

export async function appendFile(form: FormData, field: string, { uri, name, type }: PickedFile) {
  const bytes = await (await fetch(uri)).blob();
  form.append(field, new Blob([bytes], { type }), name);
}
