import { BSERegistrationV2Screen } from './BSERegistrationV2Screen';

export const screens = { BSERegistrationV2: BSERegistrationV2Screen };
