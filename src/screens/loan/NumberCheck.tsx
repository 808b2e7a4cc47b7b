import Change from 'lucide-react-native/icons/rotate-ccw';
import { useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { FormCard } from '@/components/Card';
import { CustomTextInput } from '@/components/CustomTextInput';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { showAlert, showToast, submit } from '@/components/messages';
import { useAction } from '@/session/actions';
import { space } from '@/theme/layout';

import { checkPassword, numberFault, sendPassword, type SentPassword } from './onboarding';

const pause = 30;

/** Seconds until another password may be asked for. */
function useCountDown() {
  const [left, setLeft] = useState(0);
  useEffect(() => {
    if (left <= 0) return undefined;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);
  return [left, () => setLeft(pause)] as const;
}

interface Props {
  startNumber: string;
  /** The number that has been checked, with its proof. */
  checked: SentPassword | undefined;
  setChecked: (checked: SentPassword | undefined) => void;
}

/**
 * The investor's mobile number, which counts once the password that was sent to it has come back. The fields that follow
 * from then on stand in its card.
 */
export function NumberCheck({ startNumber, checked, setChecked, children }: PropsWithChildren<Props>) {
  const [mobileNumber, setMobileNumber] = useState(startNumber);
  const [otp, setOtp] = useState('');
  const [sent, setSent] = useState<SentPassword>();
  const [left, beginPause] = useCountDown();

  const [send, isSending] = useAction(['loan OTP'], async () => {
    const password = await submit(sendPassword(mobileNumber));
    if (!password) return;
    showToast(password.message);
    setSent(password);
    beginPause();
  });
  const [verify, isVerifying] = useAction(['verify loan OTP'], async () => {
    const message = await submit(checkPassword(otp, sent!));
    if (message === undefined) return;
    showToast(message);
    setChecked(sent);
  });

  const { told, pass } = useChecks([
    sent ? ['otp', otp ? undefined : 'Please enter otp'] : ['mobile', numberFault(mobileNumber)],
  ]);

  const changeNumber = () =>
    showAlert({
      title: 'Change Mobile Number',
      message: 'Are you sure you want to change the number?',
      buttonCancel: 'Cancel',
      primaryButton: 'Confirm',
      action() {
        setChecked(undefined);
        setSent(undefined);
        setOtp('');
      },
    });

  if (checked) {
    return (
      <FormCard>
        <CustomTextInput
          header="Mobile Number"
          value={checked.mobileNumber}
          editable={false}
          showRightView
          rightImage={Change}
          rightImageStyle={styles.change}
          rightLabel="Change Number"
          rightAction={changeNumber}
        />
        {children}
      </FormCard>
    );
  }
  if (!sent) {
    return (
      <FaultArea value={told}>
        <FormCard>
          <CustomTextInput
            name="mobile"
            header="Mobile Number"
            placeHolder="Enter Mobile Number"
            keyboardType="phone-pad"
            value={mobileNumber}
            onChangeText={setMobileNumber}
          />
        </FormCard>
        <CustomButton text="Generate OTP" isLoading={isSending} onPress={() => pass() && send()} />
      </FaultArea>
    );
  }
  return (
    <FaultArea value={told}>
      <FormCard>
        <CustomTextInput
          name="otp"
          header="Verify OTP"
          placeHolder="Enter OTP"
          keyboardType="phone-pad"
          maxLength={10}
          autoComplete="one-time-code"
          value={otp}
          onChangeText={setOtp}
        />
      </FormCard>
      <CustomButton text="Verify OTP" isLoading={isVerifying} onPress={() => pass() && verify()} />
      <View style={styles.row}>
        <CustomButton
          look="quiet"
          text={`Resend ${left > 0 ? `${left} in sec` : ''}`}
          disabled={left > 0}
          isLoading={isSending}
          buttonStyle={styles.half}
          onPress={send}
        />
        <CustomButton
          look="quiet"
          text="Change Number"
          // The reply would bring the old one back.
          disabled={isSending || isVerifying}
          buttonStyle={styles.half}
          onPress={changeNumber}
        />
      </View>
    </FaultArea>
  );
}

const styles = StyleSheet.create({
  change: { width: 20, height: 20 },
  row: { flexDirection: 'row', gap: space.s },
  half: { flex: 1, paddingHorizontal: space.s },
});
