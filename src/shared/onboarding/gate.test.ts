import { beforeEach, expect, test, vi } from 'vitest';

import { onUnanswered } from '@/api/queries';
import { API_URLS } from '@/api/urls';
import { commonError, showFailure } from '@/components/messages';
import { openAlert } from '@/platform/alert';
import { openToast } from '@/platform/toast';
import { loginActions, logoutActions } from '@/session/sessionActions';
import { getBSEStatus } from '@/session/statusFlags';
import { asyncStorageKeys, setStorageItem } from '@/session/storage';
import { answerWith } from '@/testing/platform';
import { emptyStorage } from '@/testing/storage';

import { checkRegistration } from './gate';

vi.mock('@/config/build', async (original) => ({ ...(await original<object>()), isForNewcomers: true }));
vi.mock('@/platform/alert', () => ({ openAlert: vi.fn(), dropAlerts: vi.fn() }));
vi.mock('@/platform/toast', () => ({ openToast: vi.fn() }));

let said: string[];
vi.mocked(openAlert).mockImplementation(({ message }) => void said.push(message));
vi.mocked(openToast).mockImplementation(({ text }) => void said.push(text));

onUnanswered(showFailure);

const signIn = () => loginActions({ user_id: '7', agent_id: 1042 });

beforeEach(async () => {
  await emptyStorage();
  logoutActions();
  signIn();
  said = [];
});

const known = { status: 1, clientStatus: 3 };
const knownAsText = { status: 1, clientStatus: '3' };
const unknown = { status: 1, clientStatus: 1 };
const noMail = { status: 0 };
const mail = { status: 1, data: { timestamp: Math.floor(Date.now() / 1000), linkExpireInDays: 2 } };
const lost = undefined;

/** What BSE says of the investor and of its mail to them. */
function answer(registration?: object, ofMail?: object) {
  answerWith(({ url }) => {
    if (url === API_URLS.checkBSERegistration) return registration ? { data: registration } : { status: 502 };
    if (url === API_URLS.checkLastBSERegisterTimeStamp) return ofMail ? { data: ofMail } : { status: 502 };
    return { data: { status: 0 } };
  });
}

const isInFront = () => true;
const needed = /required for Online MF transactions/;

test.each([
  ['report', lost, noMail, [commonError]],
  ['report', {}, noMail, [commonError]],
  ['report', known, noMail, []],
  ['report', knownAsText, noMail, []],
  ['report', unknown, noMail, [/^You are not registered in BSE, Please follow/]],
  ['report', unknown, mail, [/^Kindly process UCC authentication/]],
  ['report', unknown, lost, [commonError]],
  ['recommended', lost, noMail, [commonError]],
  ['recommended', unknown, noMail, ['You are not registered in BSE Star MF.', needed]],
  ['recommended', unknown, mail, ['You are not registered in BSE Star MF.', /^Kindly process .* mail ID\.$/]],
  ['hub', lost, noMail, [commonError]],
  ['hub', known, noMail, ['Your KYC request is pending.\nPlease try after sometime.']],
  ['hub', unknown, noMail, [needed]],
  ['hub', unknown, mail, [/expired after 1 days, 23 hours/]],
  ['home', unknown, mail, []],
] as const)('%s, where BSE answers %j and has for a mail %j', async (asker, registration, ofMail, words) => {
  answer(registration, ofMail);
  expect(await checkRegistration('BSE', asker, isInFront)).toBe(registration === known || registration === knownAsText);
  expect(said).toEqual(words.map((text) => (typeof text === 'string' ? text : expect.stringMatching(text))));
});

test('what the app remembers outlives a lost answer, and the home screen reminds once a day', async () => {
  answer(known);
  await checkRegistration('BSE', 'report', isInFront);
  answer(lost);
  expect(await checkRegistration('BSE', 'report', isInFront)).toBe(true);
  expect(getBSEStatus()).toBe(true);

  logoutActions();
  signIn();
  answer(unknown, noMail);
  for (const asker of ['home', 'home', 'hub'] as const) await checkRegistration('BSE', asker, isInFront);
  expect(said).toHaveLength(2);

  // The phone's clock was a month ahead then.
  await setStorageItem(asyncStorageKeys.lastAlertOfBSEOn, Date.now() + 30 * 86_400_000);
  await checkRegistration('BSE', 'home', isInFront);
  expect(said).toHaveLength(3);
});
