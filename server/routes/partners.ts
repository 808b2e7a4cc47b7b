/*
 * Where a partner's own page does the work, the route only hands out a URL under `outside`; the
 * stage and the portfolio of the broker are read from `state.broker` instead. The broker's routes
 * share one body, checked by `clientBy`, from which `forClient` finds the client before the
 * handler runs.
 */
import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import { clientBy, json, oneOf, whole, yesOrNo } from '../takes';

const broker = '/kestraN/dollar-bull/v1';

/** Partners whose pages do nearly everything: the broker for US shares, and fixed deposits. */
export const partners: Endpoints = {
  [`${broker}/investor-current-stage`]: takes(
    json(clientBy('arn_id', 'client_id')),
    forClient('arn_id', 'client_id', (client, { state }) => accepted({ current_stage: state.broker.stageOf(client) })),
  ),

  [`${broker}/generate-investor-token`]: takes(
    json(clientBy('arn_id', 'client_id')),
    forClient('arn_id', 'client_id', (client, { outside }) =>
      accepted({ redirectUrl: `${outside}/broker?client=${client.id}` }),
    ),
  ),

  [`${broker}/investor-portfolio-overview`]: takes(
    json(clientBy('arn_id', 'client_id')),
    forClient('arn_id', 'client_id', (client, { state }) => {
      // No account shows here as a falsy result of `accountsOf`, and becomes a refusal rather than
      // an empty list.
      const portfolio = state.broker.accountsOf(client);
      return portfolio ? accepted({ data: [{ portfolio }] }) : refused('There is no account yet.');
    }),
  ),

  '/kestraN/fixerra/v1/fixerra-channel-partner-optin': takes(
    json({ arn_id: whole, include_data: yesOrNo, isRequestForMobile: oneOf(true) }),
    ({ fields, state, outside }) =>
      state.distributor(fields.number('arn_id'))?.hasMoreToOffer
        ? { status: true, mobileUrl: `${outside}/deposits?investor=` }
        : { status: false, msg: 'This distributor does not offer fixed deposits.' },
  ),
};
