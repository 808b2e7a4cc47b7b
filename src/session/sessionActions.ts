import { endRequests } from '@/api/requestSession';
import { queryClient } from '@/api/queries';
import { dropAlerts } from '@/platform/alert';
import { deletePapers } from '@/platform/files';
import { endPageRights } from '@/platform/pageRights';
import { giveUpToken } from '@/platform/push';

import { resetSession } from './appState';
import type { LoginRecord } from './loginRecord';
import { setArnID, setClientID, setLoginData } from './sessionStore';
import { asyncStorageKeys as keys, removeStored, save } from './storage';

/** Begins a session on this phone: the next start of the app finds it in storage. */
export function loginActions(record: LoginRecord) {
  // A sign-in link may carry the distributor's id as text; the stored digits are the same either way.
  const [arnID, clientID] = [String(record.agent_id), String(record.user_id)];
  setArnID(arnID);
  setClientID(clientID);
  setLoginData(JSON.stringify(record));
  void save(keys.loginData, record);
  void save(keys.arnID, arnID);
  void save(keys.clientID, clientID);
  for (const flag of [keys.isBSEDone, keys.isKYCDone, keys.isICEXDone, keys.isNSEDone]) void save(flag, false);
}

/** What could not be drawn must not be there at the next start: everything is asked for anew. */
export function forgetReplies() {
  queryClient.getQueryCache().clear();
  removeStored();
}

/**
 * Ends the session: its requests, what was read for it, what it has allowed, its notifications, and what was stored of
 * it. For the same investor's next session the PIN can stay, and so can the drafts with their pictures. Switching the
 * screens is the caller's.
 */
export function logoutActions({ keepsPin = false, keepsDrafts = false } = {}) {
  endRequests();
  dropAlerts();
  endPageRights();
  giveUpToken();
  // Only what was read: a sign-in that is under way signs out first, and stays guarded against a second tap.
  queryClient.getQueryCache().clear();
  resetSession();
  if (!keepsDrafts) deletePapers().catch(() => {});
  removeStored('session', !keepsPin && 'pin', !keepsDrafts && 'draft');
}
