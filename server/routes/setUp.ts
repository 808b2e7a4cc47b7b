/*
 * Gives the app the distributor's look and contact data, the current version and the list of
 * features. No client is looked up; an answer hangs on the distributor's number or on nothing in
 * the request. The look and the contact refuse an unknown number, while the update question
 * answers 0 for it. Both platforms get the same `state.version`, whichever of them asks.
 */
import { accepted, refused, takes, type Endpoints } from '../endpoint';
import { pictureURL } from '../pictures';
import { digits, form, json, optional, per, text, whole } from '../takes';

/** What the app asks about itself and its distributor before anyone has signed in. */
export const setUp: Endpoints = {
  '/kestraN/other/dashboard-view': takes(json({ arn_id: digits }), ({ fields, state }) => {
    const distributor = state.distributor(fields.number('arn_id'));
    return distributor ? accepted(distributor.look) : refused('We do not know this distributor.');
  }),

  '/kestraN/app/app-version': takes(
    json(per('platform', { android: { androidPackageName: text }, iOS: { appId: text } })),
    ({ state }) => accepted({ version: state.version, ios_version: state.version }),
  ),

  '/api/api/force-update-investor': takes(
    form({ arnId: whole, clientId: optional(digits), device_token: optional(text), appVersion: optional(text) }),
    ({ fields, state }) => ({
      status: 1,
      force_update_status: state.distributor(fields.number('arnId'))?.forcesUpdate ? 1 : 0,
    }),
  ),

  '/api/api/agent-contact': takes(form({ agent_id: whole }), ({ fields, state, platform }) => {
    const distributor = state.distributor(fields.number('agent_id'));
    if (!distributor) return refused('We do not know this distributor.');
    // Picked field by field, so that nothing else of the distributor, such as `forcesUpdate`, goes
    // out, and because the app knows some fields by other names: `firm` becomes `name`.
    const { firm, contactPerson, email, mobile, phone, whatsApp, website, address, logo } = distributor;
    return {
      status: 1,
      Data: {
        name: firm,
        ContactPerson: contactPerson,
        email,
        mobile,
        phone,
        whatsAppNo: whatsApp,
        weburl: website,
        address,
        agent_logo: pictureURL(platform, logo),
      },
    };
  }),

  '/api/app-api/mobile-feature-setting': takes(form({ arn_id: whole }), () =>
    accepted([
      { feature_id: 19, feature_name: 'Loan Against MF', mobile_status: 1, web_status: 1 },
      { feature_id: 24, feature_name: 'MF Research', mobile_status: 1, web_status: 1 },
    ]),
  ),
};
