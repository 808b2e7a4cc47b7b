import { Children, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { watchMouseDrag } from '@/platform/mouseDrag';
import { useAppWidth } from '@/theme/layout';

import { hasNativeDriver, allowsMotion } from './motion';
import { unreachable } from './unreachable';

interface Props {
  /** One page each. All stay mounted; only the present one can be read and focused. */
  children?: ReactNode;
  /** The width of a page. */
  width?: number;
  /** The page to show; changing it turns the pages. */
  index?: number;
  /** The pages came to rest at another one, by hand or by themselves. */
  onIndexChange?: (index: number) => void;
  /** The page nearest to the middle changed, also while a finger still moves; for dots outside of the pager. */
  onNearestChange?: (index: number) => void;
  /** Milliseconds after which the next page comes by itself. It waits while the pages are touched. */
  turnEvery?: number;
  /** Whether the first page follows the last one by itself. */
  wraps?: boolean;
  /** False where only the owner turns the pages. */
  canSwipe?: boolean;
  /** What the pages hold. It lets the keyboard and screen readers turn them, where no tabs or buttons do. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side, as every carousel and every set of tabs shows them. */
export function Pager({
  children,
  width: ownWidth,
  index = 0,
  onIndexChange,
  onNearestChange,
  turnEvery = 0,
  wraps = true,
  canSwipe = true,
  label,
  style,
}: Props) {
  const appWidth = useAppWidth();
  const width = ownWidth ?? appWidth;
  const pages = Children.toArray(children);
  const last = pages.length - 1;
  const strip = useRef<ScrollView>(null);
  const [start] = useState({ x: index * width, y: 0 });
  const [present, setPresent] = useState(index);
  const [isHeld, setIsHeld] = useState(false);
  const shown = useRef(index);
  const told = useRef(index);
  /** True while the pages glide by themselves: those that pass by are nobody's choice. */
  const isGliding = useRef(false);
  /** A browser scrolls by itself too, to bring something into sight; a phone does not. */
  const isByHand = useRef(hasNativeDriver);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const within = (page: number) => Math.max(0, Math.min(last, page));

  const show = (page: number) => {
    if (page === shown.current) return;
    shown.current = page;
    setPresent(page);
    onNearestChange?.(page);
  };
  const tell = (page: number) => {
    if (page === told.current) return;
    told.current = page;
    onIndexChange?.(page);
  };
  const glide = (page: number) => {
    isGliding.current = true;
    clearTimeout(restTimer.current);
    // A browser gives a glide up when the pages change their height meanwhile, and nobody could swipe on by hand.
    strip.current?.scrollTo({ x: page * width, animated: allowsMotion() && (canSwipe || hasNativeDriver) });
  };
  const turnTo = (page: number) => {
    glide(page);
    show(page);
    tell(page);
  };
  const hold = () => {
    isGliding.current = false;
    isByHand.current = true;
    setIsHeld(true);
  };
  const release = () => setIsHeld(false);

  const onScroll = (x: number) => {
    const page = within(Math.round(x / width));
    const isChoice = canSwipe && isByHand.current;
    if (!isGliding.current && isChoice) show(page);
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(() => {
      isGliding.current = false;
      if (!isChoice && Math.abs(x - shown.current * width) > 1) return glide(shown.current);
      show(page);
      tell(page);
    }, 120);
  };
  useEffect(() => () => clearTimeout(restTimer.current), []);

  const [asked, setAsked] = useState(index);
  if (asked !== index) {
    setAsked(index);
    setPresent(index);
  }
  const follow = useEffectEvent((page: number) => {
    if (page === shown.current) return;
    shown.current = page;
    told.current = page;
    glide(page);
  });
  useEffect(() => follow(index), [index]);

  const turn = useEffectEvent(() => turnTo(present >= last ? 0 : present + 1));
  const isTurning = turnEvery > 0 && last > 0 && !isHeld && (wraps || present < last);
  useEffect(() => {
    if (!isTurning) return undefined;
    const timer = setTimeout(turn, turnEvery);
    return () => clearTimeout(timer);
  }, [isTurning, turnEvery, present]);

  const onMouseEnd = useEffectEvent((from: number, distance: number) => {
    const step = Math.abs(distance) > width / 6 ? Math.sign(distance) : 0;
    release();
    turnTo(within(Math.round(from / width) + step));
  });
  useEffect(
    () => (canSwipe ? watchMouseDrag(strip.current!, { onStart: hold, onEnd: onMouseEnd }) : undefined),
    [canSwipe],
  );

  // The browser does not know where the strip began, and no strip finds its page when the width has changed.
  useEffect(() => strip.current?.scrollTo({ x: shown.current * width, animated: false }), [width]);

  return (
    <View
      style={[{ width }, style]}
      onTouchStart={hold}
      onTouchEnd={release}
      onTouchCancel={release}
      {...{ onWheel: () => (isByHand.current = true) }}
      onFocus={() => setIsHeld(true)}
      onBlur={release}
    >
      {!!label && last > 0 && <Turner label={label} present={present} last={last} turnTo={turnTo} />}
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        bounces={false}
        scrollEnabled={canSwipe}
        showsHorizontalScrollIndicator={false}
        // Else the first tap on a page would do no more than put the keyboard away.
        keyboardShouldPersistTaps="handled"
        contentOffset={start}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x)}
      >
        {pages.map((page, position) => (
          <View key={position} style={[styles.page, { width }]} {...unreachable(position !== present)}>
            {page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

interface TurnerProps {
  label: string;
  present: number;
  last: number;
  turnTo: (page: number) => void;
}

/** What a finger swipes, the arrow keys and a screen reader's gestures turn here. */
function Turner({ label, present, last, turnTo }: TurnerProps) {
  const step = (by: number) => {
    const page = present + by;
    if (page >= 0 && page <= last) turnTo(page);
  };
  const steps: Record<string, number> = { increment: 1, decrement: -1, ArrowRight: 1, ArrowLeft: -1 };
  return (
    <View
      accessible
      tabIndex={0}
      // An iPhone knows no "slider".
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuemin={1}
      aria-valuemax={last + 1}
      aria-valuenow={present + 1}
      aria-valuetext={`${present + 1} of ${last + 1}`}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(steps[nativeEvent.actionName] ?? 0)}
      {...{ onKeyDown: ({ key }: { key: string }) => step(steps[key] ?? 0) }}
      style={styles.turner}
    />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1, ...{ scrollSnapAlign: 'start', scrollSnapStop: 'always' } },
  turner: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'none' },
});
