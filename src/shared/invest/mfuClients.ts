import { ifOne, type Question, type Words } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { modeOfHolding } from '@/config/tables/mfu';
import { getArnIDforAPI, getClientIDString } from '@/session/sessionStore';
import { idOf, listIn, textOf, type Fields, type Id } from '@/utils/fields';

/** A family member's account with MFU. One person may have several. */
export interface MfuClient {
  clientName: string;
  clientId: Id;
  can: string;
  /** Mode of holding, in words where it has any. */
  moh: string;
  /** The distributor's number for this member, where the platform tells it. */
  arnNo?: string;
  /** How lists of members show this one. */
  line: string;
}

function clientOf({ primary_holder_name, client_id, can, mode_of_holding, arn_no }: Fields): MfuClient {
  const mode = textOf(mode_of_holding);
  const moh = modeOfHolding[mode] ?? mode;
  return {
    clientName: textOf(primary_holder_name),
    clientId: idOf(client_id),
    can: textOf(can),
    moh,
    arnNo: textOf(arn_no) || undefined,
    line: [primary_holder_name, client_id, can, moh].map(textOf).join(' | '),
  };
}

/** For whom this investor, or a member of the family, may order through MFU. */
export const mfuClients = (words?: Words, clientId = getClientIDString()): Question<MfuClient[]> => ({
  url: API_URLS.mfu.getFamilyMembers,
  json: { arn_id: getArnIDforAPI(), client_id: clientId },
  read: ifOne(({ data }) => listIn(data, clientOf)),
  words,
});
