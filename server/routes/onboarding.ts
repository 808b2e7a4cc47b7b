import { countries } from '../data/countries';
import {
  branches,
  guardianRelations,
  nomineeRelations,
  pincodes,
  registrationTerms,
  states,
  taxStatuses,
} from '../data/exchange';
import { instructions } from '../data/instructions';
import type { BankAccount } from '../data/mandates';
import type { Client } from '../data/people';
import type { HoldingMode } from '../data/registrations';
import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import { bseRecord, bseRecordFault } from '../onboarding/bseRecord';
import type { Fields } from '../fields';
import { pictureURL } from '../pictures';
import type { State } from '../state';
import { anyText, clientBy, form, nothing, oneOf, optional, pan, per, text, who, whole, yesOrNo } from '../takes';

const namedExchange = (text: string) => (text === 'icex' ? 'ICEX' : 'BSE');

const ownRecordFault = ({ distributor }: Client, fields: Fields, state: State) =>
  state.distributor(distributor)?.arn === fields.text('arnNo')
    ? bseRecordFault(fields)
    : 'The ARN number is not the distributor’s.';

const no = (msg: string) => ({ status: false, msg });

const accountIn = (fields: Fields): BankAccount => {
  const ifsc = fields.text('neft_ifsc_code_1');
  const bank = branches.find(({ ifscCode }) => ifscCode === ifsc)!.bank.split(',')[0];
  return { bank, number: fields.text('acc_no_1'), ifsc, kind: fields.text('acc_type_1') };
};

const registration = form({ ...who, arnNo: text }, ...bseRecord);

/** How far an investor has come, kept with what each step has brought. */
const step = form(
  { ...who, completedStep: text, stepNo: whole, panNo: pan, email: text },
  per('type', {
    'Video KYC': { channelObject: text, onboardingObject: text, investorObject: text },
    BSE: {
      singleModeOfHolding: yesOrNo,
      arnNumber: text,
      optOut: yesOrNo,
      ...Object.fromEntries(
        ['bseMainData', 'userDetailsData', 'seconduserDetailsData', 'fatcaDetailsData', 'bankDetailsData'].map(
          (name) => [name, optional(text)],
        ),
      ),
    },
  }),
);

