import { api } from '@/api/api';
import { formOf } from '@/api/form';
import { API_URLS } from '@/api/urls';

import { getArnIDforAPI } from './sessionStore';
import { asyncStorageKeys, readRecord, saverOfThisSession } from './storage';

export interface FeatureSetting {
  feature_id: number;
  feature_name: string;
  mobile_status: number;
  web_status: number;
}

export const features = { loanAgainstMF: 19, mfResearch: 24 };

const known = Object.values(features);

const defaults = (): Record<number, FeatureSetting> => ({
  19: { feature_id: 19, feature_name: 'Loan Against MF', mobile_status: 1, web_status: 1 },
  24: { feature_id: 24, feature_name: 'MF Research', mobile_status: 1, web_status: 1 },
});

let settings = defaults();

/** A feature shows while its `mobile_status` is 1. */
export const getFeatureSetting = (id: number): FeatureSetting | undefined => settings[id];

export function resetFeatureSettings() {
  settings = defaults();
}

/** Applies the stored copy and asks the platform; whichever comes last, the platform's answer holds. */
export async function fetchMobileFeatureSettings() {
  let isAnswered = false;
  const saveForSession = saverOfThisSession();
  const session = settings;

  readRecord<typeof settings>(asyncStorageKeys.mobileFeatureSettings).then((stored) => {
    if (stored && !isAnswered && settings === session) settings = stored;
  });

  const outcome = await api<{ data?: FeatureSetting[] }>({
    url: API_URLS.mobSettingEnableDisable,
    data: formOf({ arn_id: getArnIDforAPI() }),
  });
  if (outcome.end === 'failed') console.log('mobile feature settings:', outcome.message);
  if (outcome.end !== 'reply') return;
  const list = outcome.data?.data;
  if (!Array.isArray(list) || list.length === 0) return;
  isAnswered = true;
  settings = { ...settings };
  for (const setting of list) if (known.includes(setting?.feature_id)) settings[setting.feature_id] = { ...setting };
  saveForSession(asyncStorageKeys.mobileFeatureSettings, settings);
}
