import { api } from '@/api/api';
import { getHeaders } from '@/api/headers';
import { API_URLS } from '@/api/urls';
import { appTypes, isOmbra, kestraConstants } from '@/config/build';
import { setAppState } from '@/session/appState';
import { asyncStorageKeys as keys, readRecord, save } from '@/session/storage';
import { colors, updateConfigColors } from '@/theme/colors';

import { lookColors, withLayouts, type AppConfig, type LookColors } from './splash';

/** The common app has no distributor whose look it could take, and Ombra's build keeps its own. */
const takesLook = kestraConstants.appType !== appTypes.common && !isOmbra;

function applyColors(look: LookColors) {
  updateConfigColors(
    look.primaryBgColor,
    look.secondaryBgColor,
    look.primaryBgColor,
    look.primaryTextColor,
    look.secondaryTextColor,
  );
}

async function applyStoredLook() {
  const stored = await readRecord<AppConfig>(keys.appConfig);
  if (!stored) return;
  setAppState(({ layouts }) => ({ layouts: withLayouts(layouts, stored) }));
  if (stored.colors) applyColors(lookColors(stored.colors, colors));
}

async function fetchLook() {
  const outcome = await api<{ status?: number; data?: AppConfig }>({
    url: API_URLS.config,
    headers: getHeaders(),
    data: { arn_id: kestraConstants.arnID },
  });
  const received = outcome.end === 'reply' && outcome.data?.status === 1 && outcome.data.data;
  if (!received) return;
  const { loginScreen, dashboardScreen } = received;
  const look = received.colors && lookColors(received.colors, colors);
  if (look) applyColors(look);
  setAppState(({ layouts }) => ({ layouts: withLayouts(layouts, received) }));
  // Only the distributor's own choice: where there is none, the next build may bring another layout.
  save(keys.appConfig, { loginScreen, dashboardScreen, ...(look && { colors: look }) });
}

/** Whichever comes last holds for this run; the platform's own answer is the one kept. */
export function takeLook() {
  if (!takesLook) return;
  applyStoredLook();
  fetchLook();
}
