import type { ViewProps } from 'react-native';

/** For a plain surface that answers a tap, such as the shade beside a pop-up. It cannot be focused. */
export const onTap = (act?: () => void): ViewProps => ({
  onStartShouldSetResponder: () => true,
  onResponderRelease: act,
});
