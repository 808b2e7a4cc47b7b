/*
 * Covers an account from its opening to the phones it is used on. Registration takes two calls:
 * check-account tests the details and sends a one-time password, then verify-o-t-p checks it and
 * adds the client. What links them is a key that both build from the distributor, the PAN and the
 * email id. A forgotten password leads to a link to the reset page, while the calls that change an
 * existing account get their client from forClient.
 */
import { randomInt } from 'node:crypto';

import { taxRegister } from '../data/people';
import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import type { Fields } from '../fields';
import { shortestPassword } from '../state';
import { anyText, clientBy, day, digits, form, json, oneOf, text, who, whole } from '../takes';

import { mask, wrongOneTimePassword } from './access';

/**
 * Builds the key for a registration's one-time password. The two calls name their fields
 * differently, so the names come in as arguments, and both calls must give them in the same order.
 * Trimming and lower case make a PAN typed in capitals and one typed in small letters the same
 * key.
 */
const registrationOf = (fields: Fields, ...names: string[]) =>
  ['registration', ...names.map((name) => fields.text(name).trim().toLowerCase())].join(' ');

/**
 * Draws ten characters from an alphabet without i, l, o, 0 and 1, which are easily misread. The 31
 * must equal the length of the alphabet: a larger number could pick undefined, which join turns
 * into nothing, and the password would come out shorter.
 */
const newPassword = () => Array.from({ length: 10 }, () => 'abcdefghjkmnpqrstuvwxyz23456789'[randomInt(31)]).join('');

/** A client's own account: opening one, a forgotten password, the phones it is used on. */
export const account: Endpoints = {
  '/api/robo-advisory/get-client-name-by-pan': takes(form({ arn_id: whole, pan_number: text }), ({ fields, state }) => {
    const pan = fields.text('pan_number').toUpperCase();
    // The register comes first; a client with this PAN is looked for only where the register has
    // no entry.
    const name = taxRegister[pan] ?? state.clients.find((client) => client.pan === pan)?.name;
    return name ? accepted({ name }) : refused('No name is registered for this PAN.');
  }),

  '/api/robo-advisory/check-account': takes(
    form({
      arn_id: whole,
      arn_no: text,
      name: text,
      email_id: text,
      mobile_number: text,
      pan_number: text,
      dob: day('DD/MM/YYYY'),
    }),
    ({ fields, state, log }) => {
      const distributor = state.distributor(fields.number('arn_id'));
      const pan = fields.text('pan_number').toUpperCase();
      const email = fields.text('email_id').toLowerCase();
      const mobile = fields.text('mobile_number');
      if (!distributor) return refused('We do not know this distributor.');
      if (!fields.text('name')) return refused('Please enter your name as it stands on your PAN card.');
      // Allows 91 or +91 and spaces in front, but the text must end in ten digits. The comparison
      // with a known client relies on that when it takes the last ten characters as the bare
      // number.
      if (!/^(\+?91)?\s*\d{10}$/.test(mobile)) return refused('Please enter a mobile number of 10 digits.');

      // Looks only among this distributor's clients. The same PAN with another distributor is no
      // hit here and goes on to the test of the email id.
      const known = state.clients.find((client) => client.distributor === distributor.id && client.pan === pan);
      if (known) {
        // A PAN is no secret: it stands on many papers.
        const isTheirs = known.email === email.trim() || known.mobile === mobile.slice(-10);
        if (!isTheirs) return refused('This PAN has an account with another email id and mobile number.');
        const msg = `You already have an account with ${distributor.firm}. Please log in.`;
        return { status: 1, msg, userName: known.userName, Password: known.password };
      }
      // The email id becomes the username of the new account, so it must not lead to an existing
      // one.
      if (state.account(email)) return refused('This email id belongs to another account.');

      const sent = state.sendOneTimePassword(registrationOf(fields, 'arn_id', 'pan_number', 'email_id'));
      log(`One-time password for the registration of ${email}: ${sent}`);
      return accepted({ otp_sent: 1 }, { msg: `We have sent an OTP to ${mobile} and ${email}.` });
    },
  ),

  '/api/robo-advisory/verify-o-t-p': takes(
    form({
      arnId: whole,
      emailId: text,
      name: text,
      mobileNumber: text,
      panNumber: text,
      dob: day('DD/MM/YYYY'),
      otpNumber: digits,
    }),
    ({ fields, state }) => {
      if (!state.isOneTimePassword(registrationOf(fields, 'arnId', 'panNumber', 'emailId'), fields.text('otpNumber'))) {
        return refused(wrongOneTimePassword);
      }
      const email = fields.text('emailId').trim().toLowerCase();
      const name = fields.text('name').trim();
      // A client is added only when no account answers to this email id. The new client is the
      // head of a family named by the same email id, and the date of birth is turned round, so
      // 05/11/1990 is kept as 1990-11-05.
      const client =
        state.account(email) ??
        state.addClient({
          place: 'Family Head',
          name,
          pan: fields.text('panNumber').toUpperCase(),
          born: fields.text('dob').split('/').reverse().join('-'),
          mobile: fields.text('mobileNumber'),
          email,
          userName: email,
          password: newPassword(),
          kycDone: false,
          exchange: 'BSE',
          distributor: fields.number('arnId'),
          family: email,
          address: '',
        });
      return { status: 1, msg: 'Your account is open.', username: client.userName, password: client.password };
    },
  ),

  '/api/api/check-user-name': takes(
    form({ username: text, mobile: text, type: oneOf(1) }),
    ({ fields, state, platform, log }) => {
      const client = state.account(fields.text('username'));
      // An unknown username and a wrong mobile number get the same answer.
      if (!client || client.mobile !== fields.text('mobile').trim()) {
        return refused('This username and mobile number do not belong together.');
      }
      log(`Password-reset link for ${client.userName}: ${platform}/reset-password?token=${state.startReset(client)}`);
      return { status: 1, msg: `We have sent a link to reset your password to ${mask(client.email)}.` };
    },
  ),

  '/api/api/client-change-password': takes(
    form({ ...who, newPassword: text, oldPassword: text }),
    forClient('arnId', 'clientId', (client, { fields, state }) => {
      const password = fields.text('newPassword');
      // Both refusals come before the assignment, so a failed try leaves the password and the
      // sessions as they were.
      if (fields.text('oldPassword') !== client.password) return refused('Your current password is not correct.');
      if (password.length < shortestPassword) return refused(`Please choose at least ${shortestPassword} characters.`);
      client.password = password;
      state.signOut(client);
      return { status: 1, msg: 'Your other phones are signed out.' };
    }),
  ),

  '/kestraN/other/disable-client-app-login': takes(
    json({ arn_id: whole, client_id: whole }),
    forClient('arn_id', 'client_id', (client) => {
      // The sign-in calls and check-client-status read this flag, so from here on even a correct
      // password is refused.
      client.loginEnabled = false;
      return accepted({ appLoginDisabled: true });
    }),
  ),

  '/api/api/device-token': takes(
    form({
      ...clientBy('agent_id', 'user_id'),
      device_token: anyText,
      device: oneOf('android', 'ios'),
      app_version: text,
    }),
    forClient('agent_id', 'user_id', (client, { fields, state }) => {
      // The token is taken off all clients, this one included, before it is added, so sending it
      // twice does not list it twice. An empty token is not stored.
      const token = fields.text('device_token');
      // A phone is of whoever has signed in on it last.
      for (const other of state.clients) other.deviceTokens = other.deviceTokens.filter((known) => known !== token);
      if (token) client.deviceTokens.push(token);
      return { status: 1 };
    }),
  ),
};
