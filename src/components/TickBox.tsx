import { StyleSheet, View } from 'react-native';

import ticked from '@/assets/images/login/ticked.svg';
import unticked from '@/assets/images/login/unticked.svg';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { space } from '@/theme/layout';

import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  text: string;
  isTicked: boolean;
  onChange: (isTicked: boolean) => void;
  /** Screen readers hear this, where the text beside the box is drawn elsewhere. */
  label?: string;
  disabled?: boolean;
}

export const TickBox = ({ text, isTicked, onChange, label, disabled }: Props) => (
  <Touchable
    role="checkbox"
    aria-checked={isTicked}
    aria-label={label}
    disabled={disabled}
    style={[styles.row, disabled && styles.disabled]}
    onPress={() => onChange(!isTicked)}
  >
    <Picture
      source={isTicked ? ticked : unticked}
      style={styles.box}
      tintColor={inkOn(ground.color, colors.appPrimaryColor)}
    />
    {!!text && (
      <View style={styles.text}>
        <Text look="body">{text}</Text>
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingVertical: space.s },
  disabled: { opacity: 0.5 },
  box: { width: 22, height: 22 },
  text: { flex: 1 },
});
