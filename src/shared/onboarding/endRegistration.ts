import { showAlert, showToast } from '@/components/messages';
import { AppNavigator } from '@/session/navigator';
import type { Sent } from '@/shared/sendOnce';

/** Tells what has become of a registration. One that is through leads home, unless the investor has gone elsewhere. */
export async function endRegistration(sent: Sent<string>, isInFront: () => boolean, onDone: () => void) {
  if (sent.end === 'refused') showAlert({ title: 'Message', message: sent.message });
  if (sent.end === 'lost') showToast('Problem in submitting register request');
  if (sent.end !== 'accepted' && sent.end !== 'arrived') return;
  onDone();
  if (isInFront()) await AppNavigator.navigate('Dashboard');
  const message = sent.end === 'accepted' ? sent.answer : 'Your registration has reached the exchange.';
  if (message) showAlert({ title: 'Message', message });
}
