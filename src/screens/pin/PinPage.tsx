import type { ReactNode } from 'react';
import { View } from 'react-native';

import { DigitKeypad, type DigitEntry } from '@/components/keypad';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';

import { pinStyles } from './pinStyles';

interface Props {
  entry: Pick<DigitEntry, 'keyPressed' | 'keyPressedDelete'>;
  children: ReactNode;
}

export const PinPage = ({ entry, children }: Props) => (
  <SafeAreaComponent>
    <View style={pinStyles().page}>
      <View style={pinStyles().content}>{children}</View>
      <DigitKeypad entry={entry} look="lines" />
    </View>
  </SafeAreaComponent>
);
