import { addFile, formOf } from '@/api/form';
import { ifOne, tell, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { PickedFile } from '@/platform/formFile';
import { fieldsOf, textOf } from '@/utils/fields';
import { shortDateTimeText } from '@/utils/storedDates';

import { setAppState } from './appState';
import { setKYCByPassCheck, setSignzyCredentials } from './configKeys';
import { getArnIDforAPI, getClientIDString, getClientIDforAPI } from './sessionStore';

/** Asks whether the platform has newer data than a copy of the given time; a set `status` says yes. */
export const isDataAvailable = (lastUpdate?: string | null) =>
  tell({
    url: API_URLS.isDataAvailable,
    form: {
      arn_id: getArnIDforAPI(),
      client_id: getClientIDforAPI(),
      last_updated_date: lastUpdate || shortDateTimeText(new Date()),
    },
    read: ({ status }) => Boolean(status),
  });

const lastAttempt = 3;

const linksQuestion: Question<{ camsOnlineCASRequestLink?: string }> = {
  url: API_URLS.appMasterData,
  method: 'GET',
  read: ifOne(({ data }) => {
    const links = fieldsOf(fieldsOf(data).links);
    return Object.keys(links).length ? { camsOnlineCASRequestLink: textOf(links.camsOnlineCASRequestLink) } : {};
  }),
};

/** Loads the platform's links in the background, with three more tries ten seconds apart. */
export async function fetchAppMasterData(attempt = 0): Promise<void> {
  const told = await tell(linksQuestion);
  if (told.end === 'accepted' && Object.keys(told.answer).length) setAppState({ links: told.answer });
  const isMissing = told.end === 'lost' || (told.end === 'accepted' && !fieldsOf(told.reply.data).links);
  if (isMissing && attempt !== lastAttempt) setTimeout(() => fetchAppMasterData(attempt + 1), 10_000);
}

/** Replaces the KYC provider's channel login and captcha setting by the platform's; a failure changes nothing. */
export async function getVideoKYCCredentials() {
  const told = await tell({
    url: API_URLS.getVideoKYCCredentials,
    method: 'GET',
    headers: { 't-token': String(Date.now()) },
    read: ifOne(({ data }) => fieldsOf(data)),
  });
  if (told.end !== 'accepted') return;
  const { channel_login_username, channel_login_password, byPassCaptcha } = told.answer;
  const [username, password] = [textOf(channel_login_username), textOf(channel_login_password)];
  if (username && password) setSignzyCredentials({ username, password });
  if (byPassCaptcha !== undefined) setKYCByPassCheck(byPassCaptcha);
}

interface CasFile {
  client_id?: string;
  file: PickedFile;
  password?: string;
}

/** Sends a statement of the registrars' for one client. */
export async function uploadCasRes({ client_id = getClientIDString(), file, password = '' }: CasFile) {
  const form = formOf({ arn_id: getArnIDforAPI(), client_id, password });
  return tell({
    url: API_URLS.casUpload,
    form: await addFile(form, 'file', { ...file, name: 'cas.pdf' }),
    read: ifOne((reply) => reply),
  });
}
