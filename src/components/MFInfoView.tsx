import { View, type StyleProp, type ViewStyle } from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import { FittingText } from '@/platform/FittingText';
import { colors } from '@/theme/colors';
import { textLooks, textTones, type TextTone } from '@/theme/text';

import { useMFInfoViewStyles } from './mfInfoViewStyles';
import { Picture, type PictureSource } from './Picture';
import { ShimmerView } from './shimmer';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  image?: PictureSource;
  imageColor?: string;
  title: string;
  /** What is missing shows as "-", never as a zero. */
  value?: string;
  tone?: TextTone;
  isLoading?: boolean;
  /** The others beside it are about this one. */
  leads?: boolean;
  /** Leads on to what stands behind the figure. */
  onPress?: () => void;
  viewStyles?: StyleProp<ViewStyle>;
}

/** One figure of a report with its name and, if it has one, its picture. Two stand side by side. */
export function MFInfoView({
  image,
  imageColor = colors.greyText,
  title,
  value,
  tone = 'plain',
  isLoading = false,
  leads = false,
  onPress,
  viewStyles,
}: Props) {
  const styles = useMFInfoViewStyles();
  const content = (
    <>
      {image && <Picture source={image} style={styles.picture} tintColor={imageColor} />}
      <View style={styles.texts}>
        <Text look="label" numberOfLines={2}>
          {title}
        </Text>
        <View style={styles.values} aria-hidden={isLoading}>
          <FittingText style={[styles.value, leads && textLooks.total, { color: textTones[tone]() }]} numberOfLines={1}>
            {value || '-'}
          </FittingText>
          {isLoading && <ShimmerView />}
        </View>
      </View>
      {onPress && <Picture source={nextArrow} style={styles.next} tintColor={textTones.brand()} />}
    </>
  );
  const frame = [styles.tile, viewStyles];
  return onPress ? (
    <Touchable style={frame} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View style={frame}>{content}</View>
  );
}
