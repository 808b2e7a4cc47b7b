import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { useShownMessages } from './shownMessages';
import { ToastView } from './ToastView';

const isIOS = Platform.OS === 'ios';

/** Draws what lies above every screen and pop-up. Alerts are the phone's own. */
export function MessageHost() {
  const { toast } = useShownMessages();
  useEffect(() => {
    // Android reads what is new by itself.
    if (isIOS && toast) AccessibilityInfo.announceForAccessibility(toast.text);
  }, [toast]);
  if (!isIOS) return <ToastView />;
  return toast ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      <ToastView />
    </FullWindowOverlay>
  ) : null;
}

/** On Android a pop-up is a window of its own above the app's, so it draws the toast a second time in the same place. */
export const ToastInModal = () => (Platform.OS === 'android' ? <ToastView /> : null);
