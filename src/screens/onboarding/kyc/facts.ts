import { useState } from 'react';

import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { kycProvider } from '@/config/environment';
import { useAnswer } from '@/session/answers';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';

/** Where the pages of DigiLocker and of the e-sign lead once the investor has finished there. */
const callbacks = {
  KYC_Aadhaar_DIGILocker_CallbackURL: `${kycProvider.digiLockerHost}/digilocker-auth-complete`,
  KYC_ESignAadhaarCallbackURL: `${kycProvider.webDomain}/goToAppForESignPDF`,
};

const callbackPages: Question<typeof callbacks> = {
  url: API_URLS.videoKYCMasterData,
  read({ status, data }) {
    const told = status === 1 ? fieldsOf(data) : {};
    return {
      KYC_Aadhaar_DIGILocker_CallbackURL:
        textOf(told.KYC_Aadhaar_DIGILocker_CallbackURL) || callbacks.KYC_Aadhaar_DIGILocker_CallbackURL,
      KYC_ESignAadhaarCallbackURL: textOf(told.KYC_ESignAadhaarCallbackURL) || callbacks.KYC_ESignAadhaarCallbackURL,
    };
  },
  words: { lost: '' },
};

const networkPlace: Question<Fields> = {
  url: API_URLS.getIPInformation,
  method: 'GET',
  headers: { 'Content-Type': 'application/json' },
  read: (reply) => reply,
  words: { lost: '' },
};

const pause = 30_000;

/** Asks again and again until there is an answer, which then holds as long as the app runs. */
function useSought<Answer>(question: Question<Answer>) {
  const [isThere, setIsThere] = useState(false);
  const { answer } = useAnswer(question, { kept: 'once', every: isThere ? 0 : pause });
  if (answer && !isThere) setIsThere(true);
  return answer;
}

/** What the last steps need to know and nobody has to wait for. */
export const useFacts = () => ({
  callbacks: useSought(callbackPages) ?? callbacks,
  network: useSought(networkPlace) ?? {},
});
