import { isIOS } from '@/config/build';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { videoKYCMenu } from '@/shared/onboarding/steps';
import { fieldsOf, numberOf, textOf, type Fields } from '@/utils/fields';

import type { Accepted } from './papers';
import type { Session } from './provider';

export const lastPage = videoKYCMenu.length - 1;

/** The pages that the provider wants to hear of, in this order. */
const pages = ['identity', 'address', 'bankaccount', 'documents', 'fatca', 'signature', 'photo', 'video', 'contract'];

export interface Place {
  latitude: number;
  longitude: number;
}

/** From where and on what the papers were given. The network's place counts first, a missing one is 0. */
export function forensicsOf(geoLocationData: Fields, device: Place, isAfterContract: boolean) {
  const browserData = {
    browserName: '',
    cookieEnabled: '',
    browserLanguage: '',
    os: '',
    userAgent: '',
    pluginsInstalled: [],
    browserVersion: '',
    screenWidth: '',
    screenHeight: '',
    screenPixelDepth: '',
    screenColorDepth: '',
    deviceInfo: { complete_device_name: '', form_factor: '', is_mobile: true },
    signzyPlatformUsed: '',
    userLat: numberOf(geoLocationData.latitude) || device.latitude,
    userLong: numberOf(geoLocationData.longitude) || device.longitude,
  };
  const named = isAfterContract ? [...pages, 'thankyou'] : pages;
  const entries = named.map((pageName) => [pageName, { geoLocationData, browserData, pageName }]);
  return { type: 'usersData', userData: Object.fromEntries(entries) };
}

/** The finished KYC, as the platform keeps it. */
export function recordOf(accepted: Accepted, { channelObject, onboardingObject, investorObject }: Session) {
  const { identity, address, signatureImageUrl } = accepted;
  const form = fieldsOf(JSON.parse(accepted.kycData || '{}'));
  return {
    arnId: getArnIDforAPI(),
    clientId: getClientIDforAPI(),
    name: identity.name,
    PAN: identity.panNumber,
    DOB: identity.dob,
    email: form.emailId,
    contact: form.mobileNumber,
    occupation: form,
    modeOfHolding: '',
    Gender: form.gender,
    contactAddress: address.address,
    city: address.city,
    pincode: address.pincode,
    state: address.state,
    country: form.citizenshipCountry,
    signatureImage: signatureImageUrl,
    merchantId: investorObject.userId,
    channelId: channelObject.userId,
    accessToken: investorObject.id,
    channelAccessToken: channelObject.id,
    onboardingId: onboardingObject.id,
    source: 'VadaRur',
    appos: isIOS ? 'ios' : 'android',
  };
}

/**
 * Where to go on: where the investor has stopped, but not behind a page whose answers this phone no longer has. Without
 * them the final record would be nobody's.
 */
export function openingPage(saved: number, accepted: Accepted, { onboardingObject, investorObject }: Session) {
  if (!textOf(onboardingObject.id) || !textOf(investorObject.id)) return 0;
  const { identity, address, kycData, signatureImageUrl } = accepted;
  const needed = [
    [1, identity.panNumber],
    [2, address.address],
    [4, kycData],
    [6, signatureImageUrl],
  ] as const;
  const missing = needed.find(([, answer]) => !answer);
  return Math.min(saved, missing ? missing[0] : lastPage);
}
