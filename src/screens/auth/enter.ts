import { currentOwner } from '@/api/requestOwner';
import { showToast, toastForCommonError } from '@/components/messages';
import { fetchMobileFeatureSettings } from '@/session/featureSettings';
import { logoutActions } from '@/session/loginActions';
import type { LoginRecord } from '@/session/loginRecord';
import { AppNavigator } from '@/session/navigator';
import { beginSession, isOfThisDistributor } from '@/session/signIn';
import { waitFor } from '@/utils/timing';

/** Where every sign-in of these screens ends: the session begins, and the investor sets a PIN for it. */
export async function enter(record: LoginRecord) {
  beginSession(record);
  fetchMobileFeatureSettings();
  if (await AppNavigator.navigate('SetPIN')) showToast('You are successfully logged in');
}

/** Enters in the place of whoever was signed in before; storage gets a moment to forget them. */
export async function enterInstead(record: LoginRecord) {
  logoutActions();
  const owner = currentOwner();
  await waitFor(0.3);
  // Somebody may have come in by a sign-in link in the meantime.
  if (owner !== currentOwner()) return;
  if (isOfThisDistributor(record)) await enter(record);
  else showToast('Please enter correct username/email id and password.');
}

/** Shows what the platform says; a refusal without a word is none of the platform's. */
export const showReply = (text?: string) => (text ? showToast(text) : toastForCommonError());
