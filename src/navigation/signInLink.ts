import { ifOne, sendQuestion } from '@/api/questions';
import { appTypes, kestraConstants } from '@/config/build';
import { getBaseURL } from '@/config/environment';
import { resetNotices } from '@/session/appState';
import { logoutActions } from '@/session/sessionActions';
import { loginRecordOf, type LoginRecord } from '@/session/loginRecord';
import { AppNavigator } from '@/session/navigator';
import { beginSession, isOfThisDistributor } from '@/session/signIn';

const marker = 'loginData=';

interface LinkRecord {
  agent_id: number | string;
  user_id: string;
  /** Issued by the platform for this investor, good until it expires. The ids alone prove nothing. */
  link_token?: string;
}

/** The record that a sign-in link carries, or nothing for any other address. */
export function recordInLink(address: unknown): LinkRecord | undefined {
  const text = typeof address === 'string' && address.split(marker)[1];
  if (!text) return undefined;
  try {
    const bytes = Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
    const record = JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(bytes));
    return record?.agent_id && record.user_id ? record : undefined;
  } catch {
    return undefined;
  }
}

/** The platform's own record of the investor, if it stands by the link. */
async function confirm({ link_token: token, user_id, agent_id }: LinkRecord, signal: AbortSignal) {
  const told = await sendQuestion(
    {
      url: `${getBaseURL()}/kestraN/app/confirm-sign-in-link`,
      json: { token, user_id, agent_id },
      read: ifOne(({ data }) => (data ? (loginRecordOf(data) as LoginRecord) : undefined)),
    },
    signal,
  );
  return told.end === 'accepted' ? told.answer : undefined;
}

let latest = new AbortController();

/**
 * Signs in with the link that opened the app, or leaves everything as it is. The link opened last counts. True when it
 * has signed in.
 */
export async function checkParamsInURL(address?: string | null): Promise<boolean> {
  try {
    const record = recordInLink(address);
    if (!record || kestraConstants.appType === appTypes.common || !isOfThisDistributor(record)) return false;
    latest.abort();
    latest = new AbortController();
    const confirmed = await confirm(record, latest.signal);
    if (!confirmed || !isOfThisDistributor(confirmed)) return false;
    logoutActions();
    resetNotices();
    beginSession({ ...confirmed, isSSOLogin: true });
    await AppNavigator.restart();
    return true;
  } catch (error) {
    console.log('checkParamsInURL error:', error instanceof Error ? error.message : error);
    return false;
  }
}
