import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { BiometricScanner } from '@/components/BiometricScanner';
import { CustomButton } from '@/components/buttons';
import { PinView, pinLength, useNewPin } from '@/components/keypad';
import { LiveText } from '@/components/LiveText';
import { showToast } from '@/components/messages';
import { checkPostNotificationPermission } from '@/components/permissions';
import { Text } from '@/components/Text';
import { useAction } from '@/session/actions';
import { submitDeviceToken } from '@/session/deviceToken';
import { enterApp, hasSession } from '@/session/enterApp';
import { AppNavigator, prepareScreen } from '@/session/navigator';
import { loadHashing } from '@/session/pinRecord';
import { asyncStorageKeys as keys, getStorageItems, save } from '@/session/storage';
import { keepPin } from '@/shared/pin';

import { PinPage } from './PinPage';
import { pinStyles as styles } from './pinStyles';

async function goOn() {
  const isIntroKnown = await getStorageItems(keys.onboardingShown).catch(() => true);
  if (isIntroKnown) enterApp();
  else AppNavigator.navigate('OnboardingInstructions');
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
    submitDeviceToken();
    loadHashing().catch(() => {});
    prepareScreen('Dashboard');
    const asking = setTimeout(checkPostNotificationPermission, 500);
    return () => clearTimeout(asking);
  }, []);

  const endScan = (canUseBiometric: boolean) => {
    setIsScanning(false);
    save(keys.canUseBiometric, canUseBiometric);
    goOn();
  };

  const isIncomplete = entry.present.length < pinLength;
  return (
    <PinPage entry={entry}>
      <View style={styles.heading}>
        <LiveText look="heading" role="heading" style={styles.centered}>
          {entry.isConfirming ? 'Confirm your security PIN' : 'Please create your security\u00a0PIN'}
        </LiveText>
        <Text look="body" tone="quiet" style={styles.centered}>
          Let&apos;s get it set up for quick and secure access.
        </Text>
      </View>
      <PinView entry={entry} isHidden />
      <CustomButton look="link" text="Create PIN" disabled={isIncomplete} onPress={createPIN} />
      {isScanning && <BiometricScanner onSuccess={() => endScan(true)} onError={() => endScan(false)} />}
    </PinPage>
  );
}
