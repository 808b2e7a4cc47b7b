import { StyleSheet, View } from 'react-native';

import { ownColor } from '@/theme/chartColors';
import { textOn } from '@/theme/contrast';

import { Text } from './Text';

interface Props {
  name: string;
  /** What keeps its colour on every screen: a member's id. */
  id: string;
}

/** A person's first letter. The name itself stands beside it. */
export function InitialBadge({ name, id }: Props) {
  const color = ownColor(id);
  return (
    <View style={[styles.circle, { backgroundColor: color }]} aria-hidden>
      <Text look="title" style={{ color: textOn(color) }}>
        {name.trim().charAt(0).toUpperCase()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
