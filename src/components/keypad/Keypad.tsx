import type { PropsWithChildren, ReactNode } from 'react';
import { Pressable, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';

interface KeyProps {
  label?: ReactNode;
  onPressAction?: () => void;
  keypadStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  accessibilityLabel?: string;
}

export const Keypad = ({
  label = '',
  onPressAction = () => {},
  keypadStyle,
  textStyle,
  disabled = false,
  accessibilityLabel,
}: KeyProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    disabled={disabled}
    onPress={onPressAction}
    style={({ pressed }) => [keypadStyle, pressed && { opacity: 0.5 }]}
  >
    {typeof label === 'string' ? (
      <Text selectable={false} style={textStyle}>
        {label}
      </Text>
    ) : (
      <View style={textStyle}>{label}</View>
    )}
  </Pressable>
);

type FrameProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

export const KeypadRow = ({ style, children }: FrameProps) => <View style={style}>{children}</View>;

export const KeypadWrapper = (props: FrameProps) => <KeypadRow {...props} />;
