import { pincodes, registrationTerms } from '../data/exchange';
import { nseMaster } from '../data/nseMaster';
import type { HoldingMode } from '../data/registrations';
import { forClient, refused, takes, type Endpoints } from '../endpoint';
import { nseRecord, nseRecordFault } from '../onboarding/nseRecord';
import { clientBy, form, json, nothing, text, whole } from '../takes';

const unknownDistributor = refused('We do not know this distributor.');

/** The way of an investor to an account with NSE. */
export const nseRegistration: Endpoints = {
  '/kestraN/robo-nse/check-access': takes(
    json({ arn_id: whole, client_id: whole }),
    forClient('arn_id', 'client_id', (client, { state }) => ({
      status: 1,
      NSE_reg_status: state.onboarding.isRegistered(client, 'NSE') ? 1 : 0,
    })),
  ),

  'GET /kestraN/robo-nse/robo-nse-master': takes(nothing, () => ({ status: 1, dataResponse: nseMaster })),

  '/kestraN/robo-nse/city': takes(json({ arn_id: whole, broker_code: text, state_code: text }), ({ fields, state }) => {
    const distributor = state.distributor(fields.number('arn_id'));
    if (distributor?.arn !== fields.text('broker_code')) return unknownDistributor;
    const found = pincodes.filter((place) => place.state === fields.text('state_code'));
    return { status: 1, dataResponse: found.map(({ city, pincode }) => ({ city, pincode })) };
  }),

  '/kestraN/robo-nse/terms-and-conditions': takes(json({ arn_id: whole }), ({ fields, state }) =>
    state.distributor(fields.number('arn_id')) ? { status: 1, tnc: registrationTerms('NSE') } : unknownDistributor,
  ),

  '/kestraN/robo-nse/advisor-login/v1': takes(
    form(clientBy('arn_id', 'client_id'), { broker_code: text }, nseRecord),
    forClient('arn_id', 'client_id', (client, { fields, state }) => {
      if (state.onboarding.isRegistered(client, 'NSE')) return refused('This investor is registered with NSE already.');
      if (state.distributor(client.distributor)?.arn !== fields.text('broker_code')) return unknownDistributor;
      const fault = nseRecordFault(fields);
      if (fault) return refused(`NSE has refused the registration: ${fault}`);
      state.onboarding.register(client, 'NSE', fields.text('hold_nature') as HoldingMode, {
        bank: nseMaster.bank.find(({ bank_code }) => bank_code === fields.text('bank_name'))!.bank_name,
        number: fields.text('acc_no'),
        ifsc: fields.text('ifsc_code'),
        kind: fields.text('acc_type'),
      });
      return { status: 1, msg: 'You are registered with NSE.' };
    }),
  ),
};
