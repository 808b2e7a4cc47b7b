import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import type { TextTone } from '@/theme/text';

import { Text } from './Text';

interface Props {
  /** Stands above the title. */
  picture?: ReactNode;
  title: string;
  tone?: TextTone;
  text?: string;
  /** The button below. */
  children?: ReactNode;
}

/** A white page with one thing to say and one thing to do. */
export const NoticePage = ({ picture, title, tone, text, children }: Props) => (
  <View style={styles.page} role="alert">
    {picture}
    <View style={styles.words}>
      <Text look="heading" tone={tone} role="heading" isCentered>
        {title}
      </Text>
      {text && (
        <Text look="body" tone="quiet" isCentered>
          {text}
        </Text>
      )}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xl,
    paddingHorizontal: space.xl,
    backgroundColor: colors.white,
  },
  words: { maxWidth: 340, gap: space.s },
});
