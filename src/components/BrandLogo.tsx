import { StyleSheet, View } from 'react-native';

import ownLogo from '@/assets/images/splash/logo.svg';
import ombraLogo from '@/assets/images/splash/ombra/logo.svg';
import { brand } from '@/config/brand';
import { isOmbra } from '@/config/build';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { fonts } from '@/theme/fonts';
import { ground } from '@/theme/ground';
import { layout, space } from '@/theme/layout';

import { Picture } from './Picture';
import { Text } from './Text';

interface Props {
  /** Fills a page of its own: the name below the sign, both large. */
  isPoster?: boolean;
}

/** The build's logo with its name. */
export function BrandLogo({ isPoster = false }: Props) {
  const ink = inkOn(ground.color, colors.appPrimaryColor);
  return (
    <View role="img" aria-label={brand.displayName} style={[styles.logo, isPoster && styles.poster]}>
      <Picture
        source={isOmbra ? ombraLogo : ownLogo}
        resizeMode="cover"
        tintColor={ink}
        style={[styles.mark, isPoster && styles.largeMark]}
      />
      <Text style={[styles.name, isPoster && styles.largeName, { color: ink }]} numberOfLines={1} adjustsFontSizeToFit>
        {brand.displayName}
      </Text>
    </View>
  );
}

const height = layout.window.width / 9;

/** The drawings stand in the middle of a wide picture; "cover" takes only that middle. */
const markOf = (height: number) => ({ width: (isOmbra ? 1 : 1.4) * height, height });

const styles = StyleSheet.create({
  logo: {
    maxWidth: '100%',
    paddingHorizontal: space.l,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  mark: markOf(height),
  name: { flexShrink: 1, fontFamily: fonts.bold, fontSize: 0.54 * height, letterSpacing: -0.4 },
  poster: { flexDirection: 'column', gap: space.m },
  largeMark: markOf(2.2 * height),
  largeName: { maxWidth: '100%', fontSize: 0.8 * height, letterSpacing: -0.8 },
});
