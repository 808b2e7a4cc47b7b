/*
 * Lays out the digit keys and a delete key, and passes each press to the entry it is given. It
 * holds no digits itself: keyPressed and keyPressedDelete are the only ways out, and useDigitKeys
 * receives the same two. The look picks one set of frame, row, rule and key styles for the whole
 * pad.
 */
import { View } from 'react-native';

import { useDigitKeys } from '@/platform/ownKeys';

import { Keypad, KeypadRow, KeypadWrapper } from './Keypad';
import { keypadLooks, useKeypadStyles } from './keypadStyles';
import type { DigitEntry } from './useDigitEntry';

/**
 * Each string is one row and is split into its characters. The row with 0 is written out
 * separately, since an empty place to its left keeps 0 in the middle column and it takes no rule
 * style.
 */
const digitRows = ['123', '456', '789'];

interface Props {
  entry: Pick<DigitEntry, 'keyPressed' | 'keyPressedDelete'>;
  look?: keyof typeof keypadLooks;
}

/** The twelve keys at the foot of a screen; it fills the room below what stands above it. */
export function DigitKeypad({ entry, look = 'tiles' }: Props) {
  const styles = useKeypadStyles();
  const { frame, row, rule, key } = keypadLooks[look];
  useDigitKeys(entry.keyPressed, entry.keyPressedDelete);

  const digitKey = (digit: string) => (
    <Keypad
      key={digit}
      label={digit}
      onPressAction={() => entry.keyPressed(digit)}
      keypadStyle={key}
      textStyle={styles.digit}
    />
  );
  return (
    <View style={styles.area}>
      <KeypadWrapper style={frame}>
        {digitRows.map((digits) => (
          <KeypadRow key={digits} style={[styles.row, row, rule]}>
            {[...digits].map(digitKey)}
          </KeypadRow>
        ))}
        <KeypadRow style={[styles.row, row]}>
          <View style={[key, styles.absent]} />
          {digitKey('0')}
          <Keypad
            label="DEL"
            accessibilityLabel="DEL, delete"
            onPressAction={entry.keyPressedDelete}
            keypadStyle={key}
            textStyle={styles.delete}
          />
        </KeypadRow>
      </KeypadWrapper>
    </View>
  );
}
