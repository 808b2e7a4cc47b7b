import { createContext, useContext, useEffect, useMemo, useState, type PropsWithChildren, type ReactNode } from 'react';
import { Animated, Dimensions, PanResponder, StyleSheet, View } from 'react-native';

import { useBackKey } from '@/platform/backKey';
import { rememberFocus } from '@/platform/focus';
import { swallowClick } from '@/platform/swallowClick';
import { onTap } from '@/platform/tap';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

import { hasNativeDriver, allowsMotion } from './motion';
import { unreachable } from './unreachable';

const width = layout.drawerWidth;
/** How near to the screen's left side a finger has to start to draw the panel out. */
const edge = 20;

const DrawerContext = createContext({ isOpen: false, open: () => {}, close: () => {} });

/** The drawer around the present screen, for the button that opens it and for what it holds. */
export const useDrawer = () => useContext(DrawerContext);

/** In a wide browser window the app stands in the middle. */
const fromLeftSide = (x: number) => x - Math.max(0, Dimensions.get('window').width - layout.window.width) / 2;

/** Follows the finger from `start` and settles on the side to which it was thrown or nearer to which it let go. */
function draggedFrom(start: number, shift: Animated.Value, settle: (isOpen: boolean) => void) {
  const isClosed = start < 0;
  const place = (dx: number) => Math.max(-width, Math.min(0, start + dx));
  return PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy, moveX }) =>
      Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy) && (!isClosed || fromLeftSide(moveX - dx) < edge),
    onPanResponderMove: (_, { dx }) => shift.setValue(place(dx)),
    onPanResponderRelease(_, { dx, vx }) {
      swallowClick();
      settle(Math.abs(vx) > 0.3 ? vx > 0 : place(dx) > -width / 2);
    },
    onPanResponderTerminate: () => settle(!isClosed),
  }).panHandlers;
}

function createDrawer(shift: Animated.Value, onChange: (isOpen: boolean) => void) {
  let isOpen = false;
  let returnFocus = () => {};
  const settle = (willBeOpen: boolean) => {
    const toValue = willBeOpen ? 0 : -width;
    if (allowsMotion()) Animated.timing(shift, { toValue, duration: 200, useNativeDriver: hasNativeDriver }).start();
    else shift.setValue(toValue);
    if (willBeOpen === isOpen) return;
    isOpen = willBeOpen;
    if (isOpen) returnFocus = rememberFocus();
    onChange(isOpen);
  };
  return {
    open: () => settle(true),
    close: () => settle(false),
    returnFocus: () => returnFocus(),
    whileClosed: draggedFrom(-width, shift, settle),
    whileOpen: draggedFrom(0, shift, settle),
  };
}

interface Props extends PropsWithChildren {
  content: ReactNode;
  /** Told of every opening and closing. */
  onChange?: () => void;
}

/** A panel that slides over the screen from the left, by its button or by a finger from the edge. */
export function Drawer({ content, onChange = () => {}, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [shift] = useState(() => new Animated.Value(-width));
  const [drawer] = useState(() =>
    createDrawer(shift, (willBeOpen) => {
      setIsOpen(willBeOpen);
      onChange();
    }),
  );
  const { open, close } = drawer;

  useBackKey(() => {
    close();
    return true;
  }, isOpen);

  // The page behind takes the focus only once it can be used again.
  useEffect(() => (isOpen ? drawer.returnFocus : undefined), [isOpen, drawer]);

  const value = useMemo(() => ({ isOpen, open, close }), [isOpen, open, close]);
  const opacity = shift.interpolate({ inputRange: [-width, 0], outputRange: [0, 1] });

  return (
    <DrawerContext value={value}>
      <View style={styles.fill} {...drawer.whileClosed} {...unreachable(isOpen)}>
        {children}
      </View>
      <View style={styles.layer} onAccessibilityEscape={close} {...drawer.whileOpen}>
        <Animated.View
          style={[styles.backdrop, { opacity, pointerEvents: isOpen ? 'auto' : 'none' }]}
          aria-hidden
          {...onTap(close)}
        />
        <Animated.View style={[styles.panel, { transform: [{ translateX: shift }] }]} {...unreachable(!isOpen)}>
          {content}
        </Animated.View>
      </View>
    </DrawerContext>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // In a wide browser window the closed panel would stand beside the app.
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.semiTransparent },
  panel: { position: 'absolute', left: 0, top: 0, bottom: 0, width, maxWidth: '80%', backgroundColor: colors.white },
});
