import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

const halfBlack = `${colors.black}90`;

export const agreeUsageTermsStyles = StyleSheet.create({
  card: {
    width: layout.window.width - 40,
    maxHeight: 0.7 * layout.window.height,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  content: { paddingHorizontal: 15, paddingTop: 40 },
  // It stays in sight while the text above it scrolls.
  answer: { paddingHorizontal: 15, paddingBottom: 40, borderTopWidth: 1, borderColor: colors.lightgrey },
  lead: {
    marginTop: 10,
    marginBottom: 25,
    fontFamily: fonts.regular,
    fontSize: fontSize.ThirteenPoint,
    lineHeight: 1.4 * fontSize.ThirteenPoint,
    color: colors.greyText,
  },
  headingRow: { flexDirection: 'row', alignItems: 'center' },
  bullet: { width: 10, height: 10, marginRight: 15, borderRadius: 5, backgroundColor: halfBlack },
  heading: { flexShrink: 1, fontFamily: fonts.semiBold, fontSize: fontSize.ElevenPoint, color: colors.black },
  detail: {
    marginTop: 10,
    marginBottom: 20,
    fontFamily: fonts.regular,
    fontSize: fontSize.TenPoint,
    lineHeight: 1.4 * fontSize.TenPoint,
    color: colors.greyText,
  },
  note: {
    marginBottom: 10,
    fontFamily: fonts.semiBold,
    fontSize: fontSize.ElevenPoint,
    lineHeight: 1.5 * fontSize.ElevenPoint,
    color: halfBlack,
  },
  consent: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: space.s, gap: space.m },
  box: { width: 20, height: 20 },
  consentText: {
    flexShrink: 1,
    fontFamily: fonts.semiBold,
    fontSize: fontSize.ElevenPoint,
    lineHeight: 1.5 * fontSize.ElevenPoint,
    color: colors.greyText,
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: space.s },
  button: { minHeight: 44, backgroundColor: colors.transparent },
  decline: { color: colors.appRed },
  continue: { color: colors.appBlue },
});
