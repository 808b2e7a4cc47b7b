import { ifOne, sendQuestion } from '@/api/questions';
import { askInvestor, tellFailedAct } from '@/components/messages';
import { appTypes, kestraConstants } from '@/config/build';
import { getBaseURL } from '@/config/environment';
import { resetNotices, setAppState } from '@/session/appState';
import { logoutActions } from '@/session/sessionActions';
import { loginRecordOf, type LoginRecord } from '@/session/loginRecord';
import { AppNavigator } from '@/session/navigator';
import { getClientIDString, getLoginData } from '@/session/sessionStore';
import { beginSession, isOfThisDistributor } from '@/session/signIn';
import { asyncStorageKeys as keys, getStorageItems } from '@/session/storage';
import { hasPin } from '@/shared/pin';

import { giveWay } from './GivingWay';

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
const confirm = ({ link_token: token, user_id, agent_id }: LinkRecord, signal: AbortSignal) =>
  sendQuestion(
    {
      url: `${getBaseURL()}/kestraN/app/confirm-sign-in-link`,
      json: { token, user_id, agent_id },
      read: ifOne(({ data }) => {
        const record = loginRecordOf(data) as LoginRecord;
        return record.user_id === String(user_id) && isOfThisDistributor(record) ? record : undefined;
      }),
    },
    signal,
  );

/** Whose session the phone has, also while that has not been put back yet. */
const presentClient = async () => (await getStorageItems(keys.clientID).catch(() => null)) || getClientIDString();

/** It comes before the platform hears of the link: after that, this phone may be the other investor's to it. */
function askToReplace() {
  // Only whoever has unlocked the app may read who is signed in.
  const name = AppNavigator.isUserCameOnDashboard && getLoginData().name;
  return askInvestor({
    title: 'Sign in to another account?',
    message: `${name || 'Whoever is signed in'} will be signed out on this phone. The PIN and all forms that have not been sent will be gone.`,
    choices: { stay: 'No', replace: 'Yes' },
  });
}

let latest = new AbortController();
let question: ReturnType<typeof askToReplace> | undefined;

/** A newer link finds the question open: the answer is then for that one. */
async function mayReplace() {
  question ??= askToReplace().finally(() => (question = undefined));
  return (await question) === 'replace';
}

/** Signs in with the link that opened the app, or leaves everything as it is. The link opened last counts. */
export async function checkParamsInURL(address?: string | null) {
  try {
    const record = recordInLink(address);
    if (!record || kestraConstants.appType === appTypes.common || !isOfThisDistributor(record)) return;
    latest.abort();
    latest = new AbortController();
    const { signal } = latest;

    const present = await presentClient();
    const isPresent = present === String(record.user_id);
    const isAsked = present !== '' && !isPresent;
    if (signal.aborted || (isAsked && !(await mayReplace())) || signal.aborted) return;

    setAppState({ isGivingWay: isAsked });
    const told = await confirm(record, signal);
    if (told.end !== 'accepted') {
      setAppState({ isGivingWay: false });
      // Nobody waits for a link that has failed, but for what a yes has come to.
      if (isAsked && told.end !== 'gone') tellFailedAct(told);
      return;
    }
    if (AppNavigator.isUserCameOnDashboard) await giveWay();
    if (signal.aborted) return setAppState({ isGivingWay: false });
    logoutActions({ keepsPin: isPresent && (await hasPin()), keepsDrafts: isPresent });
    resetNotices();
    beginSession({ ...told.answer, isSSOLogin: true });
    setAppState({ isByLink: true });
    await AppNavigator.restart();
  } catch (error) {
    console.log('checkParamsInURL error:', error instanceof Error ? error.message : error);
  }
}
