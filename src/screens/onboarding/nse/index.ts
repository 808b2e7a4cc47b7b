import { NSERegistrationScreen } from './NSERegistrationScreen';

export const screens = { NSERegistration: NSERegistrationScreen };
