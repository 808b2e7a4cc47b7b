import { addFile } from '@/api/form';
import type { PaperPicture } from '@/components/outside/takePicture';
import { investorIds } from '@/shared/partners/signedIn';
import { getFieldName } from '@/utils/text';

import { endpoints } from '../questions';

/** The investor's pictures by the kind of paper. */
export type Pictures = Readonly<Record<string, PaperPicture | undefined>>;

export function missingDocument(pending: readonly string[], pictures: Pictures) {
  const missing = pending.find((type) => !pictures[type]);
  return missing && `Please select ${getFieldName(missing)}`;
}

/** The papers in the partner's order, and whose they are. */
export async function uploadOf(pending: readonly string[], pictures: Pictures) {
  // They are the present investor's, whoever is signed in once the pictures have been read.
  const { arnId, clientId } = investorIds();
  const form = new FormData();
  for (const kind of pending) {
    const { uri, type, name } = pictures[kind]!;
    await addFile(form, kind, { uri, type, name });
  }
  form.append('arnId', String(arnId));
  form.append('clientId', clientId);
  return { url: endpoints.uploadInvestorDocuments, form };
}
