import { addFile, formOf } from '@/api/form';
import { ifOne } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { registrationProof } from '@/shared/onboarding/registration';
import { sendOnce, type Sent } from '@/shared/sendOnce';
import { messageOf } from '@/utils/fields';

import type { Papers } from './papers';
import { recordOf } from './record';

const fiveMinutes = 300_000;

/** Hands the papers and the picture of the cheque to the exchange; nothing when that picture is no longer there. */
export async function register(papers: Papers): Promise<Sent<string> | undefined> {
  const { imgCancelChequeUri: uri, mimeType: type, fileName: name } = papers.cheque;
  const record = recordOf(papers);
  const form = uri && (await addFile(formOf(record), 'doc_upload', { uri, type, name }).catch(() => undefined));
  if (!form) return undefined;
  return sendOnce(
    { url: API_URLS.nseRegisteration, form, timeout: fiveMinutes, read: ifOne(messageOf) },
    {
      subject: 'NSE registration',
      what: 'Your registration',
      evidence: registrationProof('NSE'),
      papers: { ...record, cheque: uri },
    },
  );
}
