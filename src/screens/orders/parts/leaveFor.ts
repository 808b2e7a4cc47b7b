import { showAlertWithCustomActions } from '@/components/messages';
import { openURL } from '@/platform/openURL';

/** Opens a page of the exchange in the browser, if the investor agrees. */
export const leaveFor = (exchange: string, page: string) =>
  showAlertWithCustomActions({
    title: 'Are you sure you want to leave the App?',
    message: `You are about to go to the ${exchange}.`,
    actions: [{ text: 'Cancel' }, { text: 'Go', onPress: () => void openURL(page) }],
  });
