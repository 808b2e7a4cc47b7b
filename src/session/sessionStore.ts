import { api } from '@/api/api';
import { getHeaders } from '@/api/headers';
import { API_URLS } from '@/api/urls';
import { brand } from '@/config/brand';
import { kestraConstants } from '@/config/build';
import { exchanges } from '@/config/tables/exchanges';

import type { LoginRecord } from './loginRecord';

/** The signed-in investor, in memory for the run of the app. */
let arnID = '';
let clientID = '';
let loginData: Partial<LoginRecord> = {};

/** Ids travel as whole numbers; without one it is no number, which a form writes as NaN and JSON as null. */
const toId = (text: string) => Number.parseInt(text, 10);

export const getArnIDforAPI = () => toId(arnID);
export const getClientIDforAPI = () => toId(clientID);
export const getClientIDString = () => clientID;
export const getUserDataForAnalytics = () => (arnID && clientID ? { arnID, clientID } : null);

export function setArnID(id = '') {
  arnID = id;
}

export function setClientID(id = '') {
  clientID = id;
}

export function resetUserData() {
  arnID = '';
  clientID = '';
}

export const getLoginData = () => loginData;

/** Takes the record as JSON text, as it is stored. */
export function setLoginData(text?: string | null) {
  loginData = { ...JSON.parse(text || 'null') };
}

export function resetLoginData() {
  loginData = {};
}

/** The exchange through which the investor orders; MFU is asked for separately. */
export function getExchangeFromLoginData(record: Partial<LoginRecord> = loginData): '' | 'BSE' | 'NSE' | 'ICEX' {
  if (toId(String(record.BSE_enable))) return exchanges.BSE;
  if (record.NSE_enable) return exchanges.NSE;
  return record.ICEX_enable ? exchanges.ICEX : '';
}

export interface AppContent {
  links: { camsOnlineCASRequestLink?: string };
  duzozeMasterData?: unknown;
}

let appContent: AppContent = { links: { camsOnlineCASRequestLink: brand.camsOnlineCASRequestLink } };

export const getAppContent = <Key extends keyof AppContent>(key: Key): AppContent[Key] => appContent[key];

export function setAppContent(entries: Partial<AppContent> = {}) {
  appContent = { ...appContent, ...entries };
}

export interface LayoutNames {
  loginScreen: string;
  dashboardScreen: string;
}

let layoutNames: LayoutNames = {
  loginScreen: kestraConstants.loginScreen,
  dashboardScreen: kestraConstants.dashboardScreen,
};

export const getAppCustomizationData = () => layoutNames;

export function setAppCustomizationData(names: LayoutNames = layoutNames) {
  layoutNames = { ...names };
}

let bseRegCountDown = false;

/** A BSE registration link was sent and waits for the investor's e-mail. */
export const getBSERegCountDown = () => bseRegCountDown;

export function setBSERegCountDown(flag = false) {
  bseRegCountDown = flag;
  return flag;
}

/** The exchange settings that the home screen fetched last. */
export type BseNseSetting = Record<string, any>;

let bseNseSetting: BseNseSetting = {};

export const getBseNseSetting = () => bseNseSetting;

export function setBseNseSetting(setting: BseNseSetting) {
  bseNseSetting = { ...setting };
}

export function resetBseNseSetting() {
  bseNseSetting = {};
}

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
