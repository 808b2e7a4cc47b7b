/*
 * Small building blocks for invest screens: a pressable card row, a dividing line, pairs of
 * caption and figure, and page dots. They keep no state of their own; what they show comes from
 * their props, and their base looks come from useInvestWidgetStyles. Where a component accepts
 * styles, they are placed after the base in the style array, so a caller's key wins and the rest
 * of the base stays. The column styles and SuccessPopUp are passed on from here, so screens can
 * import them together with the widgets.
 */
import {
  View,
  type DimensionValue,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import { FittingText } from '@/platform/FittingText';
import { textTones } from '@/theme/text';

import { useInvestWidgetStyles } from './investWidgetStyles';
import { Picture, type PictureSource } from './Picture';
import { Touchable } from './Touchable';
import { Text } from './Text';

export { infoCenterViewStyle, infoLeftViewStyle, infoRightViewStyle } from './investWidgetStyles';
export { SuccessPopUp } from './SuccessPopUp';

interface InvestRowProps {
  /**
   * Without an image the plain picture is left out and the texts move to the card's start; the
   * circle is drawn either way.
   */
  image?: PictureSource;
  label?: string;
  /**
   * An empty one draws no second line, so the label stays centred alone against the picture.
   */
  subLabel?: string;
  onPress?: () => void;
  /**
   * Applies to the picture in both forms, over a base of 60 by 60 when plain and 40 by 40 inside
   * the circle.
   */
  imageStyle?: StyleProp<ImageStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Draws a thin rule above the card, outside the part that reacts to a press.
   */
  isDivider?: boolean;
  showCircularView?: boolean;
  imageCircleViewStyle?: StyleProp<ViewStyle>;
}

export function InvestRow({
  image,
  label = '',
  subLabel = '',
  onPress,
  imageStyle,
  labelStyle,
  isDivider = false,
  showCircularView = false,
  imageCircleViewStyle,
}: InvestRowProps) {
  const styles = useInvestWidgetStyles();
  return (
    <>
      {isDivider && <View style={styles.rule} />}
      <Touchable onPress={onPress} style={styles.card}>
        {showCircularView ? (
          <View style={[styles.circle, imageCircleViewStyle]}>
            <Picture source={image} style={[styles.smallPicture, imageStyle]} />
          </View>
        ) : (
          image && <Picture source={image} style={[styles.picture, imageStyle]} />
        )}
        <View style={styles.texts}>
          <Text style={[styles.label, labelStyle]}>{label}</Text>
          {!!subLabel && <Text style={styles.subLabel}>{subLabel}</Text>}
        </View>
        <Picture source={nextArrow} tintColor={textTones.brand()} style={styles.next} />
      </Touchable>
    </>
  );
}

/**
 * The width is a percentage of the parent, the margin is in layout units above and below: the
 * defaults give a full-width line with 5 on either side.
 */
export function Divider({ width = 100, margin = 5 }: { width?: number; margin?: number }) {
  // The annotation keeps the template a percentage type; a plain string would not be accepted as a
  // width.
  const percent: DimensionValue = `${width}%`;
  return <View style={[useInvestWidgetStyles().divider, { width: percent, marginVertical: margin }]} />;
}

interface VuvodoRifoViewProps {
  title?: string;
  detail?: string;
  viewStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  detailTextStyle?: StyleProp<TextStyle>;
}

export function VuvodoRifoView({
  title = '',
  detail = '',
  viewStyle,
  titleTextStyle,
  detailTextStyle,
}: VuvodoRifoViewProps) {
  const styles = useInvestWidgetStyles();
  return (
    <View style={[styles.vuvodoRifo, viewStyle]}>
      <Text style={[styles.vuvodoRifoTitle, titleTextStyle]}>{title}</Text>
      <Text style={[styles.vuvodoRifoDetail, detailTextStyle]}>{detail}</Text>
    </View>
  );
}

interface InfoViewProps {
  detailText?: string;
  headerText?: string;
  viewStyle?: StyleProp<ViewStyle>;
  detailTextStyle?: StyleProp<TextStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  /**
   * Limits the figure only; the header under it has no limit here.
   */
  numberOfLines?: number;
}

export function InfoView({
  detailText = '',
  headerText = '',
  viewStyle,
  detailTextStyle,
  headerTextStyle,
  numberOfLines = 2,
}: InfoViewProps) {
  const styles = useInvestWidgetStyles();
  return (
    <View style={[{ flex: 1, justifyContent: 'center' }, viewStyle]}>
      <FittingText style={[styles.infoDetail, detailTextStyle]} numberOfLines={numberOfLines}>
        {detailText}
      </FittingText>
      <Text style={[styles.infoHeader, headerTextStyle]}>{headerText}</Text>
    </View>
  );
}

/**
 * Puts the caption above the figure, the reverse of InfoView, and takes no styles from the caller.
 */
export function HeaderDetailView({ header = '', detail = '' }: { header?: string; detail?: string }) {
  const styles = useInvestWidgetStyles();
  return (
    <View style={styles.headerDetail}>
      <Text style={styles.header}>{header}</Text>
      <Text style={styles.detail}>{detail}</Text>
    </View>
  );
}

/**
 * Draws one dot per entry and marks the one at selectedIndex, counted from 0: three entries with
 * index 1 mark the middle dot. An index outside the array marks none. The row is hidden from
 * screen readers, so the position has to be told elsewhere if it matters.
 */
export function PageControlView({
  array = [],
  selectedIndex = 0,
}: {
  /**
   * Only its length counts; the entries are never read, which is why the position can serve as
   * key.
   */
  array?: readonly unknown[];
  selectedIndex?: number;
}) {
  const styles = useInvestWidgetStyles();
  return (
    <View style={styles.dots} aria-hidden>
      {array.map((_, index) => (
        <View key={index} style={[styles.dot, index === selectedIndex && styles.selectedDot]} />
      ))}
    </View>
  );
}
