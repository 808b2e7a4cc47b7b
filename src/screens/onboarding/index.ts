import { BSERegistrationScreen } from './bse/BSERegistrationScreen';

export const screens = { BSERegistration: BSERegistrationScreen };
