import { StyleSheet, View, type ViewProps } from 'react-native';

import { colors } from '@/theme/colors';
import { corner, shadow, space } from '@/theme/layout';

/** The white face on which what belongs together stands. */
export const Card = ({ style, ...others }: ViewProps) => <View style={[styles.card, style]} {...others} />;

const styles = StyleSheet.create({
  card: {
    ...shadow.card,
    padding: space.l,
    gap: space.m,
    borderRadius: corner.card,
    backgroundColor: colors.white,
  },
});
