import { ownNames } from '@/config/tables/table';
import { deletePath, namesInFolder } from '@/platform/files';
import { save } from '@/session/storage';
import { rememberColor } from '@/theme/chartColors';
import { getFolioName, getFolioNameForMFU, newFolio, newFolioInMFU } from '@/utils/folios';
import { dayText, fullDateText } from '@/utils/storedDates';

/*
 * What is agreed with the platform and its partners, and what the app finds its way without at present: kept together for
 * whoever needs it next, who takes it from here to where it belongs.
 */

export const mfuScreens = {
  dashboard: 'MFUDashboard',
  purchaseSIP: 'MFUPurchaseSIP',
  topSchemes: 'MFUTopSchemes',
  buyNFO: 'MFUBuyNFO',
  buyNFOCart: 'buyNFOAddToCart',
  myHoldings: 'MFUMyHoldings',
  schemeDetail: 'MFUSchemeDetail',
  addToCart: 'MFUAddToCart',
  redemptionCart: 'MFURedemptionAddToCart',
  switchAndStpCart: 'MFUSwitchAndStpAddToCart',
  checkout: 'MFUCheckout',
  transactionLogs: 'MFUTransactionLogs',
} as const;

export const fabitScreenNames = {
  ipoList: 'IPOList',
  ipoDetail: 'IPODetail',
  ipoCheckout: 'IPOCheckout',
  myHoldings: 'IPOHoldings',
  ipoDashboard: 'IPODashboard',
  addWithdrawFund: 'IPOAddWithdrawFund',
  holdingDetail: 'HoldingDetail',
  buySellHolding: 'BuySellHoldin',
  myProfile: 'MyProfile',
  newFabitScreen: 'NewFabitScreen',
} as const;

/** Messages between screens that are open at the same time. */
export const eventsType = ownNames('mfReportUpdated', 'liveSipUpdated', 'mandateList');

/** For requests whose body is JSON. */
export const headerJson = { 'Content-Type': 'application/json' };

export const transactionLogSchemeTypes = {
  ...ownNames('purchase', 'lumpsum', 'sip', 'redemption', 'switch', 'swp', 'stp'),
  nfo: 'NFO',
} as const;

export const transactionLogTypes = ownNames('Approved', 'Created', 'Rejected', '', 'Pending', 'Checked');

/** The types as the platform writes them into order logs. */
export const transactionTypesForLogs = {
  purchase: 'Purchase',
  swp: 'Swp',
  sipCancelled: 'SIP Cancelled',
  stpAmc: 'Stp Amc',
  switch: 'Switch',
  redemption: 'Redemption',
  sip: 'Sip',
  nfoLumpsum: 'Nfo-Lumpsum',
};

export const agreedColors = {
  red: 'red',
  buttonGreen: '#709f10',
  appGray: '#38454E',
  appPrimaryLightColor: '#b3cce3',
  appSecondryLightColor: '#cfdab7',
  tabbackground: '#74B2AA',
  loaderBlack: '#1b1919',
  graphViolet: '#8085E9',
  graphGreen: '#709f10',
  equityShow: '#A6CDC8',
  sectorShow: '#9DACC3',
  debtShow: '#92969F',
  tabBarGreen: '#28a345',
  pistaGreen: '#73ba82',
  whatsAppGreen: '#28a933',
  grayDark: '#444',
  grayLine: '#dbe1e9',
  greenBg: '#122732',
  sanJuan: '#2F5265',
  aquaHaze: '#E3EDF0',
  limeade: '#639008',
  regentGray: '#7F97A1',
  babyBlue: '#DAFEFF',
  malachite: '#0ECA6D',
  usEquityBlue: '#08377D',
  whisper: '#F7F8FB',
  offWhite: '#FBFBFB',
  greyBackgroundLight: '#F2F2F2',
  green: 'green',
  fabitsSubName: '#3E3E3E',
  fabitSubHeadings: '#777777',
  fabitApplyBtn: '#78BE3D',
  fabitApplyTxt: '#11804D',
  fabitListBgColor: '#F4F6F6',
  fabitDetailCard: '#F8F8F8',
  fabitPdfBg: '#E3F2FF',
  fabitPdfText: '#0355A1',
  fabitDownloadText: '#7B7A7A',
  fabitClickHereText: '#0355A1',
  fabitAlreadyAppliedButton: '#DCF7C5',
  fabitClosedText: '#6C757D',
  fabitCheckoutValueBG: '#F0F0F0',
  fabitCheckoutSubColor: '#666666',
  fabitTopTabScrollBG: '#E7E7E7',
  fabirAddWithdrowGreen: '#64AB28',
  fabirAddWithdrowRed: '#EB2C31',
  fabitAddWithdrawInputBorder: '#C9C9C9',
  fabitAddWithdrawInputTitle: '#999999',
  fabitDivider: '#CCCCCC',
  fabitAddWithdrawInputText: '#363535',
  fabitHoldingProfitText: '#0355A1',
};

