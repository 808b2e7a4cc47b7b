import { api } from '@/api/api';
import { getHeaders } from '@/api/headers';
import { API_URLS } from '@/api/urls';
import { kestraConstants } from '@/config/build';
import { exchanges } from '@/config/tables/exchanges';

import { appState, setAppState, type BseNseSetting } from './appState';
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

/** The exchange through which the investor orders; MFU is asked for separately. */
export function getExchangeFromLoginData(record: Partial<LoginRecord> = getLoginData()): '' | 'BSE' | 'NSE' | 'ICEX' {
  if (toId(String(record.BSE_enable))) return exchanges.BSE;
  if (record.NSE_enable) return exchanges.NSE;
  return record.ICEX_enable ? exchanges.ICEX : '';
}

export const getBseNseSetting = () => appState().bseNseSetting;
export const setBseNseSetting = (bseNseSetting: BseNseSetting) => setAppState({ bseNseSetting });

type CodeSet = Record<string, unknown>;

const setOf = (...codes: string[]): CodeSet => Object.fromEntries(codes.map((code) => [code, true]));

const holdingNatures = {
  singleHoldingNature: setOf('Single', 'SI', 'SINGLY', 'S', 'single'),
  jointHoldingNature: setOf('JO', 'Joint', 'J', 'JOINTLY', 'join', 'joint'),
  anyoneSurvivorHoldingNature: setOf(
    'AS',
    'Anyone or Survivor',
    'EITHER OR SURVIVOR',
    'E',
    'anyone or survivor',
    'survivor',
    'ES',
  ),
};

export const getSingleHoldingNature = () => holdingNatures.singleHoldingNature;
export const getJointHoldingNature = () => holdingNatures.jointHoldingNature;
export const getAnyoneSurvivorHoldingNature = () => holdingNatures.anyoneSurvivorHoldingNature;

let isMOHMasterLoaded = false;

/** Refreshes the three holding sets in the background, once per run; a failure leaves what is there. */
export async function fetchBSEMOHMaster() {
  if (isMOHMasterLoaded) return;
  const outcome = await api({ url: API_URLS.bseInvest.mohMaster, method: 'GET', headers: getHeaders() });
  if (outcome.end !== 'reply' || outcome.data?.status !== 1 || !outcome.data.data) return;
  const names = Object.keys(holdingNatures) as (keyof typeof holdingNatures)[];
  const replaced = names.filter((name) => {
    const codes = outcome.data.data[name];
    if (!codes || typeof codes !== 'object' || Object.keys(codes).length === 0) return false;
    holdingNatures[name] = codes;
    return true;
  });
  isMOHMasterLoaded = replaced.length === names.length;
}
