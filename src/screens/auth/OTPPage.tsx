import { CustomButton } from '@/components/buttons';
import { DigitKeypad, PinView, useDigitEntry } from '@/components/keypad';
import { useAction } from '@/session/actions';

import { FormPage } from './FormPage';
import { formPageStyles as styles } from './formPageStyles';

interface Props {
  digitSize?: number;
  verify: (otp: string, isInFront: () => boolean) => Promise<unknown>;
}

/** Takes a one-time password of six digits. They stay after a refusal, to be corrected. */
export function OTPPage({ digitSize, verify }: Props) {
  const otp = useDigitEntry({ places: 6 });
  const [callVerify, isLoading] = useAction(['verify OTP'], verify);
  return (
    <FormPage title="Verify OTP" heading="Please verify 6-digit OTP" isLoading={isLoading} style={styles.keypadPage}>
      <PinView entry={otp} digitSize={digitSize} />
      <CustomButton
        text="Verify"
        disabled={!otp.isFull}
        buttonStyle={[styles.button, styles.verify, !otp.isFull && styles.faded]}
        onPress={() => callVerify(otp.typed)}
      />
      <DigitKeypad entry={otp} />
    </FormPage>
  );
}
