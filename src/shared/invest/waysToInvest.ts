import { ifSet, orNone, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { commonError, showAlert } from '@/components/messages';
import type { ExchangeName } from '@/config/tables/exchanges';
import { fetchAnswer, refetchAnswer } from '@/session/answers';
import { getArnIDforAPI, getClientIDforAPI, getExchangeFromLoginData } from '@/session/sessionStore';
import { fieldsOf, messageOf, textOf, textsIn, type Fields } from '@/utils/fields';

/** What the distributor and this investor may do through one exchange. */
export interface ExchangeSetting {
  mayOrder: boolean;
  mayRedeem: boolean;
  /** NSE alone puts an investor's registration to rest, … */
  isActive: boolean;
  /** … and says why. */
  restReason?: string;
}

export type ExchangeSettings = Partial<Record<ExchangeName, ExchangeSetting>>;

const npsLinks = ['subscriberLink', 'npsAdditionalPurchaseLink', 'npsSIPLink'] as const;

/** The distributor's pages of the National Pension System. */
export type NpsLinks = Record<(typeof npsLinks)[number], string>;

/** All that one reply tells of the ways to invest. */
export interface InvestSettings extends ExchangeSettings {
  NPS?: NpsLinks;
}

/** What the investor may do through MFU. */
export interface MfuStatus {
  mayOrder: boolean;
  mayRedeem: boolean;
}

declare module '@/session/routes' {
  interface RouteParams {
    BSEInvestNow: ExchangeSetting;
    ICEXInvestNow: ExchangeSetting;
    NSEInvestNow: ExchangeSetting;
    MFUDashboard: MfuStatus;
  }
}

/** A flag is on as the number 1 alone; an exchange that the reply does not name has no setting. */
function settingOf(part: unknown, exchange: 'bse' | 'nse' | 'icex'): ExchangeSetting | undefined {
  if (!part) return undefined;
  const flags = fieldsOf(part);
  const isOn = (flag: string) => flags[exchange + flag] === 1;
  const { nseClientIinActiveStatusSetting: activity, nseClientIinMsgStatusSetting: reason } = flags;
  return {
    mayOrder: isOn('AllowToArnId') && isOn('ClientDeskSetting'),
    mayRedeem: isOn('ClientDeskRedemptionSetting'),
    isActive: exchange !== 'nse' || activity === 1,
    restReason: exchange === 'nse' && activity === 0 ? textOf(reason) : undefined,
  };
}

export const notEnabled = {
  title: 'Message',
  message: 'Mutual Fund Investment is not enabled to you. Kindly contact your Mutual Fund Distributor.',
};

const settingsOf = ({ data }: Fields): InvestSettings => {
  const { bseData, nseData, icexData, npsData } = fieldsOf(data);
  const nps = fieldsOf(npsData);
  return {
    BSE: settingOf(bseData, 'bse'),
    NSE: settingOf(nseData, 'nse'),
    ICEX: settingOf(icexData, 'icex'),
    NPS: nps.npsAllowToArnId === 1 ? textsIn(nps, npsLinks) : undefined,
  };
};

/** Through which exchanges this investor may order. */
export const exchangeSettings = (): Question<InvestSettings> => ({
  url: API_URLS.checkBSEAndNSEEnable,
  form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI() },
  read: ifSet(settingsOf),
  notice: (reply) => {
    if (!reply.status) showAlert({ ...notEnabled, message: messageOf(reply) || notEnabled.message });
  },
  words: { refused: '' },
});

/**
 * Whether this investor may order through MFU besides; null for who has none. Nobody is told when that cannot be found
 * out.
 */
export const mfuStatus = (clientId: string | number = getClientIDforAPI()): Question<MfuStatus | null> => ({
  url: API_URLS.mfu.getMfuData,
  json: { arn_id: getArnIDforAPI(), client_id: clientId },
  read: orNone<MfuStatus | null>(null, ({ data }) => {
    const { allow_txn, allow_redemption } = fieldsOf(data);
    return data ? { mayOrder: allow_txn === '1', mayRedeem: allow_redemption === '1' } : undefined;
  }),
  words: { refused: '', lost: '' },
});

/** For whoever depends on it: there a lost reply is told, and is no "none". */
export const neededMfuStatus = (clientId?: string) => ({ ...mfuStatus(clientId), words: { refused: commonError } });

/** At a tap, unless enough is known. Who has no exchange has MFU alone: there a former "none" is asked for once more. */
export async function findMfu(known: MfuStatus | null | undefined, clientId?: string) {
  const exchange = getExchangeFromLoginData();
  if (known || (exchange && known === null)) return known;
  return exchange ? fetchAnswer(mfuStatus(clientId)) : refetchAnswer(neededMfuStatus(clientId));
}
