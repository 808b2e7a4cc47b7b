import { appTypes, kestraConstants } from '@/config/build';
import { lastLoginTimeText } from '@/utils/storedDates';

import { loginActions } from './sessionActions';
import type { LoginRecord } from './loginRecord';
import { saveLoggedInTimeStamp } from './loginTimeStamp';

/** A build of one distributor lets nobody else's investors in. */
export const isOfThisDistributor = ({ agent_id }: { agent_id: number | string }) =>
  kestraConstants.appType === appTypes.common || String(agent_id) === kestraConstants.arnID;

/** Every road into the app ends here, with a record that the platform itself gave. */
export function beginSession(record: LoginRecord) {
  loginActions({ ...record, lastLoginTime: lastLoginTimeText(new Date()) });
  saveLoggedInTimeStamp();
}
