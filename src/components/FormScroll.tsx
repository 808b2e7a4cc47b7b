import type { Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

import { isIOS } from '@/config/build';

/** Scrolls a form, and keeps the field that is being typed in above the keyboard. */
export const FormScroll = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <KeyboardAvoidingView style={styles.area} behavior={isIOS ? undefined : 'padding'}>
    <ScrollView
      style={styles.area}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...props}
    />
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ area: { flex: 1 } });
