import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';

import { colors } from './colors';

const isOmbra = appCustomizationClient === SOLVANE_CLIENTS.OMBRA;

/** What screens stand on, and what is drawn straight on it. The usual greys vanish on the Ombra client's beige. */
export const ground = isOmbra
  ? {
      color: colors.lightGarfield,
      label: colors.greyText,
      fieldLine: `${colors.garfield}70`,
      line: `${colors.garfield}50`,
    }
  : { color: colors.white, label: colors.headerColor, fieldLine: colors.inputBordergrey, line: colors.lightgrey };
