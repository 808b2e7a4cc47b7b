import { Text, View, type StyleProp, type ViewStyle } from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import { Picture, type PictureSource } from '@/components/Picture';
import { ShimmerView } from '@/components/shimmer';
import { FittingText } from '@/platform/FittingText';
import { colors } from '@/theme/colors';

import { infoViewStyles } from './infoViewStyles';

interface Props {
  image: PictureSource;
  title?: string;
  value?: string;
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
  viewStyles,
  isLoading = false,
  imageColor = colors.appPrimaryColor,
  showNextImage = false,
}: Props) {
  const styles = infoViewStyles();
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
          <FittingText style={styles.value} numberOfLines={1}>
            {value}
          </FittingText>
          {isLoading && <ShimmerView />}
        </View>
      </View>
      {showNextImage && <Picture source={nextArrow} style={styles.next} tintColor={colors.appPrimaryColor} />}
    </View>
  );
}
