import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

import { isIOS } from '@/config/build';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

import type { LoginLayout } from './login';

const { width, height } = layout.window;

/** What the seven layouts share; each then says what differs. */
const shared = () => ({
  body: { flex: 1, backgroundColor: colors.white } as ViewStyle,
  fixedLogo: {
    position: 'absolute',
    top: 0.11 * width,
    width: '100%',
    height: 0.2 * width,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.l,
  } as ViewStyle,
  content: { flexGrow: 1 } as ViewStyle,
  top: { height: 0.4 * width } as ViewStyle,
  card: { backgroundColor: colors.white, padding: 20 } as ViewStyle,
  below: { paddingHorizontal: 25, paddingBottom: space.xl } as ViewStyle,

  title: { fontFamily: fonts.GilroyBold, fontSize: fontSize.TwentyThreePoint, color: colors.black } as TextStyle,
  subtitle: {
    marginTop: space.xs,
    fontFamily: fonts.PoppinsRegular,
    fontSize: fontSize.ThirteenPoint,
    color: colors.greyText,
  } as TextStyle,
  tagline: {
    fontFamily: fonts.PoppinsMedium,
    fontSize: fontSize.FifteenPoint,
    color: colors.cynicalBlack,
  } as TextStyle,
  texts: { marginBottom: space.s } as ViewStyle,
  fieldIcon: { width: 18, height: 18 } as ImageStyle,

  link: { minHeight: 44, paddingHorizontal: 0, backgroundColor: colors.transparent } as ViewStyle,
  forgot: { alignSelf: 'flex-end' } as ViewStyle,
  forgotText: {
    fontFamily: fonts.PoppinsMedium,
    fontSize: fontSize.TwelvePoint,
    color: colors.appPrimaryColor,
  } as TextStyle,
  otpLinkText: {
    fontFamily: fonts.PoppinsMedium,
    fontSize: fontSize.TwelvePoint,
    color: colors.appPrimaryColor,
  } as TextStyle,
  links: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' } as ViewStyle,

  login: { minHeight: 48, marginTop: space.s, borderRadius: 10 } as ViewStyle,
  roundLogin: { backgroundColor: colors.appPrimaryColor, borderRadius: 45 } as ViewStyle,
  arrow: { width: 35, height: 35 } as ImageStyle,
  otp: {
    minHeight: 48,
    marginTop: space.m,
    borderRadius: 10,
    backgroundColor: `${colors.appPrimaryColor}40`,
  } as ViewStyle,
  otpText: { color: colors.appPrimaryColor } as TextStyle,
  or: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: 20 } as ViewStyle,
  orLine: { width: 100, height: 1, backgroundColor: colors.lightgrey } as ViewStyle,
  orText: { fontFamily: fonts.PoppinsMedium, fontSize: fontSize.TwelvePoint, color: colors.greyText } as TextStyle,
  register: { minHeight: 48, borderRadius: 10, backgroundColor: colors.appSecondryColor } as ViewStyle,
  registerText: {} as TextStyle,
  contact: {
    marginTop: space.xl,
    fontFamily: fonts.PoppinsRegular,
    fontSize: fontSize.TwelvePoint,
    lineHeight: 1.5 * fontSize.TwelvePoint,
    color: colors.greyText,
    textAlign: 'center',
  } as TextStyle,
  contactLink: { fontFamily: fonts.PoppinsSemiBold, color: colors.blue, textDecorationLine: 'underline' } as TextStyle,

  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: colors.lightgrey,
    backgroundColor: colors.white,
  } as ViewStyle,
  barRule: { width: 1, backgroundColor: colors.lightgrey } as ViewStyle,
  barLeft: { flex: 1, minHeight: 52, paddingHorizontal: space.s, backgroundColor: colors.transparent } as ViewStyle,
  barRight: { flex: 1, minHeight: 52, paddingHorizontal: space.s, backgroundColor: colors.transparent } as ViewStyle,
  barText: {
    fontFamily: fonts.PoppinsMedium,
    fontSize: fontSize.TwelvePoint,
    color: colors.appPrimaryColor,
  } as TextStyle,
  barIcon: { width: 20, height: 20, marginHorizontal: space.s, tintColor: colors.appPrimaryColor } as ImageStyle,

  back: {
    position: 'absolute',
    left: 10,
    top: isIOS ? 20 : 10,
    padding: 10,
    borderRadius: 40,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px #00000030',
  } as ViewStyle,
  backIcon: { width: 24, height: 24 } as ImageStyle,
});

type LoginStyles = ReturnType<typeof shared>;

const softShadow = '0 4px 24px #0000001f';

const floatingCard = (): ViewStyle => ({ marginHorizontal: 25, borderRadius: 40, boxShadow: softShadow });

const darkBar = (): Partial<LoginStyles> => ({
  bar: { borderTopWidth: 0, backgroundColor: colors.buttonBlackbg },
  barRule: { backgroundColor: colors.actualGrey },
  barText: { color: colors.white },
  barIcon: { tintColor: colors.white },
});

