import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { AccessibilityInfo, type Animated } from 'react-native';

import { platformOS } from '@/platform/device';

/** The browser draws each frame itself and would warn when asked for a driver of its own. */
export const hasNativeDriver = platformOS !== 'web';

let isReduced = false;

void AccessibilityInfo.isReduceMotionEnabled().then((answer) => {
  isReduced = answer;
});
AccessibilityInfo.addEventListener('reduceMotionChanged', (answer) => {
  isReduced = answer;
});

/** False when the investor asked the phone for less movement. */
export const allowsMotion = () => !isReduced;

/** A stopped loop begins again only after a reset. */
function begin(loop: Animated.CompositeAnimation) {
  loop.reset();
  if (allowsMotion()) loop.start();
}

/** Whether the view's screen is in front. What nobody sees must not take time from the screen that covers it. */
export function useIsInFront() {
  const screen = useContext(NavigationContext);
  return useSyncExternalStore(
    (watch) => {
      const watching = (['focus', 'blur'] as const).map((event) => screen?.addListener(event, watch));
      return () => watching.forEach((stop) => stop?.());
    },
    () => screen?.isFocused() ?? true,
  );
}

/** An endless movement that runs while the view is seen. */
export function useEndless(create: () => Animated.CompositeAnimation) {
  const [loop] = useState(create);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return undefined;
    begin(loop);
    return () => loop.stop();
  }, [loop, isInFront]);
}

/** An endless movement that several views show in step; it runs while one of them is seen. */
export function sharedEndless(loop: Animated.CompositeAnimation) {
  let viewers = 0;
  return function useSharedEndless() {
    const isInFront = useIsInFront();
    useEffect(() => {
      if (!isInFront) return undefined;
      if (viewers++ === 0) begin(loop);
      return () => {
        if (--viewers === 0) loop.stop();
      };
    }, [isInFront]);
  };
}
