import { analyticsEvents, analyticsLogEvent, eventIds } from '@/session/analytics';
import { logoutActions } from '@/session/loginActions';
import { AppNavigator } from '@/session/navigator';

import { appContextRef } from './appContext';

/** Signs out at the investor's own wish. The ids go with the event, so it is logged while they are still there. */
export function logout() {
  AppNavigator.setShowAuth(true);
  analyticsLogEvent(analyticsEvents.logout_action, eventIds());
  appContextRef.current?.resetState();
  logoutActions();
}
