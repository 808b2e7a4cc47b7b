import { showAlert, showToast } from '@/components/messages';
import { AppNavigator } from '@/session/navigator';
import type { RouteName } from '@/session/routes';
import { arrivedAsBefore, type Sent } from '@/shared/sendOnce';

export const tellProblem = () => showToast('Problem in submitting register request', 2, 'center', true);

/**
 * Tells what has become of a registration. One that is through leads home from its wizard, which may have been opened
 * anew while the exchange took its time; who is elsewhere by then stays there.
 */
export async function endRegistration(sent: Sent<string>, wizard: RouteName, onDone: () => void) {
  if (sent.end === 'refused') {
    showAlert({ title: 'Message', message: sent.message || 'Your registration was not accepted. Please try again.' });
  }
  if (sent.end === 'lost') tellProblem();
  if (sent.end !== 'accepted' && sent.end !== 'arrived') return;
  onDone();
  if (AppNavigator.shows(wizard)) await AppNavigator.navigate('Dashboard');
  if (sent.end === 'arrived' && sent.isOther) {
    return showAlert({ title: 'Your registration', message: arrivedAsBefore });
  }
  const message = sent.end === 'accepted' ? sent.answer : 'Your registration has reached the exchange.';
  if (message) showAlert({ title: 'Message', message });
}
