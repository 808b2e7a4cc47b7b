import { Text as ToolkitText, type TextProps as ToolkitProps } from 'react-native';

import { useAppState } from '@/session/appState';
import { textLooks, textTones, usualTones, type TextLook, type TextTone } from '@/theme/text';

export interface TextProps extends ToolkitProps {
  /** What the text is. A text inside another one takes that one's look. */
  look?: TextLook;
  tone?: TextTone;
}

/** A text of the app. The phone's setting for larger letters leaves it as it is. */
export function Text({ look, tone = look && usualTones[look], style, ...others }: TextProps) {
  useAppState((state) => state.looks);
  return (
    <ToolkitText
      allowFontScaling={false}
      style={[look && textLooks[look], tone && { color: textTones[tone]() }, style]}
      {...others}
    />
  );
}
