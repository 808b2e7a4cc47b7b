import { View } from 'react-native';

import { Text } from '@/components/Text';
import { pointSymbol } from '@/config/symbols';
import { space } from '@/theme/layout';

import { keypadStyles as styles } from './keypadStyles';
import type { DigitEntry } from './useDigitEntry';

interface Props {
  entry: Pick<DigitEntry, 'present' | 'places'>;
  /** Shows a point for each digit. */
  isHidden?: boolean;
  digitSize?: number;
}

export const PinView = ({ entry: { present, places }, isHidden = false, digitSize = isHidden ? 40 : 35 }: Props) => (
  <View
    accessible
    accessibilityRole="text"
    accessibilityLiveRegion="polite"
    accessibilityLabel={`${present.length} of ${places} digits entered`}
    style={[styles.boxes, { columnGap: places > 4 ? space.xs : space.m }]}
  >
    {Array.from({ length: places }, (_, place) => (
      <View key={place} style={styles.box}>
        <Text style={[styles.content, { fontSize: digitSize }]}>
          {present[place] && (isHidden ? pointSymbol : present[place])}
        </Text>
      </View>
    ))}
  </View>
);
