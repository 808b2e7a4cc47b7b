import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

import { isForNewcomers } from '@/config/build';

import { checkOnboarding } from './onboarding';

/** Looks what an investor still lacks, in builds that take newcomers; elsewhere it does nothing. */
export function useOnboardingCheck() {
  const screen = useContext(NavigationContext);
  return () => {
    if (isForNewcomers) checkOnboarding(() => screen?.isFocused() ?? true);
  };
}
