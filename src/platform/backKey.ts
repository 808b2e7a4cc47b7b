import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Answers the back key while active; the handler registered last is asked first. True means: go no further. */
export function useBackKey(handler: () => boolean, isActive = true) {
  const answer = useEffectEvent(handler);
  useEffect(() => {
    if (!isActive) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => answer());
    return () => subscription.remove();
  }, [isActive]);
}

/** The phone asks its navigator by itself. */
export const hangInNavigatorBack = (_goBack: () => boolean) => {};
