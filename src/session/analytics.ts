import { analyticsService } from '@/platform/analyticsService';

import { getArnIDforAPI, getClientIDforAPI, getUserDataForAnalytics } from './sessionStore';

const names = [
  'recommended_fund',
  'vendrel',
  'return_calculator_value_changed',
  'mf_report',
  'wealth_report',
  'transactions_portfolio',
  'upcoming_events',
  'live_sip',
  'p_and_l_summary',
  'app_update_check',
  'whats_new_view',
  'go_to_app_or_play_store_for_update',
  'rate_us',
  'logout_action',
  'buy_bse_add_to_cart',
  'buy_nfo_bse_add_to_cart',
  'sell_bse_add_to_cart',
  'transfer_bse_add_to_cart',
  'place_bse_order',
  'bse_terms_and_condition',
  'buy_nse_add_to_cart',
  'buy_nfo_nse_add_to_cart',
  'sell_nse_add_to_cart',
  'transfer_nse_add_to_cart',
  'place_nse_order',
  'nse_terms_and_condition',
  'research',
  'buy_icex_add_to_cart',
  'buy_nfo_icex_add_to_cart',
  'sell_icex_add_to_cart',
  'transfer_icex_add_to_cart',
  'place_icex_order',
  'icex_terms_and_condition',
  'initiate_add_amount_in_duzoze_wallet',
  'withdraw_amount_from_duzoze_wallet',
  'invest_in_fmpp_duzoze',
] as const;

/** The name of every event that screens log; each key is its own value. */
export const analyticsEvents = Object.fromEntries(names.map((name) => [name, name])) as {
  [Name in (typeof names)[number]]: Name;
};

/** Nobody waits for these, and a service that fails must not disturb a screen. */
const quietly = (sending: Promise<void>) => void sending.catch(() => {});

export const setAnalyticsEventsCollectionEnabled = () => quietly(analyticsService.setEnabled(true));

export const logAppOpened = () => quietly(analyticsService.log('app_open', {}));

export const logScreenViewEvent = ({ screen_name = '', screen_class = '' } = {}) =>
  quietly(analyticsService.log('screen_view', { screen_name, screen_class, ...getUserDataForAnalytics() }));

export const analyticsLogEvent = (name = '', parameters: Record<string, unknown> = {}) =>
  quietly(analyticsService.log(name, parameters));

/** Who is signed in, as most named events tell it. */
export const eventIds = () => ({ arnID: getArnIDforAPI(), clientID: getClientIDforAPI() });
