import { useEffect, useState } from 'react';
import { AccessibilityInfo, type Animated } from 'react-native';

import { platformOS } from '@/platform/device';

/** The browser draws each frame itself and would warn when asked for a driver of its own. */
export const hasNativeDriver = platformOS !== 'web';

let isReduced = false;

AccessibilityInfo.isReduceMotionEnabled().then((answer) => {
  isReduced = answer;
});
AccessibilityInfo.addEventListener('reduceMotionChanged', (answer) => {
  isReduced = answer;
});

/** False when the investor asked the phone for less movement. */
export const mayMove = () => !isReduced;

/** A stopped loop begins again only after a reset. */
function begin(loop: Animated.CompositeAnimation) {
  loop.reset();
  if (mayMove()) loop.start();
}

/** An endless movement that runs while the view is there. */
export function useEndless(create: () => Animated.CompositeAnimation) {
  const [loop] = useState(create);
  useEffect(() => {
    begin(loop);
    return () => loop.stop();
  }, [loop]);
}

/** An endless movement that several views show in step; it runs while there is one of them. */
export function sharedEndless(loop: Animated.CompositeAnimation) {
  let viewers = 0;
  return function useSharedEndless() {
    useEffect(() => {
      if (viewers++ === 0) begin(loop);
      return () => {
        if (--viewers === 0) loop.stop();
      };
    }, []);
  };
}
