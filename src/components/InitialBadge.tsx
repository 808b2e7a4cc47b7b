import { StyleSheet, View } from 'react-native';

import { useAppState } from '@/session/appState';
import { ownColor } from '@/theme/chartColors';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';

import { Text } from './Text';

interface Props {
  name: string;
  /** What keeps its colour on every screen: a member's id. Whoever a page is about has the brand's, and a larger badge. */
  id?: string;
}

/** A person's first letter. The name itself stands beside it. */
export function InitialBadge({ name, id }: Props) {
  useAppState((state) => state.brandColors);
  const color = id === undefined ? colors.appPrimaryColor : ownColor(id);
  return (
    <View style={[styles.circle, id === undefined && styles.large, { backgroundColor: color }]} aria-hidden>
      <Text look={id === undefined ? 'lead' : 'title'} style={{ color: textOn(color) }}>
        {name.trim().charAt(0).toUpperCase()}
      </Text>
    </View>
  );
}

export const badgeWidth = 40;

const styles = StyleSheet.create({
  circle: {
    width: badgeWidth,
    height: badgeWidth,
    borderRadius: badgeWidth / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  large: { width: 60, height: 60, borderRadius: 30 },
});
