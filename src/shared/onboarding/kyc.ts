import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { keyValueStore } from '@/platform/keyValueStore';
import { getLoginData } from '@/session/sessionStore';
import { setKYCStatus } from '@/session/statusFlags';
import { asyncStorageKeys as keys } from '@/session/storage';
import { fieldsOf, textOf } from '@/utils/fields';

/** Where the pages of the video KYC are kept on the phone. The others live as long as the wizard is open. */
export const kycPageKeys = {
  personal: keys.personalInformationData,
  identity: keys.identityInformationData,
  address: keys.addressInformationData,
  correspondance: keys.correspondanceInformationData,
  form: keys.formInformationData,
  fatca: keys.fatcaInformationData,
  accepted: keys.acceptedKYCData,
};

/** The papers are in: what the wizard has kept has served, though it may never have heard so. */
const forgetPages = () => void keyValueStore.removeMany(Object.values(kycPageKeys)).catch(() => {});

const ownPAN = () => textOf(getLoginData().user_pan);

/** Whether the register has verified the investor. A yes is remembered. */
export const kycVerifiedCheck = (): Question<boolean> => ({
  url: API_URLS.checkKYCNew,
  form: { pan: ownPAN() },
  read: ({ status, data }) => (status === 1 ? fieldsOf(data).IsEKYCVerified === 'Y' : undefined),
  notice: ({ status, data }) => {
    if (status !== 1 || fieldsOf(data).IsEKYCVerified !== 'Y') return;
    setKYCStatus(true);
    forgetPages();
  },
});

/** Whether the investor has handed in the papers, "Y" or "N"; the register may take a week to look at them. */
export const kycHandInCheck = (): Question<string> => ({
  url: API_URLS.checkKYCDoneIn7Days,
  form: { panNo: ownPAN() },
  read: ({ status, kycStatus }) => (status ? textOf(kycStatus) : undefined),
  notice: ({ status, kycStatus }) => {
    if (status && kycStatus === 'Y') forgetPages();
  },
});
