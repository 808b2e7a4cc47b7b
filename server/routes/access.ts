/*
 * Handles the sign-in calls of the app and the question of whether a client may still use it.
 * There are three ways in, by password, by one-time password and by sign-in link, and they end
 * alike: the client is found, the proof is checked, and only then does loginEnabled decide between
 * a login record and a refusal. A one-time password is sent in one call and checked in another;
 * both must use the same key, made of the word login and the client's id.
 */
import { accepted, refused, takes, type Endpoints } from '../endpoint';
import { loginRecord } from '../loginRecord';
import { digits, either, form, json, oneOf, text, who, whole } from '../takes';

const switchedOff = 'App login is switched off for you. Please contact your distributor.';

export const wrongOneTimePassword =
  'The OTP is not correct or has expired. Please check it, or go back and send it again.';

/**
 * Keeps the first character and puts three dots for the rest up to the @, so the length of the
 * name does not show. A text without an @ comes back unchanged.
 */
export const mask = (email: string) => email.replace(/^(.).*(?=@)/, '$1•••');

/**
 * The OTP check refuses in this shape, with the message inside data, and hands the function to
 * takes as well.
 */
const refusal = (msg: string) => ({ status: 0, data: { msg } });

/** Who may use the app: sign-in and the state of a session. */
export const access: Endpoints = {
  '/api/api/login': takes(
    form({ username: text, password: text, loginType: oneOf(1) }),
    ({ fields, state, platform }) => {
      const client = state.account(fields.text('username'));
      // For an unknown username the left side is undefined, which equals no text, so the answer is
      // the same as for a wrong password.
      if (client?.password !== fields.text('password')) {
        return refused('Please enter correct username/email id and password.');
      }
      return client.loginEnabled ? accepted(loginRecord(client, state, platform)) : refused(switchedOff);
    },
  ),

  '/api/api/access-otp': takes(form({ username: text }), ({ fields, state, log }) => {
    const client = state.account(fields.text('username'));
    if (!client) return refused('We do not know this username.');
    log(`One-time password for ${client.userName}: ${state.sendOneTimePassword(`login ${client.id}`)}`);
    return { status: 1, msg: `We have sent an OTP to ${mask(client.email)} and ••••••${client.mobile.slice(-4)}.` };
  }),

  '/api/api/verify-otp-for-login': takes(
    form({ opt_num: digits, username: text }),
    ({ fields, state, platform }) => {
      const client = state.account(fields.text('username'));
      if (!client || !state.isOneTimePassword(`login ${client.id}`, fields.text('opt_num'))) {
        return refusal(wrongOneTimePassword);
      }
      return client.loginEnabled ? accepted(loginRecord(client, state, platform)) : refusal(switchedOff);
    },
    refusal,
  ),

  '/kestraN/app/confirm-sign-in-link': takes(
    json({ agent_id: either(whole, digits), user_id: digits, token: text }),
    ({ fields, state, platform }) => {
      const client = state.client(fields.number('agent_id'), fields.text('user_id'));
      if (!client || !state.isLinkTokenValid(client, fields.text('token'))) {
        return refused('This sign-in link is no longer valid.');
      }
      return client.loginEnabled ? accepted(loginRecord(client, state, platform)) : refused(switchedOff);
    },
  ),

  '/api/api/check-client-status': takes(form(who), ({ fields, state }) => {
    const client = state.client(fields.number('arnId'), fields.text('clientId'));
    // An unknown client is answered with status 0 and an empty list, without a message.
    if (!client) return { status: 0, data: [] };
    return accepted({
      timestamp: client.signedOutAt,
      app_enable: client.appEnabled ? 1 : 0,
      login_status: client.loginEnabled ? 1 : 0,
    });
  }),
};
