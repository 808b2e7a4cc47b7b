import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';

import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  text: string;
  /** Its name where several read alike. */
  label?: string;
  isOpen: boolean;
  onPress: () => void;
}

/** Unfolds what stands below it, or the rest of a long list above it. */
export function Expander({ text, label, isOpen, onPress }: Props) {
  const styles = useExpanderStyles();
  return (
    <Touchable style={styles.bar} aria-label={label} aria-expanded={isOpen} onPress={onPress}>
      <Text look="name" tone="brand">
        {text}
      </Text>
      <Picture source={ChevronDown} style={[styles.arrow, isOpen && styles.turned]} tintColor={colors.greyText} />
    </Touchable>
  );
}

const useExpanderStyles = brandStyles(() =>
  StyleSheet.create({
    bar: {
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: space.s,
      paddingHorizontal: space.m,
      borderRadius: corner.control,
      backgroundColor: colors.lightBackgroundGrey,
    },
    arrow: { width: 20, height: 20 },
    turned: { transform: [{ rotate: '180deg' }] },
  }),
);
