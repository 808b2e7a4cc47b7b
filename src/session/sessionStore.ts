import { kestraConstants } from '@/config/build';
import { exchanges, type ExchangeName } from '@/config/tables/exchanges';

import { appState, setAppState } from './appState';
import { loginRecordOf, type LoginRecord } from './loginRecord';

/** Ids travel as whole numbers; without one it is no number, which a form writes as NaN and JSON as null. */
const toId = (text: string) => Number.parseInt(text, 10);

export const getArnIDforAPI = () => toId(appState().arnID);
/** Whose investors the app speaks to: before sign-in, the build's own distributor's. */
export const getDistributorID = () => getArnIDforAPI() || toId(kestraConstants.arnID);

export const getClientIDforAPI = () => toId(appState().clientID);
export const getClientIDString = () => appState().clientID;

export function getUserDataForAnalytics() {
  const { arnID, clientID } = appState();
  return arnID && clientID ? { arnID, clientID } : null;
}

export const setArnID = (arnID = '') => setAppState({ arnID });
export const setClientID = (clientID = '') => setAppState({ clientID });

export const getLoginData = () => appState().loginData;

/** Takes the record as JSON text, as it is stored. */
export const setLoginData = (text?: string | null) =>
  setAppState({ loginData: loginRecordOf(JSON.parse(text || 'null')) });

/** The exchange through which the investor orders, if there is one. */
export type LoginExchange = ExchangeName | '';

export function getExchangeFromLoginData(record: Partial<LoginRecord> = getLoginData()): LoginExchange {
  if (toId(String(record.BSE_enable))) return exchanges.BSE;
  if (record.NSE_enable) return exchanges.NSE;
  return record.ICEX_enable ? exchanges.ICEX : '';
}
