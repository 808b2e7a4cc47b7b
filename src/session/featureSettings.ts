import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { fieldsOf, listOf, numberOf, textOf, type Fields } from '@/utils/fields';

import { fetchAnswer } from './answers';
import { appState, setAppState, type FeatureSetting } from './appState';
import { getArnIDforAPI } from './sessionStore';
import { asyncStorageKeys, readRecord, sessionSaver } from './storage';

export const features = { loanAgainstMF: 19, mfResearch: 24 };

const known = Object.values(features);

const settingOf = (setting: Fields): FeatureSetting => ({
  feature_id: numberOf(setting.feature_id) ?? 0,
  feature_name: textOf(setting.feature_name),
  mobile_status: numberOf(setting.mobile_status) ?? 1,
  web_status: numberOf(setting.web_status) ?? 1,
});

const defaults: Record<number, FeatureSetting> = {
  19: { feature_id: 19, feature_name: 'Loan Against MF', mobile_status: 1, web_status: 1 },
  24: { feature_id: 24, feature_name: 'MF Research', mobile_status: 1, web_status: 1 },
};

/** A feature shows while its `mobile_status` is 1. */
export const getFeatureSetting = (id: number): FeatureSetting | undefined =>
  appState().featureSettings[id] ?? defaults[id];

const settings = (): Question<FeatureSetting[]> => ({
  url: API_URLS.mobSettingEnableDisable,
  form: { arn_id: getArnIDforAPI() },
  read: (reply) => listOf(reply.data, settingOf),
  words: { refused: '', lost: '' },
});

/** Applies the stored copy and asks the platform; whichever comes last, the platform's answer holds. */
export async function fetchMobileFeatureSettings({ kept }: Parameters<typeof fetchAnswer>[1] = {}) {
  let isAnswered = false;
  const saveForSession = sessionSaver();
  const session = appState().featureSettings;
  const apply = (list: FeatureSetting[]) => {
    const featureSettings = { ...appState().featureSettings };
    for (const setting of list) if (known.includes(setting.feature_id)) featureSettings[setting.feature_id] = setting;
    setAppState({ featureSettings });
    return featureSettings;
  };

  void readRecord(asyncStorageKeys.mobileFeatureSettings).then((stored) => {
    const list = listOf(Object.values(fieldsOf(stored)), settingOf);
    if (!isAnswered && appState().featureSettings === session) apply(list);
  });

  const answer = await fetchAnswer(settings(), { kept });
  if (!answer) console.log('mobile feature settings: lost');
  if (!answer?.length) return;
  isAnswered = true;
  saveForSession(asyncStorageKeys.mobileFeatureSettings, apply(answer));
}
