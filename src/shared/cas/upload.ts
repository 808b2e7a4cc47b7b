import { showAlert, toastForCommonError } from '@/components/messages';
import { deletePath } from '@/platform/files';
import type { PickedFile } from '@/platform/formFile';
import { familyChanged } from '@/session/investorRecord';
import { uploadCasRes } from '@/session/sharedCalls';
import { textOf } from '@/utils/fields';

interface Statement {
  clientID: string;
  file: PickedFile;
  password: string;
}

/** Sends a statement, gives back the copy of its file and tells how it went; true when it was taken. */
export async function sendStatement({ clientID, file, password }: Statement) {
  // A file that is gone by now cannot be sent.
  const told = await uploadCasRes({ client_id: clientID, file, password }).catch(() => undefined);
  deletePath(file.uri).catch(() => {});
  if (told?.end === 'gone') return false;
  if (told?.end === 'accepted') {
    familyChanged();
    showAlert({ title: 'Success', message: 'CAS Uploaded Successfully.' });
    return true;
  }
  const title = told?.end === 'refused' ? textOf(told.reply.msgType) : '';
  const message = told?.end === 'refused' ? told.message : '';
  if (title || message) showAlert({ title, message });
  else toastForCommonError();
  return false;
}