export const generateRandomColor = (opacity = 1) => {
  const parts = Array.from('rgb', () => Math.floor(Math.random() * 256));
  return opacity === 1 ? `rgb(${parts})` : `rgba(${[...parts, opacity]})`;
};

export const getRandomColor = (opacity = 1, key: number | string = 0) =>
  rememberColor(`${opacity}/${key}`, () => generateRandomColor(opacity));

interface PickedPicture {
  height?: number;
  width?: number;
  type?: string;
  uri?: string;
  fileName?: string | null;
  fileSize?: number;
}

/** The first picture of a picker's answer; an empty record when there is none. */
export const imagePickerResponseHandler = (response: { assets?: PickedPicture[] | null } = {}): PickedPicture => {
  const picture = response.assets?.[0];
  if (!picture) return {};
  const { height, width, type, uri, fileName, fileSize } = picture;
  return { height, width, type, uri, fileName, fileSize };
};

type CachedFiles = { isFile: true; dirPath: string } | { isFile?: false; dirPath: string; fileName: string };

/** Deletes a path with all that it holds, or those entries of a folder whose name contains `fileName`. */
export const deleteSignImagesFromCache = async (files: CachedFiles) => {
  const { dirPath } = files;
  if (files.isFile) return deletePath(dirPath);
  for (const name of await namesInFolder(dirPath)) {
    if (name.includes(files.fileName)) await deletePath(`${dirPath}/${name}`);
  }
};

export const addDaysInTimeStamp = ({ timeStamp = 0, days = 1 }) => timeStamp + days * 86_400_000;

/** Notes this moment. */
export const saveDateInLocalForKey = (key = '') => save(key, fullDateText());

/** Notes this day. */
export const saveDateForDayCheckInLocalForKey = (key = '') => save(key, dayText());

// For lists that hold the choice of a new folio themselves: they are changed in place.
const putFirst = <Folio>(list: Folio[], entry: Folio) => {
  list.unshift(entry);
  return list;
};

export const addCreateFolioOptionInList = <Folio extends { folioNo: string }>(list: Folio[]) =>
  putFirst(list, { folioNo: newFolio } as Folio);
export const addCreateNSEFolioOptionInList = <Folio extends { folioNumber: string }>(list: Folio[]) =>
  putFirst(list, { folioNumber: newFolio } as Folio);
export const addCreateFolioOptionForMFUInList = <Folio extends { folioNo: string }>(list: Folio[]) =>
  putFirst(list, { folioNo: newFolioInMFU } as Folio);

export const getNSEFolioName = getFolioName;

/** The way back from a folio's name. */
export const getFolioID = (name: string) => (name === getFolioName(newFolio) ? newFolio : name);
export const getFolioIDForMFU = (name: string) => (name === getFolioNameForMFU(newFolioInMFU) ? newFolioInMFU : name);

export const getNumberInLocaleString = (value: number | string | null = 0) =>
  typeof value === 'string' ? value : (value || 0).toLocaleString('en-IN');

/** One field of the last record in which another field has this value. */
export const getDataFromCompareValue = <Item extends object, Result extends keyof Item>(
  list: readonly Item[] | null | undefined,
  value: unknown,
  compareKey: keyof Item,
  resultKey: Result,
): Item[Result] | '' => list?.filter((item) => item[compareKey] === value).at(-1)?.[resultKey] ?? '';

/** What a refused reply says, under the first of its names; nothing when it has no message. */
export const showApiMessages = (reply: object): string | undefined => {
  const fields = reply as Record<string, unknown>;
  const key = ['msg', 'message', 'messages'].find((name) => name in fields);
  const message = key && fields[key];
  return typeof message === 'string' ? message : JSON.stringify(message);
};
