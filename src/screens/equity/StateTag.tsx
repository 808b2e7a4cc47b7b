import Info from 'lucide-react-native/icons/info';
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { colors } from '@/theme/colors';
import { inkOn, tinted } from '@/theme/contrast';
import { space } from '@/theme/layout';

interface Props {
  text: string;
  /** Whose state it is, for screen readers. */
  of: string;
  colour: string;
  onPress: () => void;
}

/** What became of a bid or an order. It changes nothing, so it looks like no button: a tap tells why. */
export function StateTag({ text, of, colour, onPress }: Props) {
  const ground = tinted(colors.white, colour, 0.1);
  const ink = inkOn(ground, colour);
  return (
    <Touchable aria-label={`${text} ${of}`} style={[styles.tag, { backgroundColor: ground }]} onPress={onPress}>
      <Text look="label" style={[styles.text, { color: ink }]}>
        {text}
      </Text>
      <Picture source={Info} tintColor={ink} style={styles.sign} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: 3,
    paddingLeft: space.s + 2,
    paddingRight: 6,
    borderRadius: 12,
  },
  text: { flexShrink: 1 },
  sign: { width: 14, height: 14 },
});
