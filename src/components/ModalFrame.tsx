import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, Modal, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBackKey } from '@/platform/backKey';
import { ToastInModal } from '@/platform/MessageHost';
import { InsideModal, useModalOrder } from '@/platform/modalOrder';
import { unreadFor } from '@/platform/shownMessages';
import { onTap } from '@/platform/tap';
import { setAppState, useAppState } from '@/session/appState';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

import { hasNativeDriver, allowsMotion, useIsInFront } from './motion';

interface Props {
  visible: boolean;
  /** Asked for by the back key, Escape and a tap beside the content. Without it none of them closes the pop-up. */
  onClose?: () => void;
  /** A tap beside the content closes nothing: what was filled in would be lost. */
  holdsInput?: boolean;
  /** A screen that opens meanwhile comes to lie below it: a film that is being recorded would end. */
  staysAbove?: boolean;
  /** Whoever sees it gives way to another investor: all other pop-ups go, since an iPhone would show it behind them. */
  isForGivingWay?: boolean;
  animation?: 'fade' | 'slide';
  /** Where the content stands; "fill" gives it the whole screen. */
  place?: 'center' | 'bottom' | 'fill';
  backdrop?: string;
  /** The pop-up's name for screen readers. */
  label?: string;
  /** The content's own frame. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Comes up from below while the backdrop stays where it is. */
function Rising({ style, children }: Pick<Props, 'style' | 'children'>) {
  const [distance] = useState(() => new Animated.Value(allowsMotion() ? layout.window.height / 3 : 0));
  useEffect(() => {
    Animated.timing(distance, { toValue: 0, duration: 220, useNativeDriver: hasNativeDriver }).start();
  }, [distance]);
  return <Animated.View style={[style, { transform: [{ translateY: distance }] }]}>{children}</Animated.View>;
}

let restEnd: ReturnType<typeof setTimeout>;

/**
 * The second half of a double tap was meant for what lay there before, and must neither choose from a list that the first
 * half has opened, nor fall through one that it has closed.
 */
function rest() {
  clearTimeout(restEnd);
  setAppState({ isAtRest: true });
  restEnd = setTimeout(() => setAppState({ isAtRest: false }), unreadFor);
}

/** Whatever can be tapped lies in one: the app's screens, and each pop-up. */
export function TapArea({ style, children }: Pick<Props, 'style' | 'children'>) {
  const isAtRest = useAppState((state) => state.isAtRest);
  return <View style={[style, isAtRest && styles.untouchable]}>{children}</View>;
}

/**
 * The frame of every pop-up: it covers the app, keeps the focus inside and gives it back afterwards. It goes with its
 * screen when another one opens, as from a tapped notification, and comes back with it.
 */
export function ModalFrame({
  visible,
  onClose,
  holdsInput = false,
  staysAbove = false,
  isForGivingWay = false,
  animation = 'fade',
  place = 'center',
  backdrop = colors.semiTransparent,
  label,
  style,
  children,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isInFront = useIsInFront();
  const isGivingWay = useAppState((state) => state.isGivingWay);
  const isOpen = visible && (isInFront || staysAbove) && isGivingWay === isForGivingWay;
  const order = useModalOrder(isOpen);
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    rest();
    return rest;
  }, [isOpen]);
  useBackKey(() => {
    onClose?.();
    return true;
  }, isOpen);

  const Content = animation === 'slide' && place !== 'fill' ? Rising : View;
  const animationType = place === 'fill' ? animation : 'fade';
  return (
    <Modal
      key={order.key}
      visible={order.visible}
      onShow={order.onShow}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={allowsMotion() ? animationType : 'none'}
      onRequestClose={hasNativeDriver ? onClose : undefined}
      aria-label={label}
    >
      <TapArea style={styles.whole}>
        <KeyboardAvoidingView
          behavior="padding"
          onAccessibilityEscape={onClose}
          style={[styles.screen, styles[place], place !== 'fill' && { paddingTop: top, backgroundColor: backdrop }]}
        >
          {onClose && !holdsInput && <View style={StyleSheet.absoluteFill} aria-hidden {...onTap(onClose)} />}
          <Content style={[styles.content, place === 'fill' && styles.whole, style]}>
            <InsideModal turns={order.turns}>{children}</InsideModal>
            {place === 'bottom' && <View style={{ height: bottom }} />}
          </Content>
        </KeyboardAvoidingView>
      </TapArea>
      <ToastInModal />
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%', maxWidth: layout.window.width, alignSelf: 'center', overflow: 'hidden' },
  center: { alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  fill: {},
  content: { maxWidth: '100%', maxHeight: '100%' },
  whole: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
});
