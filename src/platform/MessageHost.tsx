import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { useShownMessages } from './shownMessages';
import { ToastView } from './ToastView';

/** Draws what lies above every screen and pop-up. Alerts are the phone's own. */
export function MessageHost() {
  const { toast } = useShownMessages();
  if (Platform.OS !== 'ios') return <ToastView />;
  return toast ? (
    <FullWindowOverlay>
      <ToastView />
    </FullWindowOverlay>
  ) : null;
}

/** On Android a pop-up is a window of its own above the app's, so it draws the toast a second time in the same place. */
export const ToastInModal = () => (Platform.OS === 'android' ? <ToastView /> : null);
