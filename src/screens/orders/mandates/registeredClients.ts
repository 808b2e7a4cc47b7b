import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { fieldsOf, textsIn, textsOf, type Fields } from '@/utils/fields';

import { recordsIn } from './records';

const registrationOf = (client: Fields) => ({
  ...textsIn(client, ['name', 'clientId', 'member_id', 'clientcode', 'moh', 'auth_msg']),
  /** A page for each nominee whom the exchange does not know for certain yet. */
  nomineePages: textsOf(fieldsOf(client.nominee_link).link),
});

export type RegisteredClient = ReturnType<typeof registrationOf>;

export const registrationsOf = ({ clientId }: Member): Question<RegisteredClient[]> => ({
  url: API_URLS.bseInvest.getBSENomineeList,
  form: { arnId: getArnIDforAPI(), clientId },
  read: recordsIn(registrationOf),
});
