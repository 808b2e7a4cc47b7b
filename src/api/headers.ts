import { brand, buildVersion } from '@/config/brand';
import { isIOS, kestraConstants } from '@/config/build';
import { installedApp } from '@/platform/device';

export const appVersion = installedApp.version ?? buildVersion;
export const bundleId = installedApp.bundleId ?? brand.bundleId;

/** What every request to the platform says of the app that sends it. */
export const getZentaroHeaders = () => ({
  'app-type': kestraConstants.appType,
  'app-version': appVersion,
  'app-bundle-id': bundleId,
  'app-platform': isIOS ? 'ios' : 'android',
});

export const getHeaders = ({ contentType }: { contentType?: string } = {}) => ({
  'Content-Type': contentType || 'application/json',
});

export const kycHeaders = (authorization = ''): Record<string, string> => ({
  ...getHeaders(),
  ...(authorization && { Authorization: authorization }),
});
