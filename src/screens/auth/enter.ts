import { ifSet } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { showToast } from '@/components/messages';
import { fetchMobileFeatureSettings } from '@/session/featureSettings';
import { logoutActions } from '@/session/sessionActions';
import type { LoginRecord } from '@/session/loginRecord';
import { AppNavigator } from '@/session/navigator';
import { getClientIDString } from '@/session/sessionStore';
import { beginSession, isOfThisDistributor } from '@/session/signIn';
import { fieldsOf, textOf } from '@/utils/fields';
import { waitFor } from '@/utils/timing';

/** The record of who signs in. Without its two ids it lets nobody in. */
export const readLogin = ifSet(({ data }) => {
  const record = fieldsOf(data);
  return textOf(record.user_id) && textOf(record.agent_id) ? (record as unknown as LoginRecord) : undefined;
});

/** Where every sign-in of these screens ends: the session begins, and the investor sets a PIN for it. */
export async function enter(record: LoginRecord) {
  beginSession(record);
  void fetchMobileFeatureSettings();
  if (await AppNavigator.navigate('SetPIN')) showToast('You are successfully logged in');
}

/**
 * Enters in the place of whoever was signed in before; storage gets a moment to forget them. Who only forgot the PIN
 * finds the drafts again.
 */
export async function enterInstead(record: LoginRecord) {
  logoutActions({ keepsDrafts: String(record.user_id) === getClientIDString() });
  const session = currentSession();
  await waitFor(0.3);
  // Somebody may have come in by a sign-in link in the meantime.
  if (session !== currentSession()) return;
  if (isOfThisDistributor(record)) await enter(record);
  else showToast('Please enter correct username/email id and password.');
}
