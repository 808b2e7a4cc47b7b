import { brand } from '../brand';

/** The kinds of onboarding whose steps the platform keeps for a client. */
export const onboardingProcess = { videoKYC: 'Video KYC', bse: 'BSE', nse: 'NSE' } as const;

/** With `optOut`, registration does not wait until the investor has confirmed the exchange's e-mail. */
export const bseConstants = { optOut: brand.bseOptOut ?? false };
