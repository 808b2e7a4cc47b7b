/*
 * Holds the build's constants and the scripts that prepare a brand to their rules. `mistakeIn`
 * judges a brand's fields by themselves, `mistakeInRelease` adds what a release needs, `brandFor`
 * decides which servers a build may know, and `brandOfProject` settles whose script a phone's
 * project carries. Most brands here are the sample with a change spread over it, so a case shows
 * just what differs.
 */
import { expect, test } from 'vitest';

import { mainRoutes } from '@/session/routes';

import { mistakeIn, mistakeInRelease, screens } from '../../scripts/brandFields.cjs';
import { brandFor, readBrand } from '../../scripts/brands.cjs';
import { brandOfProject, phoneBuildOf } from '../../scripts/phoneProjects.cjs';

import { SOLVANE_CLIENTS, appCustomizationClient, appCustomizationsData, kestraConstants } from './build';

// A brand without a client gives null for the client and an empty record of content, not a missing
// one. The last line pins that a client's number maps to itself as a string; the number 357 finds
// it because object keys are strings.
test('the build has the chosen brand and no client branch', () => {
  expect(kestraConstants).toMatchObject({ arnID: '1042', appType: 'common', loginScreen: 'login' });
  expect(appCustomizationClient).toBeNull();
  expect(appCustomizationsData).toEqual({});
  expect(SOLVANE_CLIENTS[357]).toBe('357');
});

/** The sample brand, whatever its owner has made of it since. */
const sample = brandFor('', readBrand('zentaro'));

/**
 * The sample has been through `brandFor` with an empty environment and holds none of these fields,
 * so they can be added and taken away again in full. The only server is for RELEASE, which is why
 * STAGING counts as an environment without one.
 */
const ownServers = {
  servers: { RELEASE: 'https://platform.example' },
  ipLookupURL: 'https://ip.example',
  kyc: {
    channelHost: 'https://channel.example',
    fileHost: 'https://files.example',
    digiLockerHost: 'https://locker.example',
    webDomain: 'https://www.example',
    channelEmail: 'kyc@platform.example',
    redirectURL: 'https://www.example/kyc',
  },
  camsOnlineCASRequestLink: 'https://registrar.example/cas',
  offerDocumentsURL: 'https://exchange.example/offers',
  usBrokerDomain: 'broker.example',
  supportEmail: 'help@platform.example',
};

// Each row has the words for its title, the change and the message expected. The message must name
// the field by its whole path, with the position in a list: `clientContent.transact.0.url` is the
// address of the first row. A field set to undefined overwrites the sample's and counts as
// missing. The spread is shallow: a row with `colors` or `kyc` replaces that whole record, so the
// row without a file host first spreads the other hosts back in.
test.each([
  ['a missing field', { arnID: undefined }, /lacks "arnID"/],
  ['a number for digits in quotes', { arnID: 1042 }, /wrong "arnID"/],
  [
    'a colour of three digits',
    { colors: { statusBarColor: '#0455a1', primaryColor: '#abc' } },
    /"colors.primaryColor"/,
  ],
  ['a store page without an id', { playStoreURL: 'https://play.google.com/store' }, /"playStoreURL"/],
  ['an unknown client', { client: 'ombra' }, /wrong "client".*OMBRA/],
  ["another app's page in the store", { bundleId: 'in.mine.app' }, /wrong "playStoreURL".*in\.mine\.app/],
  ['half a tagline', { tagline: ['Your way to'] }, /wrong "tagline"/],
  ['a misspelled server', { servers: { release: 'https://a.example' } }, /"servers.release"/],
  ['a misspelled field', { arnNumbr: '1' }, /"arnNumbr".*brandFields\.cjs.*brand\.ts/],
  [
    'a record in place of a list',
    { clientContent: { transact: { title: 'IPO', url: 'https://ipo.example' } } },
    /wrong "clientContent.transact"/,
  ],
  [
    'a row that leads nowhere',
    { clientContent: { transact: [{ title: 'IPO' }] } },
    /lacks "clientContent.transact.0.url"/,
  ],
  ['a menu row without a name', { client: '5537' }, /lacks "clientContent".*"title", "options"/],
  [
    'a button that leads nowhere',
    { client: '31067', clientContent: { options: [{ title: 'IPO' }] } },
    /lacks "clientContent.options.0.url"/,
  ],
  [
    'a button to a screen that is none',
    { client: '31067', clientContent: { options: [{ title: 'IPO', screenName: 'Ipo' }] } },
    /wrong "clientContent.options.0.screenName".*TaxPackage/,
  ],
  [
    'services without their pages',
    { client: '30845', clientContent: { services: { title: 'More', options: [{ title: 'IPO' }] } } },
    /lacks "clientContent.services.options.0.url"/,
  ],
  ['an empty list', { clientContent: { transact: [] } }, /wrong "clientContent.transact".*an entry/],
  ['nothing in place of a record', { kyc: null }, /wrong "kyc"/],
  ['a key that encrypts nothing', { zentaroPublicKey: '-----BEGIN PUBLIC KEY-----\nabc' }, /wrong "zentaroPublicKey"/],
  ['an address that leads nowhere', { ipLookupURL: 'ip.example' }, /wrong "ipLookupURL"/],
  ['no mailbox', { kyc: { channelEmail: 'platform.example' } }, /wrong "kyc.channelEmail"/],
  ["no server for the brand's environment", { ...ownServers, environment: 'STAGING' }, /lacks "servers.STAGING"/],
  ["an example's help desk", { ...ownServers, supportEmail: undefined }, /lacks "supportEmail"/],
  [
    'papers that would go to the local platform',
    { ...ownServers, kyc: { ...ownServers.kyc, fileHost: undefined } },
    /lacks "kyc.fileHost"/,
  ],
])('a brand with %s is refused by name', (_, change, message) => {
  expect(mistakeIn({ ...sample, ...change }, 'x')).toMatch(message);
});

