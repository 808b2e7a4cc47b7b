/*
 * Supplies what the app needs to run an identity check with the provider and takes the finished
 * record back. The app fetches the login and the callback pages, and at the end hands in a record
 * that names an onboarding kept in state.kyc. Only a verified onboarding and a matching PAN mark
 * the client as done.
 */
import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import { finished } from '../kyc/forms';
import { channelLogin } from '../kyc/provider';
import { nothing } from '../takes';

type Values = Record<string, unknown>;

/** What the platform does of the identity check: the login for the provider, its pages, and the finished record. */
export const kyc: Endpoints = {
  'GET /kestraN/KYC/getCredentials': takes(nothing, ({ state }) =>
    accepted({
      channel_login_username: channelLogin.username,
      channel_login_password: channelLogin.password,
      byPassCaptcha: !state.kyc.asksCaptcha,
    }),
  ),

  '/kestraN/app/video-kyc-master-data': takes(nothing, ({ outside }) =>
    accepted({
      KYC_ESignAadhaarCallbackURL: `${outside}/goToAppForESignPDF`,
      KYC_Aadhaar_DIGILocker_CallbackURL: `${outside}/digilocker-auth-complete`,
    }),
  ),

  '/api/api/save-video-kyc-data': takes(
    finished,
    forClient('arnId', 'clientId', (client, { fields, state }) => {
      // The record arrives as JSON text inside a form field, so it has to be parsed before its
      // fields can be read.
      const record = JSON.parse(fields.text('kycData')) as Values;
      const onboarding = state.kyc.onboardings.find(({ id }) => id === record.onboardingId);
      // An unknown onboarding id and an unfinished check get the same refusal.
      if (!onboarding?.isVerified) return refused('The identity check has not been finished.');
      if (record.PAN !== client.pan) return refused('These papers belong to somebody else.');
      // Set only after both checks, so a refused record leaves the client unchanged.
      client.kycHandedIn = true;
      return { status: 1, msg: 'Your papers have arrived.' };
    }),
  ),
};
