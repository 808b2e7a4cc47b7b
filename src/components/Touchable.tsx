import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { platformOS } from '@/platform/device';
import { useTouchArea } from '@/platform/touchArea';

export interface TouchableProps extends Omit<PressableProps, 'onPress' | 'onLongPress' | 'style' | 'children'> {
  onPress?: () => void;
  onLongPress?: () => void;
  /** While a finger is on it, for what has a colour of its own; what stands on white darkens a little instead. */
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const fingertip = 44;
const veil = '#00000012';
const ripple = platformOS === 'android' ? { color: veil, foreground: true } : undefined;

/** Such a control needs no touches beyond its edges. */
const isLarge = ({ minWidth, minHeight }: ViewStyle) => Number(minWidth) >= fingertip && Number(minHeight) >= fingertip;

/** Whatever can be tapped: it answers to the finger and is never harder to hit than a fingertip is wide. */
export function Touchable({ onPress, onLongPress, opacity = 1, style, children, ...others }: TouchableProps) {
  const { area, touchArea } = useTouchArea();
  const look = StyleSheet.flatten(style) ?? {};
  return (
    <Pressable
      role="button"
      onPress={() => onPress?.()}
      onLongPress={onLongPress && (() => onLongPress())}
      android_ripple={ripple}
      style={({ pressed }) => [style, pressed && { opacity }]}
      {...touchArea}
      {...others}
    >
      {({ pressed }) => (
        <>
          {!isLarge(look) && area}
          {children}
          {pressed && !ripple && <View style={[styles.veil, { borderRadius: look.borderRadius }]} />}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: veil },
});
