import { storeURL } from '@/config/build';
import { openURL } from '@/platform/openURL';
import { analyticsEvents, analyticsLogEvent } from '@/session/analytics';

import { showAlert } from './messages';

/** Offers the store's newer version. The parameters go with the event that tells of a visit to the store. */
export const askForUpdate = (eventParameters?: Record<string, unknown>) =>
  showAlert({
    title: 'New Update Available...',
    message: 'Please update app for better experience.',
    buttonCancel: 'Later',
    primaryButton: 'Update',
    action() {
      void openURL(storeURL);
      analyticsLogEvent(analyticsEvents.go_to_app_or_play_store_for_update, eventParameters);
    },
  });
