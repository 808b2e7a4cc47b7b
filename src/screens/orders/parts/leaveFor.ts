import { showAlertWithCustomActions } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { familyChanged } from '@/session/investorRecord';

/** Opens a page of an exchange, on which money may move: what is known of the family's is due from then on. */
export function openExchange(page: string) {
  void familyChanged();
  void openURL(page);
}

/** The same, if the investor agrees. */
export const leaveFor = (exchange: string, page: string) =>
  showAlertWithCustomActions({
    title: 'Are you sure you want to leave the App?',
    message: `You are about to go to the ${exchange}.`,
    actions: [{ text: 'Cancel' }, { text: 'Go', onPress: () => openExchange(page) }],
  });
