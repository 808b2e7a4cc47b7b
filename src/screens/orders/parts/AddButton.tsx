import { StyleSheet } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { space } from '@/theme/layout';

interface Props {
  text?: string;
  /** Something that belongs to the order is still on its way. */
  isWaiting?: boolean;
  onPress: () => void;
}

export const AddButton = ({ text = 'Add to Cart', isWaiting = false, onPress }: Props) => (
  <CustomButton buttonStyle={styles.button} text={text} isLoading={isWaiting} disabled={isWaiting} onPress={onPress} />
);

const styles = StyleSheet.create({ button: { marginTop: space.m } });
