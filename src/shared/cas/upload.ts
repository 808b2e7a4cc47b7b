import { addFile, formOf } from '@/api/form';
import { ifOne, sendQuestion } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { showAlert, toastForCommonError } from '@/components/messages';
import { deletePath } from '@/platform/files';
import type { PickedFile } from '@/platform/formFile';
import { familyChanged } from '@/session/investorRecord';
import { getArnIDforAPI } from '@/session/sessionStore';
import { textOf } from '@/utils/fields';

interface Statement {
  clientID: string;
  file: PickedFile;
  password: string;
}

/** Sends a statement of the registrars' for one client. */
const uploadCasRes = async ({ clientID, file, password }: Statement) =>
  sendQuestion({
    url: API_URLS.casUpload,
    form: await addFile(formOf({ arn_id: getArnIDforAPI(), client_id: clientID, password }), 'file', {
      ...file,
      name: 'cas.pdf',
    }),
    read: ifOne((reply) => reply),
  });

/** Sends a statement, gives back the copy of its file and tells how it went; true when it was taken. */
export async function sendStatement({ clientID, file, password }: Statement) {
  // A file that is gone by now cannot be sent.
  const told = await uploadCasRes({ clientID, file, password }).catch(() => undefined);
  deletePath(file.uri).catch(() => {});
  if (told?.end === 'gone') return false;
  if (told?.end === 'accepted') {
    void familyChanged();
    showAlert({ title: 'Success', message: 'CAS Uploaded Successfully.' });
    return true;
  }
  const title = told?.end === 'refused' ? textOf(told.reply.msgType) : '';
  const message = told?.end === 'refused' ? told.message : '';
  if (title || message) showAlert({ title, message });
  else toastForCommonError();
  return false;
}
