import { useEffect, useState } from 'react';

import { CustomButton } from '@/components/buttons';
import { DigitForm, useNewPin } from '@/components/keypad';
import { showToast } from '@/components/messages';
import { Page } from '@/components/Page';
import { SuccessPopUp } from '@/components/SuccessPopUp';
import { useAction } from '@/session/actions';
import { AppNavigator } from '@/session/navigator';
import { loadHashing } from '@/session/pinRecord';
import { keepPin } from '@/shared/pin';
import { waitFor } from '@/utils/timing';

export function ChangePINScreen() {
  const entry = useNewPin();
  const [isChanged, setIsChanged] = useState(false);

  const [updatePIN, isBusy] = useAction(['update PIN'], async (_, isInFront) => {
    const [pin, verifyPin] = entry.entries;
    if (pin !== verifyPin) {
      entry.refuse();
      return showToast('PIN is not matching');
    }
    if (!(await keepPin(pin))) return;
    setIsChanged(true);
    await waitFor(2);
    setIsChanged(false);
    if (isInFront()) AppNavigator.goBack();
  });

  useEffect(() => {
    loadHashing().catch(() => {});
  }, []);

  return (
    <Page title="Change Your PIN">
      <DigitForm
        heading={entry.isConfirming ? 'Confirm your new security PIN' : 'Please enter your new security PIN'}
        entry={entry}
        isHidden
      >
        <CustomButton look="link" text="Update PIN" disabled={!entry.isFull || isBusy} onPress={updatePIN} />
      </DigitForm>
      {isChanged && <SuccessPopUp showPopUp message="Your pin is updated successfully." />}
    </Page>
  );
}
