import Check from 'lucide-react-native/icons/circle-check';
import Document from 'lucide-react-native/icons/file-text';
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';

import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  title: string;
  selectedTitle: string;
  isSelected: boolean;
  onPress: () => void;
}

/** Where a document is asked for, and told that it is there. */
export const DocumentPickerView = ({ title, selectedTitle, isSelected, onPress }: Props) => (
  <Touchable style={[styles.row, isSelected && styles.selected]} onPress={onPress}>
    <Picture source={Check} style={styles.icon} tintColor={isSelected ? colors.laPalma : colors.inputBordergrey} />
    <Text look="name" style={styles.title}>
      {isSelected ? selectedTitle : title}
    </Text>
    <Picture source={Document} style={styles.icon} tintColor={isSelected ? colors.newRed : colors.greyText} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderRadius: corner.control,
    borderColor: colors.lightgrey,
  },
  selected: { borderColor: colors.laPalma },
  icon: { width: 24, height: 24 },
  title: { flex: 1 },
});
