import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { useTouchArea } from '@/platform/touchArea';

export interface TouchableProps extends Omit<PressableProps, 'onPress' | 'onLongPress' | 'style' | 'children'> {
  onPress?: () => void;
  onLongPress?: () => void;
  /** While a finger is on it. */
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Whatever can be tapped: it dims under the finger and is never harder to hit than a fingertip is wide. */
export function Touchable({ onPress, onLongPress, opacity = 0.9, style, children, ...others }: TouchableProps) {
  const { area, touchArea } = useTouchArea();
  return (
    <Pressable
      role="button"
      onPress={() => onPress?.()}
      onLongPress={onLongPress && (() => onLongPress())}
      style={({ pressed }) => [style, pressed && { opacity }]}
      {...touchArea}
      {...others}
    >
      {area}
      {children}
    </Pressable>
  );
}
