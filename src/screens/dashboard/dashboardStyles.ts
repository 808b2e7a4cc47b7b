import { StyleSheet } from 'react-native';

import { isOmbra } from '@/config/build';
import { colors } from '@/theme/colors';
import { layout, pageMargin, space } from '@/theme/layout';

export const homeGround = isOmbra ? colors.doctor : colors.lightBackgroundGrey;

/** The tab bar floats over the last of the screen. */
export const tabBarRoom = 80;

const domeWidth = 2.4 * layout.window.width;

export const dashboardStyles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: homeGround },
  whole: { flex: 1 },
  // What has the focus never lies under the tab bar.
  scroll: { flex: 1, ...{ scrollPaddingBottom: tabBarRoom + space.l, scrollPaddingTop: space.l } },
  // As the screen opens, 24 of the last card show, then its dots, which take 17, and a gap. The room is always there.
  notices: { minHeight: 24 + 17 + space.l, justifyContent: 'flex-end', gap: space.l, paddingVertical: space.l },
  // At least as high as the screen, so that the notices always fit above it.
  figures: {
    minHeight: layout.window.height,
    gap: space.l,
    paddingHorizontal: pageMargin,
    paddingBottom: tabBarRoom,
  },
  // The family's card hangs from it, also when it is smallest. It is so wide that its edge is a gentle bow.
  dome: {
    top: 0.88 * layout.window.width - domeWidth,
    left: (layout.window.width - domeWidth) / 2,
    width: domeWidth,
    height: domeWidth,
    borderRadius: domeWidth / 2,
  },
  // Of these only corners show, between the cards.
  faint: { opacity: 0.4 },
  // Until the other cards are there it waits out of sight, where they will not push it.
  version: { minHeight: 40, marginTop: 'auto', textAlign: 'center' },
});
