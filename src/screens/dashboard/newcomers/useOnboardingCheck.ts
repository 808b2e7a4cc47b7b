import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

import { isForNewcomers } from '@/config/build';
import { appState } from '@/session/appState';

import { checkOnboarding } from './onboarding';

/** Looks what an investor still lacks, in builds that take newcomers; elsewhere it does nothing. */
export function useOnboardingCheck() {
  const screen = useContext(NavigationContext);
  const isInFront = () => (screen?.isFocused() ?? true) && !appState().isGreeting;
  return () => {
    if (isForNewcomers && !appState().isGreeting) void checkOnboarding(isInFront);
  };
}
