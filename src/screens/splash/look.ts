import { ifOne, sendQuestion } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { appTypes, isOmbra, kestraConstants } from '@/config/build';
import { appState, setAppState } from '@/session/appState';
import { asyncStorageKeys as keys, readRecord, save } from '@/session/storage';
import { updateConfigColors } from '@/theme/colors';

import { lookColors, withLayouts, type AppConfig } from './splash';

/** The common app has no distributor whose look it could take, and Ombra's build keeps its own. */
const takesLook = kestraConstants.appType !== appTypes.common && !isOmbra;

function apply(look: AppConfig) {
  setAppState(({ layouts }) => ({ layouts: withLayouts(layouts, look) }));
  if (!look.colors) return;
  const wanted = lookColors(look.colors, appState().brandColors);
  const { primaryBgColor, secondaryBgColor, primaryTextColor, secondaryTextColor } = wanted;
  updateConfigColors(primaryBgColor, secondaryBgColor, primaryBgColor, primaryTextColor, secondaryTextColor);
}

async function applyStoredLook() {
  const stored = await readRecord<AppConfig>(keys.appConfig);
  if (stored) apply(stored);
}

async function fetchLook() {
  const told = await sendQuestion({
    url: API_URLS.config,
    json: { arn_id: kestraConstants.arnID },
    read: ifOne(({ data }) => (data ? (data as AppConfig) : undefined)),
  });
  if (told.end !== 'accepted') return;
  apply(told.answer);
  // As it came: what the distributor leaves open is each build's own to say.
  void save(keys.appConfig, told.answer);
}

/** Whichever comes last holds for this run; the platform's own answer is the one kept. */
export function applyLook() {
  if (!takesLook) return;
  void applyStoredLook();
  void fetchLook();
}
