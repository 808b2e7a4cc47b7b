import { StyleSheet, type TextStyle } from 'react-native';

import { colors } from './colors';
import { inkOn } from './contrast';
import { fonts } from './fonts';
import { fontSize } from './fontSize';
import { ground } from './ground';

/** For every amount, so that figures below each other line up. */
export const amountText: TextStyle = { fontVariant: ['tabular-nums'] };

/** Stresses a word within a text. */
export const strong: TextStyle = { fontFamily: fonts.semiBold };

/** Leads a screen. Large letters would fall apart, so they stand closer. */
const leading = (size: number) => ({ fontFamily: fonts.bold, fontSize: size, letterSpacing: -size / 60 });

/** Texts by what they are. One of them leads, what explains it is of medium weight, and the rest is regular. */
export const textLooks = StyleSheet.create({
  /** The one figure that the investor came for. */
  value: leading(fontSize.ThirtyTwoPoint),
  /** One of two such figures, which stand side by side whatever their length. */
  total: { ...amountText, fontFamily: fonts.semiBold, fontSize: fontSize.SixteenPoint },
  /** An amount, a rate, a count. */
  figure: { ...amountText, fontFamily: fonts.medium, fontSize: fontSize.ThirteenPoint },
  /** A figure beside the one that leads. */
  aside: { ...amountText, fontFamily: fonts.regular, fontSize: fontSize.ElevenPoint },
  /** Leads below or without such a figure: another balance, a greeting, a typed amount. */
  lead: leading(fontSize.TwentySixPoint),
  /** Begins a page that has no bar with its name. */
  heading: leading(fontSize.TwentyPoint),
  /** What a card or a part of a page is called. */
  title: { fontFamily: fonts.semiBold, fontSize: fontSize.FourteenPoint },
  /** The name of a fund, a person, a choice. */
  name: { fontFamily: fonts.medium, fontSize: fontSize.ThirteenPoint },
  body: { fontFamily: fonts.regular, fontSize: fontSize.TwelvePoint, lineHeight: 1.5 * fontSize.TwelvePoint },
  /** Says what the figure beside it is. */
  label: { fontFamily: fonts.regular, fontSize: fontSize.ElevenPoint },
  note: { fontFamily: fonts.regular, fontSize: fontSize.TenPoint, lineHeight: 1.4 * fontSize.TenPoint },
});

export type TextLook = keyof typeof textLooks;

/**
 * Colours of texts by what they tell; the brand's may change during the run. All can be read on a card, and all but gain
 * and loss, which stand on cards alone, on a page.
 */
export const textTones = {
  plain: () => colors.black,
  quiet: () => colors.greyText,
  gain: () => colors.laPalma,
  loss: () => colors.appRed,
  danger: () => colors.newRed,
  brand: () => inkOn(ground.page, colors.appPrimaryColor),
};

export type TextTone = keyof typeof textTones;

/** What a text has when it does not say: figures and names are plain, what stands beside them is quiet. */
export const usualTones: Record<TextLook, TextTone> = {
  value: 'plain',
  total: 'plain',
  figure: 'plain',
  aside: 'plain',
  lead: 'plain',
  heading: 'plain',
  title: 'plain',
  name: 'plain',
  body: 'plain',
  label: 'quiet',
  note: 'quiet',
};

/** What an amount tells by its sign, as the platform writes it; nothing where there is none. */
export function toneOf(amount: string): TextTone {
  if (!amount || amount.includes('N/A')) return 'plain';
  return amount.includes('-') ? 'loss' : 'gain';
}
