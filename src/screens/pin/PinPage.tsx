import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { DigitKeypad, type DigitEntry } from '@/components/keypad';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';

import { pinStyles as styles } from './pinStyles';

interface Props {
  entry: Pick<DigitEntry, 'keyPressed' | 'keyPressedDelete'>;
  children: ReactNode;
}

/** With large letters the texts scroll; the keys always stay in reach. */
export const PinPage = ({ entry, children }: Props) => (
  <SafeAreaComponent>
    <View role="main" style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      <DigitKeypad entry={entry} look="lines" />
    </View>
  </SafeAreaComponent>
);
