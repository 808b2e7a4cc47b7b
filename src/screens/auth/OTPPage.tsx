import { CustomButton } from '@/components/buttons';
import { DigitKeypad, PinView, useDigitEntry } from '@/components/keypad';
import { useAction } from '@/session/actions';

import { AuthPage } from './AuthPage';
import { formPageStyles as styles } from './formPageStyles';

interface Props {
  /** False when the password was refused. */
  verify: (otp: string, isInFront: () => boolean) => Promise<boolean>;
  /** The platform's own words on where it has sent it. */
  sentTo?: string;
}

/** Takes a one-time password of six digits. They stay after a refusal, to be corrected. */
export function OTPPage({ verify, sentTo }: Props) {
  const otp = useDigitEntry({ places: 6 });
  const [callVerify, isLoading] = useAction(['verify OTP'], async (typed: string, isInFront) => {
    if (!(await verify(typed, isInFront))) otp.refuse();
  });
  return (
    <AuthPage title="Verify OTP" heading="Please verify 6-digit OTP" text={sentTo} isLoading={isLoading} hasKeypad>
      <PinView entry={otp} />
      <CustomButton
        text="Verify"
        disabled={!otp.isFull}
        buttonStyle={[styles.button, styles.verify]}
        onPress={() => callVerify(otp.typed)}
      />
      <DigitKeypad entry={otp} />
    </AuthPage>
  );
}
