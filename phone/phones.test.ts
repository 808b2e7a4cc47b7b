import { execFile } from 'node:child_process';
import { devNull } from 'node:os';
import { promisify } from 'node:util';

import dayjs from 'dayjs';
import { afterAll, beforeAll, expect, test } from 'vitest';

import { signedIn } from '../e2e/signedIn';
import { visits } from '../e2e/visits';
import { startServer, type PlatformServer } from '../server';
import { figuresOf } from '../server/money/figures';

import { bundleOf, type System } from './engine';
import { startPhone } from './phone';

let server: PlatformServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(async () => {
  await server.close();
  expect(server.mistakes, 'what the app sent and no endpoint takes').toEqual([]);
});

/** The family's value as the platform tells it. */
function figureOf(userName: string) {
  const { state } = server;
  const { value } = figuresOf(state.portfolio, state.foliosOf(state.membersFor(state.account(userName)!)));
  return `₹${Math.trunc(Number(value)).toLocaleString('en-IN')}`;
}

const onBoth = test.concurrent.each<System>(['android', 'ios']);

onBoth('a newcomer signs in, and opens the app with a finger from then on: %s', async (system) => {
  const isAndroid = system === 'android';
  const build = { brand: 'kaveri' };
  const phone = startPhone({ system, server, build, isAllowing: false });
  await phone.type('Username', 'investor');
  await phone.type('Password', 'invest123');
  await phone.press('Login');
  if (isAndroid) {
    await phone.press('By Continuing you are agree to our\nPrivacy Policy and Terms of service');
    await phone.press('Continue');
  }
  await phone.see('You are successfully logged in');
  if (isAndroid) await phone.answer('Go to Settings');
  for (const digit of '48264826') await phone.press(digit);
  await phone.press('Next');
  expect(phone.readOut).toContain('Confirm your security PIN');
  await phone.press('Skip');
  await phone.see(figureOf('investor'));
  expect(phone.stored.get('deviceToken')).toBe(phone.tokens[0]);

  const nextDay = startPhone({ system, server, build, phone });
  await nextDay.see('Authenticated Successfully');
  await nextDay.see(figureOf('investor'));
  await nextDay.press('Menu');
  await nextDay.see('Logout');
  if (isAndroid) {
    nextDay.back();
    await nextDay.press('Menu');
  }
  await nextDay.press('Share');
  // Whatever the investor has given and not sent leaves with the session.
  for (const origin of ['Camera', 'DocumentPicker']) nextDay.files.set(`file:///cache/${origin}/1`, 'A paper');
  await nextDay.press('Logout');
  await nextDay.answer('OK');
  await nextDay.see('Username');
  expect([nextDay.stored.has('localPin'), ...nextDay.keychain, ...nextDay.tokens]).toEqual([false]);
  expect([...nextDay.files.keys()]).toEqual([]);
  expect([...phone.opened, ...nextDay.opened]).toEqual([
    ...(isAndroid ? ['settings'] : []),
    expect.stringContaining('I am using Kaveri Wealth app.'),
  ]);
  expect([...phone.problems, ...nextDay.problems]).toEqual([]);
});

onBoth('a PIN moves into the keychain, and where that is empty the investor signs in again: %s', async (system) => {
  const start = { system, server, build: { brand: 'kaveri' } };
  const stored = new Map(Object.entries(signedIn(server, 'investor', '4827')));
  const phone = startPhone({ ...start, phone: { stored, keychain: new Map() } });
  await phone.see('Verify 4-digit security PIN');
  for (const digit of '4827') await phone.press(digit);
  await phone.see(figureOf('investor'));
  expect([...phone.stored.values()].join()).not.toContain('salt');
  expect([...phone.keychain.values()].join()).toContain('salt');

  const restored = startPhone({ ...start, phone: { ...phone, keychain: new Map() } });
  await restored.see('Username');
  expect(restored.tokens).toEqual([]);
  expect([...phone.problems, ...restored.problems]).toEqual([]);
});

onBoth('what a password manager fills in at one moment is all there: %s', async (system) => {
  const phone = startPhone({ system, server, build: { brand: 'kaveri' }, link: server.signInLink('sunita') });
  await phone.see(figureOf('sunita'));
  await phone.openScreen('ChangePassword');
  await phone.fillIn({ 'Current Password': 'wrong', 'New Password': 'monsoon7', 'Confirm New Password': 'monsoon7' });
  await phone.press('Change password');
  await phone.see('Your current password is not correct.');
  expect(phone.problems).toEqual([]);
});

