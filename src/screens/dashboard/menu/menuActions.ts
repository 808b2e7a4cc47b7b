import { showAlert, showAlertWithCustomActions } from '@/components/messages';
import { brand, type ClientContent } from '@/config/brand';
import { isIOS, kestraConstants, storeURL } from '@/config/build';
import { openURL } from '@/platform/openURL';
import { share } from '@/platform/share';
import { analyticsEvents, analyticsLogEvent, eventIds } from '@/session/analytics';
import { logout } from '@/session/logout';
import { getLoginData } from '@/session/sessionStore';

import { ratingChoices, shareText } from './menu';

function rateAction() {
  void openURL(storeURL);
  analyticsLogEvent(analyticsEvents.rate_us, eventIds());
}

/** Asks for a rating in the store, or wherever the client firm wants one. */
export function askForRating(choices: ClientContent['Rate']) {
  if (!choices) {
    showAlert({
      title: 'Rate Our App',
      message: `Please take a moment to rate us on ${isIOS ? 'App' : 'Play'} Store.`,
      buttonCancel: 'Later',
      primaryButton: 'Rate',
      action: rateAction,
    });
    return;
  }
  const askAgain = (title: string, actionTitle: string, url: string) =>
    showAlert({ title, buttonCancel: 'Later', primaryButton: actionTitle, action: () => openURL(url) });
  showAlertWithCustomActions({
    title: 'Rate Us',
    message: 'Please take a moment to rate:',
    actions: ratingChoices(choices).map(({ title, actionTitle, url }) => ({
      text: title,
      onPress: url ? () => setTimeout(askAgain, 300, title, actionTitle, url) : rateAction,
    })),
  });
}

export const shareApp = () =>
  share({
    title: `${brand.displayName} - Helps Investors Invest`,
    text: shareText(getLoginData(), isIOS ? '' : kestraConstants.playStoreURL),
    link: storeURL,
  });

export const askForLogout = () =>
  showAlertWithCustomActions({
    title: 'Logout',
    message: 'Are you sure you want to logout?',
    actions: [{ text: 'OK', style: 'destructive', onPress: logout }, { text: 'Cancel' }],
  });
