/*
 * Describes the request for the family's list and turns its reply into entries of three texts.
 */
import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { textsIn, usableIn, type Fields } from '@/utils/fields';

/**
 * The entry type is derived from this result, so a name added here reaches the type too.
 */
const clientOf = (client: Fields) => textsIn(client, ['clientID', 'clientName', 'clientPan']);

/** One of the family, as statements and tax papers name people. */
export type ClientListEntry = ReturnType<typeof clientOf>;

/**
 * Entries with an empty `clientID` are dropped.
 */
export const familyClients = (): Question<ClientListEntry[]> => ({
  url: API_URLS.getFamilyMembersList,
  form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI(), clientType: 'all' },
  read: ifSet(({ data }) => usableIn(data, clientOf, ({ clientID }) => clientID !== '')),
  words: { title: 'Message' },
});
