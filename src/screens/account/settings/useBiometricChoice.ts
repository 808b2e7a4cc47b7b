import { useEffect, useState } from 'react';

import { showToast } from '@/components/messages';
import { useAction } from '@/session/actions';
import { biometrics } from '@/session/biometrics';
import { AppNavigator } from '@/session/navigator';
import { asyncStorageKeys as keys, getStorageItems, save } from '@/session/storage';
import { hasPin, tellOfMissingPin } from '@/shared/pin';

/**
 * Whether a finger or the face opens the app, in the place of its PIN. Only who can show one may switch it on, or off.
 */
export function useBiometricChoice() {
  const [isPossible, setIsPossible] = useState(false);
  const [isOn, setIsOn] = useState(false);
  const [wanted, setWanted] = useState<boolean>();

  useEffect(() => {
    biometrics
      .checkSensor()
      .then(() => Promise.all([getStorageItems(keys.canUseBiometric), hasPin()]))
      .then(
        ([stored, isLocked]) => {
          setIsOn(isLocked && stored === 'true');
          setIsPossible(true);
        },
        () => {},
      );
  }, []);

  const [ask] = useAction(['choose biometrics'], async (choice: boolean) => {
    if (!choice || (await hasPin())) setWanted(choice);
    else if (await AppNavigator.navigate('ChangePIN')) tellOfMissingPin();
  });

  return {
    isPossible,
    isOn,
    isScanning: wanted !== undefined,
    ask,
    confirm() {
      showToast('Authenticated Successfully');
      setIsOn(wanted === true);
      void save(keys.canUseBiometric, wanted === true);
      setWanted(undefined);
    },
    giveUp() {
      showToast('App not able verify your Biometrics.', 3);
      setWanted(undefined);
    },
  };
}
