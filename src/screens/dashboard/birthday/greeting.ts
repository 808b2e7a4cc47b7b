import { getClientIDString, getLoginData } from '@/session/sessionStore';
import { asyncStorageKeys as keys, readRecord, save } from '@/session/storage';
import { fieldsOf } from '@/utils/fields';
import { dayText } from '@/utils/storedDates';
import { checkUserBirthdayToday } from '@/utils/timing';

export const isBirthday = () => checkUserBirthdayToday(getLoginData().user_dob);

/** True once on the investor's birthday. Several may share a phone, so each has a day of greeting of their own. */
export async function isToBeGreeted() {
  if (!isBirthday()) return false;
  const client = getClientIDString();
  const greeted = fieldsOf(await readRecord(keys.birthdayPopUpShown));
  if (greeted[client] === dayText()) return false;
  void save(keys.birthdayPopUpShown, { ...greeted, [client]: dayText() });
  return true;
}
