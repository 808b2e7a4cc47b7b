import { expect, test } from 'vitest';

import { refusalOf, userNameFault } from './loginViaOTP';

test.each([
  ['', 'Please enter Username.'],
  ['investor', undefined],
  ['investor@', 'Please enter a valid Email Id, if your username is similar to it.'],
  ['investor@example.com', undefined],
])('user name "%s": %s', (userName, fault) => expect(userNameFault(userName)).toBe(fault));

test.each([
  [{ status: 0, data: { msg: 'Wrong OTP' }, msg: 'Refused' }, 'Wrong OTP'],
  [{ status: 0, data: null, msg: 'Refused' }, 'Refused'],
])('the reason in %o is "%s"', (reply, reason) => expect(refusalOf(reply)).toBe(reason));
