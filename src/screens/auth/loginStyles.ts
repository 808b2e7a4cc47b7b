import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

import { isIOS } from '@/config/build';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn, textOn, tinted } from '@/theme/contrast';
import { layout, shadow, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import { isCommon, type LoginLayout } from './login';

const { width, height } = layout.window;

const half = {
  flex: 1,
  minHeight: 52,
  borderRadius: 0,
  paddingHorizontal: space.xs,
  backgroundColor: colors.transparent,
};

/** What the seven layouts share; each then says what differs. */
const shared = () =>
  StyleSheet.create({
    body: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
    // It keeps its height, and so its place, when the keyboard rises.
    background: { position: 'absolute', top: 0, width: '100%', height },
    fixedLogo: {
      position: 'absolute',
      top: 0.11 * width,
      width: '100%',
      height: 0.2 * width,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: space.l,
    },
    content: { flexGrow: 1 },
    top: { height: 0.4 * width, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.l },
    card: { backgroundColor: colors.white, padding: 20 },
    below: { paddingHorizontal: 25, paddingBottom: space.xl },

    title: { ...textLooks.heading, color: colors.black },
    subtitle: { ...textLooks.body, marginTop: space.xs, color: colors.greyText },
    tagline: { ...textLooks.title, color: colors.cynicalBlack },
    texts: { marginBottom: space.s },
    fieldIcon: { width: 18, height: 18 },

    link: { minHeight: 44, paddingHorizontal: 0, backgroundColor: colors.transparent },
    forgot: { alignSelf: 'flex-end' },
    forgotText: { ...textLooks.name, color: inkOn(colors.white, colors.appPrimaryColor) },
    otpLinkText: { ...textLooks.name, color: inkOn(colors.white, colors.appPrimaryColor) },
    links: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },

    login: { minHeight: 48, marginTop: space.s },
    roundLogin: { backgroundColor: colors.appPrimaryColor, borderRadius: 45 },
    arrow: { width: 35, height: 35 },
    otp: {
      minHeight: 48,
      marginTop: space.m,
      backgroundColor: tinted(colors.white, colors.appPrimaryColor, 0.2),
    },
    otpText: { color: inkOn(tinted(colors.white, colors.appPrimaryColor, 0.2), colors.appPrimaryColor) },
    or: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: 20 },
    orLine: { width: 100, height: 1, backgroundColor: colors.lightgrey },
    orText: { ...textLooks.label, color: colors.greyText },
    register: { minHeight: 48, backgroundColor: colors.appSecondryColor },
    registerText: { color: textOn(colors.appSecondryColor) },
    contact: {
      ...textLooks.body,
      marginTop: space.xl,
      color: colors.greyText,
      textAlign: 'center',
    },
    contactLink: { color: colors.link, textDecorationLine: 'underline' },

    bar: {
      flexDirection: 'row',
      borderTopWidth: 1,
      borderColor: colors.lightgrey,
      backgroundColor: colors.white,
    },
    barRule: { width: 1, backgroundColor: colors.lightgrey },
    barLeft: half,
    barRight: half,
    barText: textLooks.label,
    barIcon: { width: 20, height: 20, marginHorizontal: space.xs },

    back: {
      position: 'absolute',
      left: 10,
      top: isIOS ? 20 : 10,
      padding: 10,
      borderRadius: 40,
      backgroundColor: colors.white,
      ...shadow.sheet,
    },
    backIcon: { width: 24, height: 24 },
  });

type LoginStyles = ReturnType<typeof shared>;
type Differences = Partial<Record<keyof LoginStyles, ViewStyle & TextStyle & ImageStyle>>;

const floatingCard = () => ({ marginHorizontal: 25, borderRadius: 40, ...shadow.sheet });

const darkBar = (): Differences => ({
  bar: { borderTopWidth: 0, backgroundColor: colors.buttonBlackbg },
  barRule: { backgroundColor: colors.actualGrey },
});

