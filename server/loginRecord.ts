/*
 * Gathers one flat record from the client, the client's distributor and the state's answers on
 * folios and registrations. Yes and no are written as 1 and 0, except videoKycStatus, which uses Y
 * and N.
 */
import type { Client, Exchange } from './data/people';
import { pictureURL } from './pictures';
import type { State } from './state';

/** The record with which the platform answers a sign-in; phones keep it until they sign out. */
export function loginRecord(client: Client, state: State, platform: string) {
  const distributor = state.distributor(client.distributor)!;
  // A client has one exchange, so at most one of the enable fields is 1: for BSE they read 1, 0,
  // 0. The registration fields are asked separately and do not follow from it.
  const flag = (exchange: Exchange) => (client.exchange === exchange ? 1 : 0);
  const isRegistered = (exchange: Exchange) => (state.onboarding.isRegistered(client, exchange) ? 1 : 0);
  return {
    user_id: client.id,
    agent_id: client.distributor,
    name: client.name,
    Member_type: client.place,
    user_pan: client.pan,
    user_dob: client.born,
    user_email: client.email,
    user_mobile: client.mobile,
    user_address: client.address,
    agent_name: distributor.contactPerson,
    agent_logo: pictureURL(platform, distributor.logo),
    agent_mobile_number: distributor.mobile,
    agent_email_address: distributor.email,
    firm_name: distributor.firm,
    vendrel: state.instantFolioOf(client) ? 1 : 0,
    videoKycStatus: client.kycDone ? 'Y' : 'N',
    BSE_reg_status: isRegistered('BSE'),
    NSE_reg_status: isRegistered('NSE'),
    BSE_enable: flag('BSE'),
    NSE_enable: flag('NSE'),
    ICEX_enable: flag('ICEX'),
  };
}
