import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { idOf, needed, textOf, usableIn, type Fields } from '@/utils/fields';

/** Goes back as it came, a number as a number. */
export type MemberId = ReturnType<typeof idOf>;

/** A member whose money this investor may see. */
export interface FamilyMember {
  ID: MemberId;
  Name: string;
}

const memberOf = ({ ID, Name }: Fields): FamilyMember => ({ ID: needed(idOf(ID)), Name: needed(textOf(Name)) });

/** Without an id nobody can be asked about, and the platform's answer would look like "there is none". */
const membersIn = (list: unknown) => usableIn(list, memberOf, ({ ID }) => ID !== '');

/** Whom the reports can be asked for, in the platform's order. */
export const familyMembers = (): InvestorRecord<FamilyMember[]> => ({
  question: {
    url: API_URLS.familyMembersList,
    form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI() },
    read: ifSet(({ data }) => membersIn(data)),
    words: { lost: 'There is a problem in getting Family Members List' },
  },
  key: keys.familyMembersList,
  restore: membersIn,
});
