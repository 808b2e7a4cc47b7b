import { api } from '@/api/api';
import { addFile, formOf } from '@/api/form';
import { getHeaders } from '@/api/headers';
import { API_URLS } from '@/api/urls';
import { shortDateTimeText } from '@/utils/storedDates';

import { setKYCByPassCheck, setSignzyCredentials } from './configKeys';
import { getArnIDforAPI, getClientIDString, getClientIDforAPI, setAppContent } from './sessionStore';

/** Asks whether the platform has newer data than a copy of the given time; a set `status` says yes. */
export const isDataAvailable = (lastUpdate?: string | null) =>
  api({
    url: API_URLS.isDataAvailable,
    data: formOf({
      arn_id: getArnIDforAPI(),
      client_id: getClientIDforAPI(),
      last_updated_date: lastUpdate || shortDateTimeText(new Date()),
    }),
  });

const lastAttempt = 3;

/** Loads the platform's links in the background, with three more tries ten seconds apart. */
export async function fetchAppMasterData(attempt = 0): Promise<void> {
  const outcome = await api({ url: API_URLS.appMasterData, method: 'GET', headers: getHeaders() });
  if (outcome.end === 'gone') return;
  if (outcome.end === 'reply' && outcome.data?.status !== 1) return;
  const links = outcome.end === 'reply' && outcome.data.data?.links;
  if (links) {
    if (Object.keys(links).length > 0) setAppContent({ links });
  } else if (attempt !== lastAttempt) {
    setTimeout(() => fetchAppMasterData(attempt + 1), 10_000);
  }
}

/** Replaces the KYC provider's channel login and captcha setting by the platform's; a failure changes nothing. */
export async function getVideoKYCCredentials() {
  const outcome = await api({
    url: API_URLS.getVideoKYCCredentials,
    method: 'GET',
    headers: { ...getHeaders(), 't-token': String(Date.now()) },
  });
  const data = outcome.end === 'reply' && outcome.data?.status === 1 && outcome.data.data;
  if (!data) return;
  const { channel_login_username: username, channel_login_password: password } = data;
  if (username && password) setSignzyCredentials({ username, password });
  if ('byPassCaptcha' in data) setKYCByPassCheck(data.byPassCaptcha);
}

interface CasFile {
  client_id?: string;
  /** The PDF's address on the phone. */
  file: string;
  password?: string;
  mimeType: string;
}

export async function uploadCasRes({ client_id = getClientIDString(), file, password = '', mimeType }: CasFile) {
  const form = formOf({ arn_id: getArnIDforAPI(), client_id, password });
  return api({
    url: API_URLS.casUpload,
    data: await addFile(form, 'file', { uri: file, name: 'cas.pdf', type: mimeType }),
  });
}
