import { StyleSheet } from 'react-native';

import { isOmbra } from '@/config/build';
import { colors } from '@/theme/colors';
import { layout, pageMargin, space } from '@/theme/layout';

export const homeGround = isOmbra ? colors.doctor : colors.lightBackgroundGrey;

/** The tab bar floats over the last of the screen. */
export const tabBarRoom = 80;

export const dashboardStyles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: homeGround },
  whole: { flex: 1 },
  // What has the focus never lies under the tab bar.
  scroll: { flex: 1, ...{ scrollPaddingBottom: tabBarRoom + space.l, scrollPaddingTop: space.l } },
  notices: { minHeight: 32, justifyContent: 'flex-end', gap: space.m, paddingTop: space.l, paddingBottom: space.xs },
  // At least as high as the screen, so that the notices always fit above it.
  figures: {
    minHeight: layout.window.height,
    gap: space.l,
    paddingHorizontal: pageMargin,
    paddingTop: space.xs,
    paddingBottom: tabBarRoom,
  },
  version: { minHeight: 40, textAlign: 'center' },
});
