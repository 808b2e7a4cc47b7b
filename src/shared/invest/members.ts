import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { listIn, textOf, type Fields } from '@/utils/fields';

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
  const shown = [clientName, clietnId, clientCode, memberId, moh].map(textOf);
  const [name, clientId, code, distributor, mode] = shown;
  return { clientName: name, clientId, clientCode: code, memberId: distributor, moh: mode, line: shown.join(' | ') };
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

function nseMemberOf({ clientId, memberId, ...member }: Fields): NseMember {
  const shown = [member.clientName, member.pan, member.clientCode, member.moh, member.appId].map(textOf);
  const [clientName, , clientCode, moh, appId] = shown;
  return {
    clientName,
    clientId: textOf(clientId),
    clientCode,
    memberId: textOf(memberId),
    moh,
    appId,
    line: shown.join(' | '),
  };
}

export const nseMembers = (): Question<NseMember[]> => ({
  url: API_URLS.nseInvest.getClientsList,
  form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI(), clientType: 'all' },
  read: ifSet(({ data }) => listIn(data, nseMemberOf)),
  words: { refused: 'Error occured in getting list' },
});
