import { StyleSheet, View } from 'react-native';

import close from '@/assets/images/common/close.svg';
import { colors } from '@/theme/colors';
import { pageMargin, space } from '@/theme/layout';

import { CustomImageButton } from './buttons';
import { Text } from './Text';

/** What a pop-up is called, and the cross that closes it. */
export const PopUpHead = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.head}>
    <Text look="title" role="heading" style={styles.title}>
      {title}
    </Text>
    <CustomImageButton
      label="Close"
      image={close}
      containerStyle={styles.button}
      imageStyle={styles.cross}
      onPress={onClose}
    />
  </View>
);

interface CrossProps {
  onClose: () => void;
  /** How far the phone's own bar reaches into a pop-up that fills the screen. */
  top?: number;
  isOnDark?: boolean;
}

/** The cross alone, over a pop-up whose content has a head of its own, and over its loader: nobody is held there. */
export const PopUpCross = ({ onClose, top = 0, isOnDark = false }: CrossProps) => (
  <CustomImageButton
    label="Close"
    image={close}
    containerStyle={[styles.button, styles.over, { top: top + space.xs }, isOnDark && styles.dark]}
    imageStyle={[styles.cross, isOnDark && styles.white]}
    onPress={onClose}
  />
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.xs, paddingLeft: pageMargin },
  title: { flex: 1 },
  button: { width: 44, height: 44, marginRight: space.xs },
  cross: { width: 20, height: 20, tintColor: colors.black },
  over: { position: 'absolute', right: 0, zIndex: 21, borderRadius: 22, backgroundColor: colors.white },
  dark: { backgroundColor: colors.semiTransparent },
  white: { tintColor: colors.white },
});
