import type { Fault } from '@/components/messages';
import type { ExchangeName } from '@/config/tables/exchanges';
import type { LoginExchange } from '@/session/sessionStore';
import { notEnabled, type ExchangeSetting, type ExchangeSettings, type MfuStatus } from '@/shared/invest/waysToInvest';

/** Where a tap on "Mutual Fund" leads: into an exchange, to the choice between it and MFU, or nowhere. */
export type Road = { opens: ExchangeName; with: ExchangeSetting } | 'choice' | { fault: NonNullable<Fault> };

export const isRefusal = (road: Road) => road !== 'choice' && 'fault' in road;

const alert = (text: string): Road => ({ fault: { title: 'Message', alert: text } });

/** The road into an exchange, once it is the one. */
export const roadInto = (exchange: ExchangeName, setting: ExchangeSetting | undefined): Road =>
  setting?.mayOrder && setting.isActive ? { opens: exchange, with: setting } : alert(notEnabled.message);

export function mutualFundRoad(
  exchange: LoginExchange,
  settings: ExchangeSettings | undefined,
  mfu: MfuStatus | null | undefined,
): Road {
  if (!exchange) {
    if (mfu) return 'choice';
    return { fault: 'You have not alloted any exchange.\nPlease contact your Mutual Fund Distributor' };
  }
  const setting = settings?.[exchange];
  if (!setting) return alert('Data not found please pull down to refresh data.');
  if (mfu && exchange !== 'ICEX') return 'choice';
  if (setting.restReason !== undefined) return alert(setting.restReason || notEnabled.message);
  return roadInto(exchange, setting);
}
