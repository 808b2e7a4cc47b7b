import ExternalLink from 'lucide-react-native/icons/external-link';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { openURL } from '@/platform/openURL';
import { colors } from '@/theme/colors';
import { corner, layout, pageMargin, space } from '@/theme/layout';

import type { Banner } from './questions';

/** What the lending partner wants to tell. */
export const Banners = ({ banners = [] }: { banners?: readonly Banner[] }) =>
  banners.map(({ title, img, redirect }, place) => (
    <View key={place} style={styles.banner}>
      <Text look="title">{title}</Text>
      <Touchable aria-label={title} disabled={!redirect} opacity={0.9} onPress={() => void openURL(redirect)}>
        <Picture source={{ uri: img }} resizeMode="cover" style={styles.picture} />
        {!!redirect && (
          <View style={styles.mark}>
            <Picture source={ExternalLink} tintColor={colors.greyText} style={styles.icon} />
          </View>
        )}
      </Touchable>
    </View>
  ));

const styles = StyleSheet.create({
  banner: { gap: space.s },
  picture: { height: 0.5 * (layout.window.width - 2 * pageMargin), borderRadius: corner.card },
  mark: {
    position: 'absolute',
    top: space.s,
    right: space.s,
    padding: 6,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  icon: { width: 15, height: 15 },
});
