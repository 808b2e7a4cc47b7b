import { Text, type TextProps } from 'react-native';

/** A text that becomes smaller until it fits its lines, at most to half its size. */
export const FittingText = (props: TextProps) => (
  <Text allowFontScaling={false} adjustsFontSizeToFit minimumFontScale={0.5} {...props} />
);
