import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { BiometricScanner } from '@/components/BiometricScanner';
import { CustomButton } from '@/components/buttons';
import { pinLength, useNewPin } from '@/components/keypad';
import { showToast } from '@/components/messages';
import { checkPostNotificationPermission } from '@/components/permissions';
import { useAction } from '@/session/actions';
import { submitDeviceToken } from '@/session/deviceToken';
import { enterApp, hasSession } from '@/session/enterApp';
import { AppNavigator, prepareScreen } from '@/session/navigator';
import { loadHashing } from '@/session/pinRecord';
import { asyncStorageKeys as keys, getStorageItems, save } from '@/session/storage';
import { keepPin } from '@/shared/pin';

import { PinPage } from './PinPage';

async function goOn() {
  const isIntroKnown = await getStorageItems(keys.onboardingShown).catch(() => true);
  if (isIntroKnown) void enterApp();
  else void AppNavigator.navigate('OnboardingInstructions');
}

export function SetPINScreen() {
  const { isFocused } = useNavigation();
  const [isScanning, setIsScanning] = useState(false);

  const entry = useNewPin({ onFull: () => setTimeout(() => isFocused() && createPIN(), 500) });

  const [createPIN] = useAction(['create PIN'], async () => {
    if (isScanning) return;
    const [pin, confirmation] = entry.entries;
    if (pin !== confirmation) {
      entry.refuse();
      return showToast('PIN is not matching');
    }
    if (!hasSession()) return AppNavigator.replace('Login');
    if (await keepPin(pin)) setIsScanning(true);
  });

  useEffect(() => {
    void submitDeviceToken();
    loadHashing().catch(() => {});
    prepareScreen('Dashboard');
    const asking = setTimeout(checkPostNotificationPermission, 500);
    return () => clearTimeout(asking);
  }, []);

  const endScan = (canUseBiometric: boolean) => {
    setIsScanning(false);
    void save(keys.canUseBiometric, canUseBiometric);
    void goOn();
  };

  const isIncomplete = entry.present.length < pinLength;
  return (
    <PinPage
      heading={entry.isConfirming ? 'Confirm your security PIN' : 'Please create your security PIN'}
      text="Let's get it set up for quick and secure access."
      entry={entry}
    >
      <CustomButton look="link" text="Create PIN" disabled={isIncomplete} onPress={createPIN} />
      {isScanning && <BiometricScanner onSuccess={() => endScan(true)} onError={() => endScan(false)} />}
    </PinPage>
  );
}