/**
 * Complete as it stands; one row below empties just the password, to show that a name alone is not
 * enough.
 */
const login = { username: 'channel', password: 'secret' };

// The third column says what the release is for. The unchanged sample is refused for phones, which
// need `servers`, and accepted for the browser. Rows with undefined in the last column must pass.
test.each([
  ['for phones without servers', {}, { isForPhones: true, login }, /lacks "servers"/],
  ['for the browser, served by its platform', {}, { isForPhones: false, login }, undefined],
  ['without the KYC login', ownServers, { isForPhones: true, login: { ...login, password: '' } }, /CHANNEL_LOGIN/],
  [
    'for phones with an address that they refuse',
    { ...ownServers, servers: { RELEASE: 'http://platform.example' } },
    { isForPhones: true, login },
    /"servers.RELEASE", which phones refuse/,
  ],
  [
    'for phones with a page of its own that they refuse',
    { ...ownServers, clientContent: { url: 'http://firm.example/team' } },
    { isForPhones: true, login },
    /"clientContent.url", which phones refuse/,
  ],
  ['that has all', ownServers, { isForPhones: true, login }, undefined],
])('a release %s', (_, change, release, message) => {
  const brand = { ...sample, ...change };
  // The brand has to pass the general check first, so that a mistake found next can come only from
  // the rules for releases. A server without encryption, for instance, is a valid field and is
  // refused only for phones.
  expect(mistakeIn(brand, 'x')).toBeUndefined();
  const mistake = mistakeInRelease(brand, 'x', release);
  if (message) expect(mistake).toMatch(message);
  else expect(mistake).toBeUndefined();
});

// RELEASE has a server in this brand, so the brand comes back whole. An empty environment, or
// STAGING without a server, strips everything that `ownServers` added and leaves the sample.
test('only a build for a server of the brand knows the real platform', () => {
  const brand = { ...sample, ...ownServers };
  expect(brandFor('RELEASE', brand)).toEqual(brand);
  expect(brandFor('', brand)).toEqual(sample);
  // As the others are built that lie in one app with a brand which is tried there.
  expect(brandFor('STAGING', brand)).toEqual(sample);
});

// The app may have more routes than the script lists, but a listed screen that is no route of the
// app fails here, before a firm's button could name it.
test('what a firm’s own button may open is a screen', () => {
  expect(mainRoutes).toEqual(expect.arrayContaining(screens));
});

/**
 * The words of the command with which each tool starts its step. `phoneBuildOf` judges them
 * together with the environment's variables, which is why the Xcode row brings its build directory
 * along.
 */
const gradle = ['node', 'cli', 'export:embed', '--platform', 'android', '--dev', 'false'];
const xcode = ['node', '/packages/expo-constants/scripts/getAppConfig.js', '/app', '/out'];

// After the words and the variables come the brand asked for, the brand the project was made for,
// and the result. While a phone's app is being built, the project's brand counts: with nothing
// asked it is 'ombra', asking for 'kaveri' is a mistake that names both, and a project without a
// brand is a mistake that points to prebuild. The last two rows build no existing project, so the
// brand asked for is taken, even where the project holds 'ombra'.
test.each([
  ['bundled by Gradle', gradle, {}, undefined, 'ombra', { brand: 'ombra' }],
  ['described by Xcode', xcode, { CONFIGURATION_BUILD_DIR: '/out' }, undefined, 'ombra', { brand: 'ombra' }],
  ['asked for as another', gradle, {}, 'kaveri', 'ombra', { mistake: expect.stringMatching(/android.*ombra.*kaveri/) }],
  ['of an unknown brand', gradle, {}, 'kaveri', undefined, { mistake: expect.stringContaining('prebuild') }],
  ['made by the first run', ['node', 'cli', 'run:ios'], {}, 'kaveri', undefined, { brand: 'kaveri' }],
  ['that is not built now', ['node', 'cli', 'start'], {}, 'kaveri', 'ombra', { brand: 'kaveri' }],
])("a phone's project %s carries its own firm's script or stops", (_, words, env, asked, brand, expected) => {
  // A project without a brand is passed as undefined, not as a record with an empty field.
  expect(brandOfProject(asked, phoneBuildOf(words, env), brand && { brand })).toEqual(expected);
});
