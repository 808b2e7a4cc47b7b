import { View } from 'react-native';

import { useAppState } from '@/session/appState';
import { useReturn } from '@/session/useReturn';
import { BseInstructionsView } from '@/shared/onboarding/BseInstructionsView';
import { checkInstructions } from '@/shared/onboarding/registration';
import { space } from '@/theme/layout';

/** BSE writes to newcomers, and nothing can be ordered before they have answered. */
export function MailReminder() {
  const isShown = useAppState((state) => state.bseInstructionsModal);
  useReturn(() => void checkInstructions());
  return (
    isShown && (
      <View style={{ marginHorizontal: space.s }}>
        <BseInstructionsView />
      </View>
    )
  );
}
