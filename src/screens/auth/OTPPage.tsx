import { CustomButton } from '@/components/buttons';
import { DigitForm, entryWidth, useDigitEntry } from '@/components/keypad';
import { Page } from '@/components/Page';
import { useAction } from '@/session/actions';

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
    <Page title="Verify OTP" isBusy={isLoading}>
      <DigitForm heading="Please verify 6-digit OTP" text={sentTo} entry={otp}>
        <CustomButton text="Verify" disabled={!otp.isFull} buttonStyle={button} onPress={() => callVerify(otp.typed)} />
      </DigitForm>
    </Page>
  );
}

const button = { width: entryWidth(6), minHeight: 56 };
