import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { colors } from '@/theme/colors';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';

/** The name of a scheme that a search has found. */
export const HitRow = ({ schemeName, onPress }: { schemeName: string; onPress: () => void }) => (
  <Touchable style={styles.hit} onPress={onPress}>
    <Text look="name">{schemeName}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  hit: {
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: pageMargin,
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ground.line,
    backgroundColor: colors.white,
  },
});
