import { Text, View, type StyleProp, type ViewStyle } from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import { Picture, type PictureSource } from '@/components/Picture';
import { ShimmerView } from '@/components/shimmer';
import { colors } from '@/theme/colors';
import { amountSize } from '@/theme/text';

import { arrowRoom, infoViewStyles, valueRoom, valueSize } from './infoViewStyles';

interface Props {
  image: PictureSource;
  title?: string;
  value?: string;
  /** Stands behind the value and tells a gain from a loss. */
  arrow?: string;
  viewStyles?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  imageColor?: string;
  showNextImage?: boolean;
}

/** One figure with its name and picture. */
export function InfoView({
  image,
  title = '',
  value = '',
  arrow = '',
  viewStyles,
  isLoading = false,
  imageColor = colors.appPrimaryColor,
  showNextImage = false,
}: Props) {
  const styles = infoViewStyles();
  const fontSize = amountSize(value, valueSize, valueRoom - (arrow ? arrowRoom : 0));
  return (
    <View style={[styles.tile, viewStyles]}>
      <View style={styles.box}>
        <Picture source={image} style={styles.picture} tintColor={imageColor} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        <View style={styles.values} aria-hidden={isLoading}>
          <Text style={[styles.value, { fontSize }]} numberOfLines={1}>
            {value}
          </Text>
          {!!arrow && <Text style={[styles.arrow, arrow === '▼' && styles.loss]}>{arrow}</Text>}
          {isLoading && <ShimmerView />}
        </View>
      </View>
      {showNextImage && <Picture source={nextArrow} style={styles.next} tintColor={colors.appPrimaryColor} />}
    </View>
  );
}
