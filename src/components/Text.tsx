import { StyleSheet, Text as ToolkitText, type TextProps as ToolkitProps } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { textLooks, textTones, usualTones, type TextLook, type TextTone } from '@/theme/text';

export interface TextProps extends ToolkitProps {
  /** What the text is. A text inside another one takes that one's look. */
  look?: TextLook;
  tone?: TextTone;
  /** Its lines are about as long as each other, so that no last word stands alone. */
  isCentered?: boolean;
}

/** Made once for each look: a style that is made while drawing costs every text of a long list again. */
export const useToneStyles = brandStyles(() => {
  const tones = Object.entries(textTones).map(([tone, color]) => [tone, { color: color() }]);
  return StyleSheet.create(Object.fromEntries(tones) as Record<TextTone, { color: string }>);
});

const evenLines = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;
const centered = StyleSheet.create({ text: { textAlign: 'center', ...{ textWrap: 'balance' } } });

/** A text of the app. The phone's setting for larger letters leaves it as it is. */
export function Text({ look, tone = look && usualTones[look], isCentered, style, ...others }: TextProps) {
  const tones = useToneStyles();
  return (
    <ToolkitText
      allowFontScaling={false}
      style={[look && textLooks[look], tone && tones[tone], isCentered && centered.text, style]}
      {...(isCentered && evenLines)}
      {...others}
    />
  );
}
