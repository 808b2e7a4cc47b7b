import type { ReactNode } from 'react';
import { View, type TextStyle } from 'react-native';

import { noticePageStyles as styles } from './noticePageStyles';
import { Text } from './Text';

interface Props {
  /** Stands above the title. */
  picture?: ReactNode;
  title: string;
  titleStyle?: TextStyle;
  text?: string;
  textStyle?: TextStyle;
  /** The button below. */
  children?: ReactNode;
}

/** A white page with one thing to say and one thing to do. */
export const NoticePage = ({ picture, title, titleStyle, text, textStyle, children }: Props) => (
  <View style={styles.page} role="alert">
    {picture}
    <Text style={[styles.title, titleStyle]}>{title}</Text>
    {text && <Text style={[styles.text, textStyle]}>{text}</Text>}
    {children}
  </View>
);
