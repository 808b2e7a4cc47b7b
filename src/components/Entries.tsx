import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { Card } from './Card';
import { Picture, type PictureSource } from './Picture';
import { useRoundPicture } from './roundPicture';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  image: PictureSource;
  text: string;
  note?: string;
  onPress?: () => void;
  /** Stands at the end, where others have their arrow. */
  control?: ReactNode;
}

/** One way on, or one choice, of several on a card. */
export function Entry({ image, text, note, onPress, control }: Props) {
  const { disc, picture } = useRoundPicture();
  const content = (
    <>
      <View style={disc}>
        <Picture source={image} style={picture} />
      </View>
      <View style={styles.texts}>
        <Text look="name">{text}</Text>
        {note && <Text look="note">{note}</Text>}
      </View>
      {control ?? <Picture source={ChevronRight} style={styles.next} />}
    </>
  );
  return onPress ? (
    <Touchable style={styles.entry} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.entry}>{content}</View>
  );
}

export const Entries = ({ children }: PropsWithChildren) => <Card style={styles.frame}>{children}</Card>;

const styles = StyleSheet.create({
  frame: { padding: 0, paddingVertical: space.s, gap: 0 },
  entry: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: space.m, paddingHorizontal: space.l },
  texts: { flex: 1, gap: 2, paddingVertical: space.s },
  next: { width: 20, height: 20, tintColor: colors.greyText },
});
