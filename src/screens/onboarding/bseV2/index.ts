import { BSERegistrationV2Screen } from './BSERegistrationV2Screen';

/**
 * No screen leads here: the platform takes no registration over the exchange's second interface yet. Until it does,
 * investors register in `@/screens/onboarding`.
 */
export const screens = { BSERegistrationV2: BSERegistrationV2Screen };
