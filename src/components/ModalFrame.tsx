import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

interface Props {
  visible: boolean;
  /** Called by the back key, Escape and a tap beside the content. Without it none of them closes the pop-up. */
  onClose?: () => void;
  animation?: 'fade' | 'slide';
  /** Where the content stands; "fill" gives it the whole screen. */
  place?: 'center' | 'bottom' | 'fill';
  backdrop?: string;
  /** The pop-up's name for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of every pop-up of the app. */
export function ModalFrame({
  visible,
  onClose,
  animation = 'fade',
  place = 'center',
  backdrop = colors.semiTransparent,
  label,
  style,
  children,
}: Props) {
  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animation}
      onRequestClose={onClose}
      aria-label={label}
    >
      <View style={[styles.screen, styles[place], { backgroundColor: backdrop }]}>
        {onClose && <Pressable style={StyleSheet.absoluteFill} onPress={onClose} tabIndex={-1} aria-hidden />}
        <View style={[place === 'fill' && styles.whole, style]}>{children}</View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%', maxWidth: layout.window.width, alignSelf: 'center' },
  center: { alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  fill: {},
  whole: { flex: 1 },
});
