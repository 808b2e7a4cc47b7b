import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { layout, shadow, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

const { width } = layout.window;
const icon = { width: 20, height: 20, marginHorizontal: space.xs };

export const useQuenaStyles = brandStyles(() =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    body: { paddingBottom: space.xl },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingRight: space.l,
    },
    logo: {
      minWidth: width / 2,
      height: 0.3 * width,
      flexShrink: 1,
      alignItems: 'flex-start',
      justifyContent: 'center',
    },
    login: {
      minHeight: 44,
      paddingHorizontal: space.xl,
      borderRadius: 22,
      ...shadow.sheet,
    },
    slide: {
      width,
      height: width / 2,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: space.xl,
      gap: space.s,
    },
    picture: { ...StyleSheet.absoluteFill, width, height: width / 2 },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.semiTransparent },
    onPicture: { color: colors.white, textAlign: 'center' },
    heading: { marginTop: space.l, marginHorizontal: space.l },
    about: { margin: space.l, marginTop: space.s },
    bar: { flexDirection: 'row' },
    barButton: { flex: 1, minHeight: 56, borderRadius: 0, paddingHorizontal: space.s },
    contact: { backgroundColor: colors.appSecondryColor },
    barIcon: { ...icon, tintColor: textOn(colors.appPrimaryColor) },
    barText: { ...textLooks.label, color: textOn(colors.appPrimaryColor) },
    contactIcon: { ...icon, tintColor: textOn(colors.appSecondryColor) },
    contactText: { ...textLooks.label, color: textOn(colors.appSecondryColor) },
  }),
);
