import { useEffect, useState } from 'react';

import { showToast } from '@/components/messages';
import { biometrics } from '@/session/biometrics';
import { asyncStorageKeys as keys, getStorageItems, save } from '@/session/storage';

/** Whether a finger or the face opens the app. Only who can show one may switch it on, or off. */
export function useBiometricChoice() {
  const [isPossible, setIsPossible] = useState(false);
  const [isOn, setIsOn] = useState(false);
  const [wanted, setWanted] = useState<boolean>();

  useEffect(() => {
    biometrics
      .checkSensor()
      .then(() => getStorageItems(keys.canUseBiometric))
      .then(
        (stored) => {
          setIsOn(stored === 'true');
          setIsPossible(true);
        },
        () => {},
      );
  }, []);

  return {
    isPossible,
    isOn,
    isScanning: wanted !== undefined,
    ask: setWanted,
    confirm() {
      showToast('Authenticated Successfully');
      setIsOn(wanted === true);
      save(keys.canUseBiometric, wanted === true);
      setWanted(undefined);
    },
    giveUp() {
      showToast('App not able verify your Biometrics.', 3);
      setWanted(undefined);
    },
  };
}
