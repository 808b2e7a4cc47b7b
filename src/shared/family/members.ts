import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { listOf, neededTextsIn, type Fields } from '@/utils/fields';

/** A member whose money this investor may see. */
export interface FamilyMember {
  ID: string;
  Name: string;
}

const memberOf = (member: Fields): FamilyMember => neededTextsIn(member, ['ID', 'Name']);

/** Whom the reports can be asked for, in the platform's order. */
export const familyMembers = (): InvestorRecord<FamilyMember[]> => ({
  question: {
    url: API_URLS.familyMembersList,
    form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI() },
    read: ifSet(({ data }) => (Array.isArray(data) ? listOf(data, memberOf) : undefined)),
    words: { lost: 'There is a problem in getting Family Members List' },
  },
  key: keys.familyMembersList,
  restore: (stored) => listOf(stored, memberOf),
});