const differences: Record<LoginLayout, () => Partial<LoginStyles>> = {
  login1: () => ({
    card: {
      flexGrow: 1,
      minHeight: 0.85 * height,
      borderTopLeftRadius: 0.11 * width,
      borderTopRightRadius: 0.11 * width,
      paddingTop: space.xxl,
      boxShadow: softShadow,
    },
    otp: { borderWidth: 0.5, borderColor: colors.appPrimaryColor },
  }),
  login2: () => ({
    card: { ...floatingCard(), paddingVertical: space.xl },
    title: { textAlign: 'center' },
    or: { marginTop: space.l, marginBottom: 5 },
    login: { borderRadius: 20 },
    otp: { borderRadius: 20 },
    register: { marginHorizontal: 15, marginTop: 30, borderRadius: 20 },
    ...darkBar(),
  }),
  login3: () => ({
    card: { ...floatingCard(), paddingBottom: 50 },
    roundLogin: {
      position: 'absolute',
      bottom: -38,
      alignSelf: 'center',
      padding: 14,
      borderWidth: 6,
      borderColor: colors.white,
      boxShadow: softShadow,
    },
    below: { paddingTop: 44 },
    orLine: { backgroundColor: colors.appPrimaryColor },
    otp: { marginHorizontal: 15, marginTop: 10, borderRadius: 20, backgroundColor: `${colors.appPrimaryColor}30` },
    contact: { marginHorizontal: 15 },
    register: { marginHorizontal: 15, marginTop: 30, borderRadius: 20 },
    ...darkBar(),
  }),
  login4: () => ({
    card: { marginHorizontal: 25, borderRadius: 20, paddingBottom: space.xl },
    title: { fontSize: fontSize.SixteenPoint },
    forgotText: { color: colors.black },
    roundLogin: { padding: 12 },
    arrow: { width: 30, height: 30 },
    links: { marginTop: space.s },
    otp: { flex: 1, marginTop: 0, borderRadius: 40, backgroundColor: `${colors.appPrimaryColor}80` },
    otpText: { color: colors.black },
    register: { marginTop: 30, borderRadius: 40 },
    ...darkBar(),
  }),
  login5: () => ({
    top: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.l },
    card: { paddingHorizontal: 25 },
    login: { marginTop: space.l, paddingVertical: 15, borderRadius: 0 },
    links: { marginTop: space.s },
    orLine: { backgroundColor: colors.appPrimaryColor },
    register: { marginTop: 10, borderRadius: 0 },
    ...darkBar(),
  }),
  login: () => ({
    top: { height: 100, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.l },
    texts: { alignItems: 'center', marginBottom: space.l },
    otpLinkText: { color: colors.appSecondryColor },
    login: { marginTop: space.s },
    register: { marginTop: space.m },
    bar: { borderTopWidth: 0 },
    barRule: { width: 0 },
    barLeft: { backgroundColor: colors.appPrimaryColor },
    barRight: { backgroundColor: colors.appSecondryColor },
    barText: { color: colors.white },
    barIcon: { tintColor: colors.white },
  }),
  ombra: () => ({
    top: { height: 0.5 * width, alignItems: 'center', justifyContent: 'center', gap: space.m },
    card: {
      flexGrow: 1,
      minHeight: height - 0.5 * width,
      padding: space.xl,
      borderTopLeftRadius: fontSize.ThirtyPoint,
      borderTopRightRadius: fontSize.ThirtyPoint,
      backgroundColor: `${colors.garfield}10`,
    },
    fieldIcon: { width: 14 },
    login: { width: 0.5 * width, alignSelf: 'center', marginTop: space.l, borderRadius: 25 },
    orLine: { width: 0.3 * width, backgroundColor: colors.appPrimaryColor },
    register: {
      width: 0.5 * width,
      alignSelf: 'center',
      borderRadius: 25,
      borderWidth: 1,
      borderColor: colors.garfield,
      backgroundColor: colors.white,
    },
    registerText: { color: colors.garfield },
    bar: { borderTopWidth: 0, borderBottomWidth: 1, backgroundColor: colors.lightGarfield },
    barText: { color: colors.garfieldDark },
    barIcon: { tintColor: colors.garfieldDark },
    back: { boxShadow: `0 2px 8px ${colors.appPrimaryColor}50` },
  }),
};

/** Built at every draw, since the distributor's colours arrive while the app starts. */
export function loginStyles(name: LoginLayout): LoginStyles {
  const styles = shared();
  for (const [key, difference] of Object.entries(differences[name]()))
    Object.assign(styles[key as keyof LoginStyles], difference);
  return StyleSheet.create(styles);
}

/** From top to bottom, behind the form. */
export const loginGradient = (name: LoginLayout): [string, string, ...string[]] | undefined => {
  const { white, appPrimaryColor: primary, appSecondryColor: secondary } = colors;
  if (name === 'login2') return [white, `${primary}50`, `${secondary}50`];
  if (name === 'login3') return [white, `${primary}30`];
  if (name === 'login4') return [white, isIOS ? `${primary}10` : `${primary}50`];
  return undefined;
};
