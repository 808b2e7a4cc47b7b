import { ifOne, type Question } from '@/api/questions';
import { investorIds } from '@/shared/partners/signedIn';
import { messageOf } from '@/utils/fields';

import { endpoints } from '../questions';

/** Asks for the partner's mail once more. */
export const resendMail = (): Question<string> => ({
  url: endpoints.sendRBIComplianceMail,
  json: investorIds(),
  read: ifOne(messageOf),
});
