import { afterAll, beforeAll, expect, test } from 'vitest';

import { startServer, type PlatformServer } from '../server';

import type { System } from './engine';
import { startPhone } from './phone';

let server: PlatformServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

const onBoth = test.concurrent.each<System>(['android', 'ios']);

onBoth('a paper is photographed and cut, again and again, and leaves one copy: %s', async (system) => {
  const phone = startPhone({ system, server, build: { catalogue: 'Papers' } });
  for (const origin of ['Take photo\nFrom Camera', 'Upload from\nGallery']) {
    await phone.press(/^PAN card/);
    await phone.press(origin);
    await phone.press('Next');
    await phone.see('PAN card, change the picture');
  }
  await phone.until('single copy', () => String([...phone.files.keys()]) === 'file:///cache/ImageManipulator/4.jpeg');
  expect(phone.problems).toEqual([]);
});

test('a picture that was taken while Android had ended the app is there afterwards', async () => {
  const start = { system: 'android', server, build: { catalogue: 'Papers' } } as const;
  const phone = startPhone({ ...start, isShort: true });
  await phone.press(/^PAN card/);
  await phone.press('Take photo\nFrom Camera');
  await phone.until('a picture', () => phone.lost.length === 1);

  const later = startPhone({ ...start, phone });
  await later.press('Next');
  await later.see('PAN card, change the picture');
  expect([...phone.problems, ...later.problems]).toEqual([]);
});

onBoth('the place is told by whoever allows it: %s', async (system) => {
  for (const isAllowing of [true, false]) {
    const phone = startPhone({ system, server, build: { catalogue: 'Papers' }, isAllowing });
    await phone.press('Find this place');
    await phone.see(`Came back with: ${isAllowing ? '19.076, 72.8777' : 'no place'}`);
    expect(phone.problems).toEqual([]);
  }
});

onBoth('a film is recorded by whoever has been asked for nothing before: %s', async (system) => {
  const phone = startPhone({ system, server, build: { catalogue: 'Papers' } });
  await phone.press('Record a film');
  if (system === 'android') {
    await phone.see('Record');
    phone.back();
    await phone.see('Came back with: no film');
    await phone.press('Record a film');
  }
  await phone.press('Record');
  await phone.press('Recording');
  await phone.press('Upload');
  await phone.see(`Came back with: video/${system === 'ios' ? 'quicktime' : 'mp4'}`);
  expect(phone.problems).toEqual([]);

  const refusing = startPhone({ system, server, build: { catalogue: 'Papers' }, isAllowing: false });
  await refusing.press('Record a film');
  await refusing.answer('Go to Settings');
  await refusing.see('Came back with: no film');
  expect(refusing.opened).toEqual(['settings']);
});

onBoth('a notification that started the app counts once, a link whenever it is tapped: %s', async (system) => {
  const notification = 'Your statement: https://example.com/statement';
  const start = { system, server, build: { brand: 'kaveri' }, link: server.signInLink('investor'), notification };
  const phone = startPhone(start);
  await phone.answer('Go to Link?');
  await phone.press('Back');
  await phone.press('Menu');
  await phone.press('Logout');
  await phone.answer('OK');
  await phone.see('Username');

  const later = startPhone({ ...start, phone });
  // Android hands it over whenever it brings back an ended app; on an iPhone somebody has tapped it once more.
  if (system === 'ios') {
    await later.answer('Go to Link?');
    await later.press('Back');
  }
  await later.see('Menu');
  expect(later.alerts).toEqual([]);
  expect([...phone.problems, ...later.problems]).toEqual([]);
});

test('a notification asks once, and a question waits, also after Android has made the window anew', async () => {
  const notification = 'Your statement: https://example.com/statement';
  const start = { system: 'android', server, build: { brand: 'kaveri' } } as const;
  const signedIn = startPhone({ ...start, link: server.signInLink('investor') });
  await signedIn.see('Family MF Report');
  const phone = startPhone({ ...start, phone: signedIn, notification });
  await phone.answer('Go to Link?');
  await phone.press('Back');
  phone.tapNotification('Your SIP: https://example.com/sip');
  await phone.until('question', () => phone.alerts.length === 1);
  await phone.makeWindowAnew();
  await phone.answer('Go to Link?');
  await phone.see('Family MF Report');
  phone.tapNotification('Your SWP: https://example.com/swp');
  await phone.answer('Go to Link?');
  await phone.press('Back');
  expect(phone.opened).toEqual(['statement', 'sip', 'swp'].map((page) => `https://example.com/${page}`));
  expect([...phone.alerts, ...phone.problems]).toEqual([]);
});

onBoth('a page that cannot be loaded is asked for again, and never the one where all began: %s', async (system) => {
  const phone = startPhone({ system, server, build: { catalogue: 'WebPages' } });
  const [start, payment] = ['https://partner.example/start', 'https://bank.example/pay'];
  const loses = async (page: string) => {
    await phone.see('This page could not be loaded.');
    await phone.press('Try Again');
    await phone.until('second try', () => phone.visited.filter((address) => address === page).length === 2);
    expect(phone.texts()).not.toContain('Loading');
    phone.unreachable.clear();
    await phone.press('Try Again');
    await phone.until('page', () => !phone.texts().includes('could not be loaded'));
  };
  phone.unreachable.add(start);
  await phone.press("A partner's page");
  await loses(start);
  phone.unreachable.add(payment);
  await phone.follow(payment);
  await loses(payment);
  expect(phone.visited).toEqual([start, start, start, payment, payment, payment]);
  if (system === 'ios') {
    const next = 'https://bank.example/next';
    phone.unreachable.add(next);
    await phone.follow(next);
    await phone.see('This page could not be loaded.');
    await phone.press('Back');
    await phone.until('page before', () => !phone.texts().includes('could not be loaded'));
    expect(phone.visited.slice(6)).toEqual([next]);
  }
  expect(phone.problems).toEqual([]);
});

onBoth('where papers are signed, a page that cannot be loaded says nothing: %s', async (system) => {
  const phone = startPhone({ system, server, build: { catalogue: 'Papers' } });
  phone.unreachable.add('https://partner.example/start');
  await phone.press('Visit a partner');
  await phone.until('page', () => phone.visited.length === 1);
  await phone.see('A partner’s page');
  expect(phone.texts()).not.toMatch(/Error|could not/);
  await phone.press('Back');
  await phone.see('Came back with: turned back');
  expect(phone.problems).toEqual([]);
});
