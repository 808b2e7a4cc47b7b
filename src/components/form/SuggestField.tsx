/*
 * Draws a text field whose suggestions are asked for once typing has rested, and lists those that
 * still fit the text. Typing or pressing the search icon sets isTyped; the rested text then
 * becomes the question, and its answer feeds both the list and the check for an item typed out in
 * full. Taking a suggestion clears isTyped, which closes the list and stops the asking, and hands
 * the item's values to change. The text itself is kept by the caller and arrives through field.
 */
import Search from 'lucide-react-native/icons/search';
import { useEffect, useEffectEvent, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { arrowKeys, listBox } from '@/platform/arrowKeys';
import { useAnswer } from '@/session/answers';
import type { Change } from '@/session/draft';
import { ground } from '@/theme/ground';
import { corner, space } from '@/theme/layout';

import { CustomTextInput } from '../CustomTextInput';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

import type { SuggestRow } from './page';

/** Milliseconds of rest after a letter before it is worth asking. */
const pause = 300;
const longest = 20;

/** The text once the typing rests; nothing before anybody has typed. */
function useRested(text: string, isTyped: boolean) {
  const [rested, setRested] = useState('');
  useEffect(() => {
    if (!isTyped) return undefined;
    const timer = setTimeout(() => setRested(text), pause);
    // Each further letter cancels the timer before it, so a quick run of letters yields one rested
    // text.
    return () => clearTimeout(timer);
  }, [text, isTyped]);
  return isTyped ? rested : '';
}

interface Props {
  field: ComponentProps<typeof CustomTextInput> & { value: string; onChangeText: (text: string) => void };
  row: SuggestRow<any>;
  change: Change<any>;
}

/** A text field with the platform's suggestions below it. To take one fills what belongs to it. */
export function SuggestField({ field, row, change }: Props) {
  const { from, ask, write, take, typed } = row;
  const { value, onChangeText } = field;
  const [isTyped, setIsTyped] = useState(false);
  const rested = useRested(value, isTyped);
  const { answer, isAsking } = useAnswer(rested.length >= from ? ask(rested) : undefined);

  // Reads the latest typed, rested and change, while the effect below depends on the answer alone,
  // so a mere redraw does not apply the changes again. The first item that yields changes wins.
  const complete = useEffectEvent((items: readonly unknown[]) => {
    const changes = items.map((item) => typed?.(item, rested)).find(Boolean);
    if (changes) change(changes);
  });
  useEffect(() => {
    if (answer) complete(answer);
  }, [answer]);

  // Until the next answer, the last one shows what still fits.
  const [last, setLast] = useState(answer);
  // Setting state while rendering makes React start this render over; the comparison with last is
  // what ends the repetition.
  if (answer && answer !== last) setLast(answer);
  // Measured on the live text, not the rested one: with from at 3, deleting back to two letters
  // hides the list at once.
  const fitting = isTyped && value.length >= from ? (last ?? []) : [];
  // Cut after filtering, so the limit counts fitting items only.
  const shown = fitting.filter((item) => write(item).toLowerCase().includes(value.toLowerCase())).slice(0, longest);

  return (
    <View>
      <CustomTextInput
        {...field}
        showRightView
        rightImage={Search}
        rightLabel="Search"
        rightAction={() => setIsTyped(true)}
        isLoading={isAsking}
        onChangeText={(text) => {
          setIsTyped(true);
          onChangeText(text);
        }}
      />
      {shown.length > 0 && (
        <View {...listBox} {...arrowKeys()} aria-label={`Suggestions for ${row.label}`} style={styles.list}>
          {shown.map((item, place) => (
            <Touchable
              // Two may read alike.
              key={place}
              role="option"
              style={styles.row}
              onPress={() => {
                // Without this, the text that take fills in would count as typed and be asked for
                // in turn.
                setIsTyped(false);
                change(take(item));
              }}
            >
              <Text look="body">{write(item)}</Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { overflow: 'hidden', borderRadius: corner.control, backgroundColor: '#00000008' },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ground.line,
  },
});