/** The registration of an investor at BSE and ICEX, from the masters of its form to the exchange's yes. */
export const onboarding: Endpoints = {
  // The register takes a while to look at what was handed in.
  '/api/api/check-kyc-birla': takes(form({ pan: anyText }), ({ fields, state }) => {
    const client = state.clients.find(({ pan }) => pan === fields.text('pan'));
    return client?.kycDone ? accepted({ IsEKYCVerified: 'Y' }) : refused('The register does not know this PAN.');
  }),

  '/api/robo-advisory/kyc-check-by-pan': takes(form({ panNo: anyText }), ({ fields, state }) => {
    const client = state.clients.find(({ pan }) => pan === fields.text('panNo'));
    return client
      ? { status: 1, kycStatus: client.kycDone || client.kycHandedIn ? 'Y' : 'N' }
      : refused('We do not know this PAN.');
  }),

  '/api/api/save-robo-step-data': takes(
    step,
    forClient('arnId', 'clientId', (_, { fields, state }) => {
      state.onboarding.saveStep(fields);
      return { status: 1 };
    }),
  ),

  '/api/api/robo-step-status': takes(
    form({ ...who, panNo: pan, type: oneOf('Video KYC', 'BSE') }),
    forClient('arnId', 'clientId', (_, { fields, state }) => {
      const step = state.onboarding.step(fields);
      return step ? accepted(step) : refused('This investor has not begun.');
    }),
  ),

  '/api/robo-advisory/check-bse-access': takes(
    form(who),
    forClient('arnId', 'clientId', (client, { state }) => ({
      status: 1,
      clientStatus: state.onboarding.isRegistered(client, 'BSE') ? 3 : 1,
    })),
  ),

  '/api/robo-advisory/check-icex-access': takes(
    form(who),
    forClient('arnId', 'clientId', (client, { state }) => ({
      status: 1,
      clientStatus: state.onboarding.isRegistered(client, 'ICEX') ? 3 : 1,
    })),
  ),

  '/api/robo-advisory/new-robo-check-timestamp': takes(
    form(who),
    forClient('arnId', 'clientId', (client, { state }) => {
      const mail = state.onboarding.mailTo(client);
      if (!mail) return refused('No registration waits for this investor.');
      return accepted({ timestamp: Math.floor(mail.since / 1000), linkExpireInDays: mail.days });
    }),
  ),

  // The exchange goes on sending mails to whoever is new to it.
  '/api/robo-advisory/get-status-robo-bse': takes(
    form(clientBy('arn_id', 'client_id')),
    forClient('arn_id', 'client_id', (client, { state }) => ({
      status: state.onboarding.isNew(client) ? 1 : 0,
    })),
  ),

  'GET /kestraN/bse/bse-instructions': takes(nothing, ({ platform }) =>
    accepted(instructions.map(({ picture, ...page }) => ({ ...page, url: pictureURL(platform, picture) }))),
  ),

  '/api/api/get-bse-tax-status-list': takes(form({ appType: oneOf('robo') }), () => accepted(taxStatuses)),

  '/api/api/get-bse-country-list': takes(nothing, () =>
    accepted(countries.map(({ name, code, fatca_code }) => ({ name, code, fatca_code }))),
  ),

  'GET /kestraN/bse/v2/master-data': takes(nothing, () =>
    accepted({ vendor: 'bse_master', country: countries.map(({ alpha3, name }) => ({ code: alpha3, name })) }),
  ),

  // Who holds alone already can register again, but only together with others.
  '/api/robo-advisory/check-mode-of-holding-allowed': takes(
    form(clientBy('arn_id', 'client_id'), { exchange: optional(oneOf('icex')) }),
    forClient('arn_id', 'client_id', ({ id }, { fields, state }) => {
      const exchange = namedExchange(fields.text('exchange'));
      const holdsAlone = state.registrations.some(
        (known) => known.client === id && known.exchange === exchange && known.holding === 'SI',
      );
      return { status: true, clientStatus: holdsAlone ? 3 : 1 };
    }),
  ),

  'GET /api/robo-advisory/bse-nominee-relationship-master': takes(nothing, () =>
    accepted({ guardianRelation: guardianRelations, nomineeRelationNew: nomineeRelations }),
  ),

  '/api/robo-advisory/get-data-pincode': takes(form({ pincode: text }), ({ fields }) => {
    const found = pincodes.filter(({ pincode }) => pincode.startsWith(fields.text('pincode').trim()));
    const country = { name: 'India', code: '101' };
    const bse = found.map(({ state, ...place }) => ({
      ...place,
      state: { name: states[state], code: state },
      country,
    }));
    return accepted({ bse });
  }),

  '/api/robo-advisory/get-bank-details-by-ifsc-code': takes(form({ ifscCode: text }), ({ fields }) => ({
    status: true,
    data: branches.filter(({ ifscCode }) => ifscCode.startsWith(fields.text('ifscCode').trim().toUpperCase())),
  })),

  '/api/robo-advisory/terms-and-conditions': takes(
    form({ arnId: optional(whole), exchange: optional(oneOf('icex')) }),
    ({ fields }) => ({
      status: true,
      data: [{ Title: 'Terms and conditions', policy: registrationTerms(namedExchange(fields.text('exchange'))) }],
    }),
  ),

  '/api/robo-advisory/robo-activity-monitor': takes(
    form({ arn_id: whole, arn_no: text, exchange: optional(oneOf('icex')) }, ...bseRecord),
    ({ fields, state }) => ({
      status: state.distributor(fields.number('arn_id')) !== undefined,
    }),
  ),

  '/api/robo-advisory/new-robo-register-v2': takes(
    registration,
    forClient('arnId', 'clientId', (client, { fields, state, platform, log }) => {
      const fault = ownRecordFault(client, fields, state);
      if (fault) return { status: false, msg: `BSE has refused the registration: ${fault}` };
      const holding = fields.text('bse_holding') as HoldingMode;
      const token = state.onboarding.register(client, 'BSE', holding, accountIn(fields));
      if (!token) return { status: true, msg: 'You are registered with BSE.' };
      log(`BSE's mail to ${client.userName}: ${platform}/confirm-registration?token=${token}`);
      return { status: true, msg: 'BSE has your papers. Please confirm the mail that it has sent you.' };
    }),
    no,
  ),

  '/api/robo-advisory/registration-new-icex': takes(
    registration,
    forClient('arnId', 'clientId', (client, { fields, state }) => {
      const fault = ownRecordFault(client, fields, state);
      if (fault) return { status: false, msg: `ICEX has refused the registration: ${fault}` };
      state.onboarding.register(client, 'ICEX', fields.text('bse_holding') as HoldingMode, accountIn(fields));
      return { status: true, msg: 'You are registered with ICEX.' };
    }),
    no,
  ),
};
