import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { DigitForm } from '@/components/keypad';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';

/** Has no bar: nothing leads away from it. */
export const PinPage = (form: ComponentProps<typeof DigitForm>) => (
  <SafeAreaComponent>
    <View role="main" style={styles.page}>
      <DigitForm isHidden {...form} />
    </View>
  </SafeAreaComponent>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
