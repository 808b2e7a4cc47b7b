import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { BiometricScanner } from '@/components/BiometricScanner';
import { CustomButton } from '@/components/buttons';
import { pinLength, useDigitEntry } from '@/components/keypad';
import { showToast, toastForCommonError } from '@/components/messages';
import { checkPostNotificationPermission } from '@/components/permissions';
import { biometrics } from '@/session/biometrics';
import { enterApp, hasSession } from '@/session/enterApp';
import { AppNavigator, prepareScreen, useParams } from '@/session/navigator';
import { isPinOf, loadHashing } from '@/session/pinRecord';
import { asyncStorageKeys, getStorageItems } from '@/session/storage';
import { waitFor } from '@/utils/timing';

import { restoreDoneFlags } from './pin';
import { PinPage } from './PinPage';

/** Empty when the phone has lost the record. */
const readRecord = () => getStorageItems(asyncStorageKeys.localPin).catch(() => '');

/**
 * Nobody can enter a PIN that is gone. Who is still signed in and has none makes a new one, as after a sign-in; a lost
 * one leaves no other proof than to sign in again.
 */
const leaveWithout = (record: string | null) =>
  AppNavigator.replace(hasSession() && record !== '' ? 'SetPIN' : 'Login');

export function VerifyPINScreen() {
  const { isFocused } = useNavigation();
  const { showBiometricFirst } = useParams('VerifyPIN');
  const [record] = useState(readRecord);
  const [sensor, setSensor] = useState('');
  const [isScanning, setIsScanning] = useState(false);
  const entry = useDigitEntry({ places: pinLength, onFull: verifyPin });

  async function unlock(pause: number) {
    const [stored, opened] = await Promise.all([readRecord(), record]);
    // A sign-out since this screen opened has made its record worthless.
    if (!stored || stored !== opened) return leaveWithout(stored);
    showToast('Authenticated Successfully');
    await Promise.all([restoreDoneFlags(), waitFor(pause)]);
    if (!isFocused() || !(await enterApp())) entry.clear();
  }

  async function verifyPin(pin: string) {
    try {
      const opened = await record;
      if (!opened) return await leaveWithout(opened);
      if (await isPinOf(opened, pin)) return await unlock(0.3);
      showToast('Please enter correct PIN');
      entry.refuse();
    } catch {
      toastForCommonError();
    }
    entry.clear();
  }

  useEffect(() => {
    void checkPostNotificationPermission();
    loadHashing().catch(() => {});
    prepareScreen('Dashboard');
  }, []);

  useEffect(() => {
    if (!showBiometricFirst) return;
    biometrics.checkSensor().then(
      (kind) => {
        setSensor(kind);
        setIsScanning(true);
      },
      () => {},
    );
  }, [showBiometricFirst]);

  return (
    <PinPage heading="Verify 4-digit security PIN" entry={entry}>
      {!!sensor && <CustomButton look="quiet" text={`Use ${sensor}`} onPress={() => setIsScanning(true)} />}
      <CustomButton
        look="link"
        text="Forgot PIN?"
        onPress={() => AppNavigator.navigate('Login', { isFromVerifyPin: true })}
      />
      {isScanning && (
        <BiometricScanner
          onSuccess={() => {
            setIsScanning(false);
            void unlock(0);
          }}
          onError={() => setIsScanning(false)}
        />
      )}
    </PinPage>
  );
}
