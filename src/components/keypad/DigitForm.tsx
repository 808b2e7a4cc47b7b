import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LiveText } from '@/components/LiveText';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { DigitKeypad } from './DigitKeypad';
import { PinView } from './PinView';
import type { DigitEntry } from './useDigitEntry';

interface Props {
  /** What is asked for. It is read out when it changes. */
  heading: string;
  text?: string;
  entry: Pick<DigitEntry, 'present' | 'places' | 'refusals' | 'keyPressed' | 'keyPressedDelete'>;
  isHidden?: boolean;
}

/** Asks for digits in the middle of what its keys leave. With large letters the texts scroll; the keys stay in reach. */
export const DigitForm = ({ heading, text, entry, isHidden, children }: PropsWithChildren<Props>) => (
  <View style={styles.form}>
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.texts}>
        <LiveText look="heading" role="heading" isCentered>
          {heading}
        </LiveText>
        {!!text && (
          <Text look="body" tone="quiet" isCentered>
            {text}
          </Text>
        )}
      </View>
      <PinView entry={entry} isHidden={isHidden} />
      {children}
    </ScrollView>
    <DigitKeypad entry={entry} look={isHidden ? 'lines' : 'tiles'} />
  </View>
);

const styles = StyleSheet.create({
  form: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.xl, paddingVertical: space.l },
  texts: { alignItems: 'center', gap: space.s, paddingHorizontal: space.l },
});
