import { checkARNLogoInDays } from '@/config/tables/timing';

import { asyncStorageKeys, getStorageItems, save } from './storage';

let timeStamp = Date.now();

/** Stands behind the logo's address, so that the picture is fetched anew every two days and not at every start. */
export const getLastUpdatedARNLogoTimeStamp = () => timeStamp;

/** The distributor's logo as pictures load it; nothing without an address. */
export const arnLogoSource = (address?: string) =>
  address ? { uri: `${address}?date=${getLastUpdatedARNLogoTimeStamp()}` } : undefined;

export async function checkLogoTimeStamp() {
  const stored = await getStorageItems(asyncStorageKeys.arnLogoUpdateTimeStamp).catch(() => undefined);
  if (stored === undefined) return;
  const now = Date.now();
  const storedTime = Number.parseInt(stored ?? '', 10);
  const isStale = !(storedTime >= now - checkARNLogoInDays * 86_400_000);
  if (isStale) void save(asyncStorageKeys.arnLogoUpdateTimeStamp, String(now));
  if (stored) timeStamp = isStale ? now : storedTime;
}
