import { StyleSheet, View, type ViewStyle } from 'react-native';

const circle = (size: number, backgroundColor: string, place: ViewStyle): ViewStyle => ({
  position: 'absolute',
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor,
  ...place,
});

interface Props {
  big: string;
  small: string;
  yellow: string;
  /** The big one stands at the left's lower end. */
  isTurned?: boolean;
}

/** Three circles that decorate the balance's panel, cut by its edges. */
export const Circles = ({ big, small, yellow, isTurned }: Props) => (
  <View style={styles.frame} aria-hidden>
    <View style={circle(150, big, isTurned ? { bottom: -90, left: -50 } : { top: -60, right: -50 })} />
    <View
      style={circle(isTurned ? 90 : 16, small, isTurned ? { top: -50, right: '30%' } : { top: 14, right: '42%' })}
    />
    <View style={circle(24, yellow, isTurned ? { right: '36%', bottom: 16 } : { right: 36, bottom: 24 })} />
  </View>
);

const styles = StyleSheet.create({ frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
