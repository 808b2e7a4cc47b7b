import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { asTexts, listIn, textOf, textsIn, type Fields } from '@/utils/fields';

/** A family member as an exchange knows them. Who has several client codes is there once for each. */
export interface Member {
  clientName: string;
  /** The member's id on the platform, the same under every code. */
  clientId: string;
  clientCode: string;
  memberId: string;
  /** Mode of holding. */
  moh: string;
  /** How lists of members show this one. */
  line: string;
}

function memberOf({ clientName, clietnId, clientCode, memberId, moh }: Fields): Member {
  const shown = asTexts({ clientName, clientId: clietnId, clientCode, memberId, moh });
  return { ...shown, line: Object.values(shown).join(' | ') };
}

/** For whom this investor may order through BSE or ICEX. */
export const exchangeMembers = (): Question<Member[]> => ({
  url: API_URLS.bseInvest.getClientsList,
  form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI(), clientType: 'all' },
  read: ifSet(({ data }) => listIn(data, memberOf)),
  words: { refused: 'Error occured in getting list' },
});

/** For whom this investor may order through NSE, which knows each by an application besides. */
export interface NseMember extends Member {
  appId: string;
}

function nseMemberOf(fields: Fields): NseMember {
  const member = textsIn(fields, ['clientName', 'clientId', 'clientCode', 'memberId', 'moh', 'appId']);
  const { clientName, clientCode, moh, appId } = member;
  return { ...member, line: [clientName, textOf(fields.pan), clientCode, moh, appId].join(' | ') };
}

export const nseMembers = (): Question<NseMember[]> => ({
  url: API_URLS.nseInvest.getClientsList,
  form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI(), clientType: 'all' },
  read: ifSet(({ data }) => listIn(data, nseMemberOf)),
  words: { refused: 'Error occured in getting list' },
});
