import { useAppState } from '@/session/appState';

// Test files share the app's modules, but none finds what another has left in memory.
useAppState.setState(useAppState.getInitialState(), true);
