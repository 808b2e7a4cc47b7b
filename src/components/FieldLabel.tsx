import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { fontSize } from '@/theme/fontSize';
import { ground } from '@/theme/ground';
import { space } from '@/theme/layout';

import { Text } from './Text';

interface Props {
  text: string;
  isRequired?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Says what is asked, above the answer and quieter than it. */
export const FieldLabel = ({ text, isRequired = false, style }: Props) => (
  <View style={styles.row}>
    <Text style={[styles.label, style]}>{text}</Text>
    {isRequired && <Text style={[styles.label, styles.star]}>*</Text>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.xs },
  label: { flexShrink: 1, fontFamily: fonts.medium, fontSize: fontSize.ElevenPoint, color: ground.label },
  star: { flexShrink: 0, color: colors.appRed },
});
