import { StyleSheet } from 'react-native';

import { isOmbra } from '@/config/build';
import { colors } from '@/theme/colors';
import { layout, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

const pictureSize = 0.4 * layout.window.width;

export const introSlidesStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  pager: { flex: 1 },
  slide: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.xl, gap: space.m },
  picture: { width: pictureSize, height: pictureSize, marginBottom: space.xl },
  title: isOmbra ? { color: colors.garfield } : {},
  // Of one height, so that the titles of all slides stand in one place.
  subTitle: { maxWidth: 340, minHeight: 3 * textLooks.body.lineHeight },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.s,
    paddingVertical: space.l,
  },
  // Equal widths keep the dots in the middle.
  skip: { width: 108, justifyContent: 'flex-start', paddingHorizontal: space.m },
  skipText: { ...textLooks.name, color: colors.greyText },
  next: { width: 108, justifyContent: 'flex-end', paddingHorizontal: space.m },
});
