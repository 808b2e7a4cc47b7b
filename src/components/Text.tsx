import { StyleSheet, Text as ToolkitText, type TextProps as ToolkitProps } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { textLooks, textTones, usualTones, type TextLook, type TextTone } from '@/theme/text';

export interface TextProps extends ToolkitProps {
  /** What the text is. A text inside another one takes that one's look. */
  look?: TextLook;
  tone?: TextTone;
}

/** Made once for each look: a style that is made while drawing costs every text of a long list again. */
export const useToneStyles = brandStyles(() => {
  const tones = Object.entries(textTones).map(([tone, color]) => [tone, { color: color() }]);
  return StyleSheet.create(Object.fromEntries(tones) as Record<TextTone, { color: string }>);
});

/** A text of the app. The phone's setting for larger letters leaves it as it is. */
export function Text({ look, tone = look && usualTones[look], style, ...others }: TextProps) {
  const tones = useToneStyles();
  return (
    <ToolkitText allowFontScaling={false} style={[look && textLooks[look], tone && tones[tone], style]} {...others} />
  );
}