onBoth('links and notifications lead into the app: %s', async (system) => {
  const phone = startPhone({ system, server, build: { brand: 'kaveri' }, link: server.signInLink('sunita') });
  await phone.see(figureOf('sunita'));
  phone.openLink(server.signInLink('investor'));
  await phone.answer('Yes');
  await phone.see(figureOf('investor'));
  const owners = () => server.state.clients.filter(({ deviceTokens }) => deviceTokens.includes(phone.tokens[0]));
  await phone.until('phone of one investor', () => String(owners().map(({ userName }) => userName)) === 'investor');

  // A list is open: it makes room, and stands there again afterwards.
  await phone.press('Portfolio');
  await phone.press('Transactions');
  await phone.press(/^Flow Type/);
  phone.tapNotification('Your statement: https://example.com/statement');
  await phone.answer('Go to Link?');
  await phone.see('Is your nominee still right?');
  await phone.press('Back');
  await phone.press('Outflow');
  await phone.see('Flow Type Outflow');
  expect(phone.opened).toEqual(['https://example.com/statement']);
  expect(phone.problems).toEqual([]);
});

test.concurrent('while another investor signs in, an iPhone shows no pop-up of the one before', async () => {
  const ownServer = await startServer();
  const link = ownServer.signInLink('sunita');
  const phone = startPhone({ system: 'ios', server: ownServer, build: { brand: 'kaveri' }, link });
  await phone.press('More');
  await phone.press('Upload CAS');
  await phone.see('Proceed To Upload');
  const release = ownServer.faults.hold('/kestraN/app/confirm-sign-in-link');
  phone.openLink(ownServer.signInLink('investor'));
  await phone.answer('Yes');
  await phone.see('Signing in...');
  expect(phone.texts()).not.toContain('Proceed To Upload');
  release();
  await phone.until('other investor', () => phone.stored.get('clientID') === '310401');
  expect(phone.problems).toEqual([]);
  await ownServer.close();
});

test.concurrent(
  'a notification and a sign-in link take a list and the pop-up that holds it off an iPhone',
  async () => {
    const link = server.signInLink('investor');
    const phone = startPhone({ system: 'ios', server, build: { brand: 'kaveri' }, link });
    await phone.see(figureOf('investor'));
    await phone.openScreen('MemberReport', { member: { ID: '310401', Name: 'Vikram Nadkarni' } });
    await phone.press('Invest More, Sahyadri Large Cap Fund - Growth');
    await phone.press(/^Select Client/);
    await phone.see('close');
    phone.tapNotification('Your SIP has been bought');
    await phone.see('Notifications');
    await phone.press('Back');
    await phone.press(/^Select Client/);
    await phone.see('close');
    phone.openLink(link);
    await phone.press('Portfolio');
    await phone.see('Family Report');
    expect(phone.problems).toEqual([]);
  },
);

onBoth('the family’s reports open, down to one share: %s', async (system) => {
  const phone = startPhone({ system, server, build: { brand: 'kaveri' }, link: server.signInLink('investor') });
  await phone.see(figureOf('investor'));
  await phone.type('Amount to invest in rupees', '5000');
  await phone.press('Portfolio');
  await phone.see('Family Report');
  await phone.press('Wealth Reports');
  await phone.press(/^EQEquity/);
  await phone.see('Konark Bank Ltd');
  expect(phone.problems).toEqual([]);
});

onBoth('a folio opens, down to its transactions, and so does a goal: %s', async (system) => {
  const phone = startPhone({ system, server, build: { brand: 'kaveri' }, link: server.signInLink('investor') });
  await phone.see(figureOf('investor'));
  await phone.press('Portfolio');
  await phone.see('Family Report');
  await phone.press(/Vikram Nadkarni/);
  await phone.press('MF Report');
  await phone.press(/^Holders and bank/);
  await phone.see('Joint Holder 1');
  await phone.press(/^Transaction Details/);
  await phone.see('Transaction Date:');
  for (const title of ['Member Mutual Fund Report', 'MF Reports', 'Family MF Report']) {
    await phone.press('Back');
    await phone.see(title);
  }
  await phone.press(/House in the hills/);
  await phone.press('View Planned Investments');
  await phone.see('Assets Type: Mutual Fund');
  expect(phone.problems).toEqual([]);
});

onBoth('units move from one fund into another: %s', async (system) => {
  const phone = startPhone({
    system,
    server,
    build: { brand: 'kaveri' },
    link: server.signInLink('investor'),
    hasComma: true,
  });
  await phone.press('Transact');
  await phone.press('Mutual Fund');
  await phone.press('Switch and STP-AMC');
  await phone.press('Transfer Sahyadri Large Cap Fund - Growth');
  await phone.type('Search Target Scheme', 'Liquid');
  if (system === 'android') await phone.seePageAboveKeyboard();
  await phone.press('Sahyadri Liquid Fund - Growth');
  await phone.press('Add to Cart');
  await phone.see('Please enter valid Amount');
  await phone.type('Switch Amount (₹)', '25000.5');
  await phone.see('Minimum Amount ₹500');
  await phone.press('Add to Cart');
  await phone.see('Added to cart successfully.');
  await phone.see('(Target Scheme)');
  await phone.see('₹25,000.50');
  expect(phone.problems).toEqual([]);
});

