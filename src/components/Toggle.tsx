import { Switch } from 'react-native';

import { useAppState } from '@/session/appState';
import { colors } from '@/theme/colors';

interface Props {
  /** What is switched on and off, for screen readers. */
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  disabled?: boolean;
}

/** The phone's own switch. It moves when the caller says so, not under the finger. */
export function Toggle({ label, isOn, onChange, disabled }: Props) {
  useAppState((state) => state.brandColors);
  return (
    <Switch
      accessibilityLabel={label}
      value={isOn}
      onValueChange={onChange}
      disabled={disabled}
      thumbColor={isOn ? colors.appPrimaryColor : colors.white}
      trackColor={{ false: colors.lightgrey, true: `${colors.appPrimaryColor}60` }}
      ios_backgroundColor={colors.lightgrey}
      {...{ activeThumbColor: colors.appPrimaryColor }}
    />
  );
}
