import { analyticsEvents, analyticsLogEvent, eventIds } from './analytics';
import { resetNotices } from './appState';
import { logoutActions } from './sessionActions';
import { AppNavigator } from './navigator';

/** Signs out at the investor's own wish. The ids go with the event, so it is logged while they are still there. */
export function logout() {
  void AppNavigator.setShowAuth(true);
  analyticsLogEvent(analyticsEvents.logout_action, eventIds());
  resetNotices();
  logoutActions();
}
