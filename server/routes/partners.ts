import { accepted, forClient, refused, type Endpoints } from '../endpoint';

const broker = '/kestraN/dollar-bull/v1';

/** Partners whose pages do nearly everything: the broker for US shares, and fixed deposits. */
export const partners: Endpoints = {
  [`${broker}/investor-current-stage`]: forClient('arn_id', 'client_id', (client, { state }) =>
    accepted({ current_stage: state.broker.stageOf(client) }),
  ),

  [`${broker}/generate-investor-token`]: forClient('arn_id', 'client_id', (client, { outside }) =>
    accepted({ redirectUrl: `${outside}/broker?client=${client.id}` }),
  ),

  [`${broker}/investor-portfolio-overview`]: forClient('arn_id', 'client_id', (client, { state }) => {
    const portfolio = state.broker.accountsOf(client);
    return portfolio ? accepted({ data: [{ portfolio }] }) : refused('There is no account yet.');
  }),

  '/kestraN/fixerra/v1/fixerra-channel-partner-optin': ({ fields, outside }) =>
    fields.number('arn_id') === 1042
      ? { status: true, mobileUrl: `${outside}/deposits?investor=` }
      : { status: false, msg: 'This distributor does not offer fixed deposits.' },
};
