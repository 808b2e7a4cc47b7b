import { StyleSheet } from 'react-native';

import { textOn } from '@/theme/contrast';
import { space } from '@/theme/layout';

import { Text } from './Text';

/** One word of what something is, on a colour that says the same. */
export const Tag = ({ text, colour }: { text: string; colour: string }) => (
  <Text look="note" style={[styles.tag, { color: textOn(colour), backgroundColor: colour }]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: 10,
  },
});
