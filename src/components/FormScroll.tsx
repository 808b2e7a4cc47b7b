import type { Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

/** Scrolls a form, and keeps the field that is being typed in above the keyboard. */
export const FormScroll = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView
    style={styles.area}
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    {...props}
  />
);

const styles = StyleSheet.create({ area: { flex: 1 } });