const differences: Record<LoginLayout, () => Differences> = {
  login1: () => ({
    card: {
      flexGrow: 1,
      minHeight: 0.85 * height,
      borderTopLeftRadius: 0.11 * width,
      borderTopRightRadius: 0.11 * width,
      paddingTop: space.xxl,
      ...shadow.sheet,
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
      alignSelf: 'center',
      padding: 14,
      borderWidth: 6,
      borderColor: colors.white,
      ...shadow.sheet,
    },
    // The round button stands half on the card.
    below: { marginTop: -38 },
    orLine: { backgroundColor: colors.appPrimaryColor },
    otp: { marginHorizontal: 15, marginTop: 10, borderRadius: 20 },
    contact: { marginHorizontal: 15 },
    register: { marginHorizontal: 15, marginTop: 30, borderRadius: 20 },
    ...darkBar(),
  }),
  login4: () => ({
    card: { marginHorizontal: 25, borderRadius: 20, paddingBottom: space.xl },
    forgotText: { color: colors.black },
    roundLogin: { padding: 12 },
    arrow: { width: 30, height: 30 },
    links: { marginTop: space.s, gap: space.s },
    otp: { flex: 1, marginTop: 0, borderRadius: 40 },
    register: { marginTop: 30, borderRadius: 40 },
    ...darkBar(),
  }),
  login5: () => ({
    card: { paddingHorizontal: 25 },
    login: { marginTop: space.l, paddingVertical: 15, borderRadius: 0 },
    links: { marginTop: space.s },
    orLine: { backgroundColor: colors.appPrimaryColor },
    register: { marginTop: 10, borderRadius: 0 },
    ...darkBar(),
  }),
  login: () => ({
    // Without a logo the form stands where the thumb is; below a logo it reaches down to the foot.
    ...(isCommon
      ? { top: { height: 0 }, content: { justifyContent: 'center', paddingBottom: 0.08 * height } }
      : {
          top: { height: 110, paddingTop: 10 },
          card: { flexGrow: 1 },
          contact: { marginTop: 'auto', paddingTop: space.xl },
        }),
    title: textLooks.lead,
    texts: { alignItems: 'center', marginBottom: space.xl },
    otpLinkText: { color: inkOn(colors.white, colors.appSecondryColor) },
    login: { minHeight: 56, marginTop: space.l },
    register: { marginTop: space.m },
    bar: { borderTopWidth: 0 },
    barRule: { width: 0 },
    barLeft: { backgroundColor: colors.appPrimaryColor },
    barRight: { backgroundColor: colors.appSecondryColor },
  }),
  ombra: () => ({
    top: { height: 0.5 * width, gap: space.m },
    card: {
      flexGrow: 1,
      minHeight: height - 0.5 * width,
      padding: space.xl,
      borderTopLeftRadius: 36,
      borderTopRightRadius: 36,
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
  }),
};

function build(differences: Differences): LoginStyles {
  const styles = shared();
  const changed = Object.entries(differences).map(([key, difference]) => [
    key,
    { ...styles[key as keyof LoginStyles], ...difference },
  ]);
  return { ...styles, ...Object.fromEntries(changed) };
}

const stylesOf = Object.fromEntries(
  Object.entries(differences).map(([name, differ]) => [name, brandStyles(() => build(differ()))]),
) as Record<LoginLayout, () => LoginStyles>;

export const useLoginStyles = (name: LoginLayout) => stylesOf[name]();

/** The ink of the bottom bar's two halves. */
export function barInks(name: LoginLayout) {
  const { appPrimaryColor: primary, appSecondryColor: secondary } = colors;
  if (name === 'login') return [textOn(primary), textOn(secondary)];
  if (name === 'login1') return [inkOn(colors.white, primary), inkOn(colors.white, primary)];
  return name === 'ombra' ? [colors.garfieldDark, colors.garfieldDark] : [colors.white, colors.white];
}

/** From top to bottom, behind the form. */
export const loginGradient = (name: LoginLayout): [string, string, ...string[]] | undefined => {
  const { white, appPrimaryColor: primary, appSecondryColor: secondary } = colors;
  if (name === 'login2') return [white, `${primary}50`, `${secondary}50`];
  if (name === 'login3') return [white, `${primary}30`];
  if (name === 'login4') return [white, isIOS ? `${primary}10` : `${primary}50`];
  return undefined;
};
