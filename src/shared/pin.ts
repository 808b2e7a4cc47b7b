import { currentSession } from '@/api/requestSession';
import { showAlert, showToast } from '@/components/messages';
import { makePinRecord } from '@/session/pinRecord';
import { asyncStorageKeys as keys, getStorageItems, setStorageItem } from '@/session/storage';

/** Whether the app is locked. A PIN that the phone has lost locks nothing. */
export const hasPin = () => getStorageItems(keys.localPin).then(Boolean, () => false);

/** Stands over the screen on which the PIN is set. */
export const tellOfMissingPin = () =>
  showAlert({
    title: 'Set your PIN',
    message: "Looks like you haven't set your App Access PIN yet.\nLet's get it set up for quick and secure access.",
  });

/** False when the phone could not keep it: then an old PIN goes on opening the app. */
export async function keepPin(pin: string) {
  const session = currentSession();
  try {
    const record = await makePinRecord(pin);
    const isFirst = !(await hasPin());
    if (session !== currentSession()) return false;
    // Whoever used this phone before may have allowed it.
    if (isFirst) await setStorageItem(keys.canUseBiometric, false);
    await setStorageItem(keys.localPin, record);
    return true;
  } catch {
    showToast('Your PIN could not be saved. Please try again.');
    return false;
  }
}
