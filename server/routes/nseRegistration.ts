import { pincodes, registrationTerms } from '../data/exchange';
import { nseMaster } from '../data/nseMaster';
import type { HoldingMode } from '../data/registrations';
import { forClient, refused, type Endpoints } from '../endpoint';
import { nseRecordFault } from '../onboarding/nseRecord';

/** The way of an investor to an account with NSE. */
export const nseRegistration: Endpoints = {
  '/kestraN/robo-nse/check-access': forClient('arn_id', 'client_id', (client, { state }) => ({
    status: 1,
    NSE_reg_status: state.onboarding.isRegistered(client, 'NSE') ? 1 : 0,
  })),

  'GET /kestraN/robo-nse/robo-nse-master': () => ({ status: 1, dataResponse: nseMaster }),

  '/kestraN/robo-nse/city': ({ fields, state }) => {
    const distributor = state.distributor(fields.number('arn_id'));
    if (distributor?.arn !== fields.text('broker_code')) return refused('We do not know this distributor.');
    const found = pincodes.filter((place) => place.state === fields.text('state_code'));
    return { status: 1, dataResponse: found.map(({ city, pincode }) => ({ city, pincode })) };
  },

  '/kestraN/robo-nse/terms-and-conditions': ({ fields, state }) =>
    state.distributor(fields.number('arn_id'))
      ? { status: 1, tnc: registrationTerms('NSE') }
      : refused('We do not know this distributor.'),

  '/kestraN/robo-nse/advisor-login/v1': forClient('arn_id', 'client_id', (client, { fields, state }) => {
    if (state.onboarding.isRegistered(client, 'NSE')) return refused('This investor is registered with NSE already.');
    const fault = nseRecordFault(fields);
    if (fault) return refused(`NSE has refused the registration: ${fault}`);
    state.onboarding.register(client, 'NSE', fields.text('hold_nature') as HoldingMode);
    return { status: 1, msg: 'You are registered with NSE.' };
  }),
};