onBoth('a plan’s first day that was turned too far can be turned back: %s', async (system) => {
  const stored = new Map(Object.entries(signedIn(server, 'zubin')));
  const phone = startPhone({ system, server, phone: { stored, keychain: new Map() } });
  await phone.press('Transact');
  await phone.press('Mutual Fund');
  await phone.press('MFU');
  await phone.press('My Holdings');
  await phone.press('Transact Sahyadri Liquid Fund - Growth');
  await phone.press('Redemption & SWP');
  await phone.press('SWP');
  await phone.press('Add to Cart');
  await phone.see('Please select bank');
  await phone.press(/^SWP Frequency/);
  await phone.press('Monthly');
  await phone.press(/^SWP Dates/);
  await phone.press('20');
  await phone.press(/^Start Date/);
  const first = dayjs().add(2, 'month').date(20);
  for (const day of [first.add(1, 'month'), first]) {
    await phone.pickDate(day.toDate());
    await phone.see(`Start Date ${day.format('MMM DD, YYYY')}`);
    if (system === 'android') await phone.press(/^Start Date/);
  }
  expect(phone.problems).toEqual([]);
});

onBoth('a statement goes in, and its copy leaves the phone: %s', async (system) => {
  const phone = startPhone({ system, server, build: { brand: 'kaveri' }, link: server.signInLink('investor') });
  await phone.see(figureOf('investor'));
  await phone.press('More');
  await phone.press('Upload CAS');
  await phone.press('Proceed To Upload');
  await phone.see('PAN: AFXPN4521K');
  await phone.press('Select CAS PDF');
  await phone.see('File Selected');
  await phone.press('Upload File');
  await phone.answer('Ok');
  await phone.press('View Report');
  await phone.see('Folio: 40127755');
  expect([...phone.files.keys()]).toEqual([]);
  expect(phone.problems).toEqual([]);
});

onBoth('the app opens where no notification can arrive: %s', async (system) => {
  await startPhone({ system, server, isPreview: true }).see('Username');
});

const rawValues = /\b(null|undefined|NaN|Infinity|Invalid Date)\b|\[object/;

onBoth('every screen opens: %s', async (system) => {
  const kept = Object.entries(signedIn(server));
  const begin = async (brand: string, isSignIn = false) => {
    const left = { stored: new Map(isSignIn ? [] : kept), keychain: new Map() };
    const phone = startPhone({ system, server, build: { brand }, phone: left });
    await phone.see(isSignIn ? 'Username' : figureOf('investor'));
    return phone;
  };
  const phones: Record<string, ReturnType<typeof begin>> = {};
  for (const [name, visit] of Object.entries(visits)) {
    const { route = name, from = route, params, brand = 'kaveri', isSignIn, isStart } = visit;
    const phone = await (phones[`${brand} ${isSignIn}`] ??= begin(brand, isSignIn));
    if (!isStart) await phone.openScreen(from, params);
    expect([name, ...phone.problems]).toEqual([name]);
    expect(phone.texts(), name).toMatch(/\S/);
    expect(phone.texts(), name).not.toMatch(rawValues);
  }
});

onBoth('every widget can be drawn and used: %s', async (system) => {
  const open = (catalogue: string) => startPhone({ system, server, build: { catalogue } });
  const shelves = await open('').buttons();
  expect(shelves.length).toBeGreaterThan(10);
  const phones = Object.fromEntries(shelves.map((name) => [name, open(name)]));
  for (const name of shelves) await phones[name].see(name);

  const { Forms: forms, Messages: messages, WebPages: pages } = phones;
  await forms.press('Country Select your country');
  await forms.type('Search', 'nep');
  await forms.press('Nepal');
  await forms.press('Date of birth');
  await forms.pickDate(new Date('1984-07-21T12:00'));
  await forms.see('Jul 21, 1984');

  await messages.press('Ask in a pop-up');
  await messages.press('Show a toast');
  await messages.see('Please enter valid PAN');
  await messages.press('Ask twice');
  // The second half of a double tap answers nothing.
  await messages.answer('Delete', false);
  await messages.answer('Delete');
  await messages.answer('Start anew');
  await messages.see('Last answer: Delete');

  await pages.press("A partner's page");
  await pages.see('Close');
  const upi = 'intent://pay?pa=fund@bank#Intent;scheme=upi;package=in.example.bank;end';
  // Nobody signs in to this app from a page.
  const signIn = server.signInLink('investor');
  const hidden = `intent:#Intent;S.browser_fallback_url=${encodeURIComponent(signIn)};end`;
  const others = ['https://partner.example/next', 'tel:+912240001042', upi, 'https://broker.example/'];
  for (const link of [signIn, hidden, ...others]) await pages.follow(link);
  expect(pages.opened).toEqual(['tel:+912240001042', 'upi://pay?pa=fund@bank', 'https://broker.example/']);
  await pages.press('Back');
  await pages.answer('Ok');
  await pages.see('Web view');

  for (const name of shelves) expect(phones[name].problems, name).toEqual([]);
});

onBoth('the script engine can read the app: %s', async (system) => {
  const folder = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform as string];
  const compiler = `node_modules/hermes-compiler/hermesc/${folder}/hermesc`;
  await promisify(execFile)(compiler, ['-w', '-O0', '-emit-binary', '-out', devNull, bundleOf(system)]);
});
