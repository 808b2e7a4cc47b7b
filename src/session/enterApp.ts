import { AppNavigator } from './navigator';
import { getUserDataForAnalytics } from './sessionStore';

export const hasSession = () => getUserDataForAnalytics() !== null;

/** The only way to the home screen. Without a session, whatever was unlocked or tapped, it leads to the login. */
export const enterApp = () => (hasSession() ? AppNavigator.setShowAuth(false) : AppNavigator.replace('Login'));
