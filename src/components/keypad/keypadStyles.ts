import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { fonts } from '@/theme/fonts';
import { corner, layout, shadow, space } from '@/theme/layout';

const boxWidth = layout.window.width / 7;

/** Lower keys where the window is short, so that what stands above them keeps its room. */
const keyHeight = layout.window.height < 640 ? 52 : 60;

export const boxGap = (places: number) => (places > 4 ? space.xs : space.m);

/** How wide the boxes of so many digits are together, for what stands under them. */
export const entryWidth = (places: number) => places * boxWidth + (places - 1) * boxGap(places);

export const useKeypadStyles = brandStyles(() =>
  StyleSheet.create({
    area: { alignItems: 'center' },
    row: { flexDirection: 'row', width: '100%' },
    digit: { fontFamily: fonts.medium, fontSize: 24, color: colors.black },
    delete: { fontFamily: fonts.medium, fontSize: 16, color: colors.greyText },
    absent: { opacity: 0 },

    boxes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: space.s },
    box: {
      ...shadow.card,
      width: boxWidth,
      height: boxWidth + 20,
      borderRadius: corner.control,
      borderWidth: 1,
      borderColor: colors.lightgrey,
      backgroundColor: colors.white,
      alignItems: 'center',
      justifyContent: 'center',
    },
    nextBox: { borderWidth: 2, borderColor: inkOn(colors.white, colors.appPrimaryColor) },
    content: { fontFamily: fonts.medium, color: colors.black, fontVariant: ['tabular-nums'] },
  }),
);

export const keypadLooks = {
  tiles: StyleSheet.create({
    frame: { width: '100%', padding: space.s, gap: space.s },
    row: { gap: space.s },
    rule: {},
    key: {
      flex: 1,
      height: keyHeight,
      borderRadius: corner.control,
      backgroundColor: colors.lightText,
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
  lines: StyleSheet.create({
    frame: { width: '100%' },
    row: {},
    // Between two rows.
    rule: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.lightgrey },
    key: {
      flex: 1,
      height: keyHeight,
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
};
