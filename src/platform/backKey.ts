import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * Answers the back key while active and while no other screen covers its own. The handler registered last is asked
 * first; true means: go no further.
 */
export function useBackKey(handler: () => boolean, isActive = true) {
  const screen = useContext(NavigationContext);
  const answer = useEffectEvent(() => (!screen || screen.isFocused()) && handler());
  useEffect(() => {
    if (!isActive) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => answer());
    return () => subscription.remove();
  }, [isActive]);
}

/** The phone asks its navigator by itself. */
export const setNavigatorBack = (_goBack: () => boolean) => {};
