import { bseConstants } from '@/config/tables/onboarding';
import { useAnswer } from '@/session/answers';
import { setAppState, useAppState } from '@/session/appState';
import { useReturn } from '@/session/useReturn';
import { BseInstructionsView } from '@/shared/onboarding/BseInstructionsView';
import { CountDownView } from '@/shared/onboarding/CountDownView';
import { isMailValid, mailDeadline } from '@/shared/onboarding/registration';

import { useOnboardingCheck } from './useOnboardingCheck';

/** Leads investors without KYC or registration on, and shows what the exchange still waits for. */
export function Newcomers() {
  const isMailWaiting = useAppState((state) => state.bseRegCountDown);
  const isInstructed = useAppState((state) => state.bseInstructionsModal);
  const { answer: ends = 0 } = useAnswer(mailDeadline(), { kept: 'session', asks: false });
  const isGreeting = useAppState((state) => state.isGreeting);
  const check = useOnboardingCheck();
  useReturn(check, { fromOutside: true, again: String(isGreeting) });
  return (
    <>
      {isMailWaiting && isMailValid(ends) && !bseConstants.optOut && (
        <CountDownView
          timeStamp={ends}
          onCountDownCompleted={() => {
            setAppState({ bseRegCountDown: false });
            check();
          }}
        />
      )}
      {isInstructed && <BseInstructionsView />}
    </>
  );
}
