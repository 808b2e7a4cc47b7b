import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

const boxWidth = layout.window.width / 7;

/** Lower keys where the window is short, so that what stands above them keeps its room. */
const keyHeight = layout.window.height < 640 ? 52 : 60;

export const keypadStyles = StyleSheet.create({
  area: { flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center' },
  row: { flexDirection: 'row', width: '100%' },
  digit: { fontFamily: fonts.medium, fontSize: 24, color: colors.black },
  delete: { fontFamily: fonts.medium, fontSize: 16, color: colors.greyText },
  absent: { opacity: 0 },

  boxes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: space.s },
  box: {
    width: boxWidth,
    height: boxWidth + 20,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.lightgrey,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px #00000014',
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { fontFamily: fonts.medium, color: colors.black, fontVariant: ['tabular-nums'] },
});

export const keypadLooks = {
  tiles: StyleSheet.create({
    frame: { width: '100%', padding: space.s, gap: space.s },
    row: { gap: space.s },
    key: {
      flex: 1,
      height: keyHeight,
      borderRadius: 8,
      backgroundColor: colors.lightText,
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
  lines: StyleSheet.create({
    frame: { width: '100%' },
    row: {},
    key: {
      flex: 1,
      height: keyHeight,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.lightgrey,
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
};
