import { accepted, forClient, refused, type Endpoints } from '../endpoint';
import { channelLogin } from '../kyc/provider';

type Values = Record<string, unknown>;

/** What the platform does of the identity check: the login for the provider, its pages, and the finished record. */
export const kyc: Endpoints = {
  'GET /kestraN/KYC/getCredentials': ({ state }) =>
    accepted({
      channel_login_username: channelLogin.username,
      channel_login_password: channelLogin.password,
      byPassCaptcha: !state.kyc.asksCaptcha,
    }),

  '/kestraN/app/video-kyc-master-data': ({ outside }) =>
    accepted({
      KYC_ESignAadhaarCallbackURL: `${outside}/goToAppForESignPDF`,
      KYC_Aadhaar_DIGILocker_CallbackURL: `${outside}/digilocker-auth-complete`,
    }),

  '/api/api/save-video-kyc-data': forClient('arnId', 'clientId', (client, { fields, state }) => {
    const record = JSON.parse(fields.text('kycData')) as Values;
    const onboarding = state.kyc.onboardings.find(({ id }) => id === record.onboardingId);
    if (!onboarding?.isVerified) return refused('The identity check has not been finished.');
    const names = ['name', 'DOB', 'email', 'contact', 'contactAddress', 'city', 'pincode', 'state', 'signatureImage'];
    const missing = names.find((name) => !record[name]);
    if (missing) return refused(`The record lacks ${missing}.`);
    if (record.PAN !== client.pan) return refused('These papers belong to somebody else.');
    client.kycHandedIn = true;
    return { status: 1, msg: 'Your papers have arrived.' };
  }),
};
