import { localServer } from '@/platform/localServer';

import { brand, type EnvironmentName } from './brand';

export const ENVIRONMENT_TYPES: { [Name in EnvironmentName]: Name } = {
  DEVELOPMENT: 'DEVELOPMENT',
  RELEASE: 'RELEASE',
  STAGING: 'STAGING',
};

export const environment: EnvironmentName = brand.environment;

const baseURL = brand.servers?.[environment] ?? localServer.platform;

/** The platform's address for this build's environment, without a trailing slash. */
export const getBaseURL = () => baseURL;

/** The public service that tells the phone's own address; never on the platform. */
export const ipLookupURL = brand.ipLookupURL ?? `${localServer.outside}/ip`;

/** Who checks the investor's identity. A brand without its own hosts asks the local one. */
export const kycProvider = {
  channelHost: localServer.outside,
  fileHost: localServer.outside,
  digiLockerHost: localServer.outside,
  webDomain: localServer.outside,
  channelEmail: 'kyc@example.com',
  redirectURL: 'https://example.com',
  ...brand.kyc,
};
