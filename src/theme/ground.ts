import { isOmbra } from '@/config/build';

import { colors } from './colors';

/** What bars and forms (`color`) and pages of cards (`page`) stand on, and what is drawn straight on it. The usual greys vanish on the Ombra client's beige. */
export const ground = isOmbra
  ? {
      color: colors.lightGarfield,
      page: colors.lightGarfield,
      label: colors.greyText,
      fieldLine: `${colors.garfield}70`,
      line: `${colors.garfield}50`,
    }
  : {
      color: colors.white,
      page: colors.lightBackgroundGrey,
      label: colors.headerColor,
      fieldLine: colors.inputBordergrey,
      line: colors.lightgrey,
    };
