// Reads the brand files, checks them and writes what the app's bundle holds of them.
// Plain CommonJS: the app's configuration, the bundler and every script call it.
const fs = require('node:fs');
const path = require('node:path');

const sampleKey = require('../server/data/sampleKey.json');
const clients = require('../src/config/clients.json');

const { brandOfProject, madeFor, phoneBuild } = require('./phoneProjects.cjs');

const root = path.join(__dirname, '..');
const folder = path.join(root, 'brands');
const output = path.join(root, 'src/config/brands.generated.json');

const text = (value) => typeof value === 'string' && value.trim() !== '';
const digits = (value) => typeof value === 'string' && /^\d+$/.test(value);
const colour = (value) => typeof value === 'string' && /^#[0-9a-f]{6}$/i.test(value);
const oneOf =
  (...values) =>
  (value) =>
    values.includes(value);
const record = (value) => typeof value === 'object' && !Array.isArray(value);
const origin = (value) => typeof value === 'string' && /^https?:\/\/[^/\s]+$/.test(value);
const layouts = (name) => oneOf(name, ...[1, 2, 3, 4, 5].map((n) => `${name}${n}`));

const fields = {
  displayName: [text, 'the name shown under the app icon'],
  slug: [(value) => typeof value === 'string' && /^[a-z][a-z0-9-]*$/.test(value), 'small letters, digits and dashes'],
  bundleId: [
    (value) => typeof value === 'string' && /^[a-z][a-z0-9]*(\.[a-z][a-z0-9]*)+$/i.test(value),
    'an id such as "in.example.app"',
  ],
  environment: [oneOf('RELEASE', 'STAGING', 'DEVELOPMENT'), 'one of RELEASE, STAGING and DEVELOPMENT'],
  arnID: [digits, "the distributor's platform id, digits in quotes"],
  arnNumber: [digits, "the distributor's ARN number, digits in quotes"],
  appType: [oneOf('common', 'personalize', 'robo'), 'one of common, personalize and robo'],
  loginScreen: [layouts('login'), 'login or login1 to login5'],
  dashboardScreen: [layouts('dashboard'), 'dashboard or dashboard1 to dashboard5'],
  'colors.statusBarColor': [colour, 'a colour such as "#0455a1"'],
  'colors.primaryColor': [colour, 'a colour such as "#0455a1"'],
  'colors.secondryColor': [colour, 'a colour such as "#0455a1"'],
  appStoreURL: [
    (value) => typeof value === 'string' && /^https:\/\/\S+\/id\d+$/.test(value),
    'an address that ends in "/id" and the app\'s number',
  ],
  playStoreURL: [
    (value) => typeof value === 'string' && /^https:\/\/\S+\?id=[\w.]+$/.test(value),
    'an address that ends in "?id=" and the package name',
  ],
};

const optional = {
  client: [oneOf(...Object.keys(clients)), `one of ${Object.keys(clients).join(', ')}`],
  clientContent: [record, "a record of the firm's own content"],
  tagline: [
    (value) => Array.isArray(value) && value.length === 2 && value.every(text),
    'a list of two texts, such as ["Your way to", "Wealth"]',
  ],
  servers: [record, 'a record such as {"RELEASE": "https://platform.example"}'],
  'servers.RELEASE': [origin, 'an address without a path'],
  'servers.STAGING': [origin, 'an address without a path'],
  'servers.DEVELOPMENT': [origin, 'an address without a path'],
  ipLookupURL: [text, 'an address'],
  kyc: [record, "a record of the identity check's addresses"],
  'kyc.channelHost': [origin, 'an address without a path'],
  'kyc.fileHost': [origin, 'an address without a path'],
  'kyc.digiLockerHost': [origin, 'an address without a path'],
  'kyc.webDomain': [origin, 'an address without a path'],
  'kyc.channelEmail': [text, 'an e-mail address'],
  'kyc.redirectURL': [text, 'an address'],
  camsOnlineCASRequestLink: [text, 'an address'],
  offerDocumentsURL: [text, 'an address'],
  usBrokerDomain: [text, 'a domain'],
  supportEmail: [text, 'an e-mail address'],
  zentaroPublicKey: [text, 'an RSA public key in PEM form'],
  bseOptOut: [(value) => typeof value === 'boolean', 'true or false'],
};

/** What only the local platform has a stand-in for. */
const besideServers = [
  'ipLookupURL',
  ...['channelHost', 'fileHost', 'digiLockerHost', 'webDomain', 'channelEmail', 'redirectURL'].map((n) => `kyc.${n}`),
  'zentaroPublicKey',
];

/** A brand without servers of its own talks to the local platform, and knows that one's key and links. */
const ofLocalPlatform = {
  camsOnlineCASRequestLink: 'https://registrar.example.com/consolidated-account-statement',
  zentaroPublicKey: sampleKey.publicKey,
};

const at = (record, name) => name.split('.').reduce((value, part) => (value == null ? value : value[part]), record);

/** The first thing that is wrong with a brand, as a sentence, or nothing. */
function mistakeIn(brand, name) {
  for (const [field, [isSound, wanted]] of Object.entries(fields)) {
    const value = at(brand, field);
    if (value === undefined) return `brands/${name}.json lacks "${field}": give it ${wanted}.`;
    if (!isSound(value)) return `brands/${name}.json has a wrong "${field}": it must be ${wanted}.`;
  }
  for (const [field, [isSound, wanted]] of Object.entries(optional)) {
    const value = at(brand, field);
    if (value != null && !isSound(value)) return `brands/${name}.json has a wrong "${field}": it must be ${wanted}.`;
  }
  const names = Object.entries(brand).flatMap(([name, value]) =>
    ['colors', 'servers', 'kyc'].includes(name) ? Object.keys(value).map((part) => `${name}.${part}`) : name,
  );
  const strange = names.find((name) => !(name in fields || name in optional));
  if (strange) return `brands/${name}.json has a field "${strange}" that no build reads: is it misspelled?`;
  const lacking =
    brand.servers && [`servers.${brand.environment}`, ...besideServers].find((field) => at(brand, field) == null);
  return lacking && `brands/${name}.json has "servers" but lacks "${lacking}": give it ${optional[lacking][1]}.`;
}

/** What lets a sound brand be tried, but not be given to investors. */
function mistakeInRelease(brand, name, { isForPhones, login }) {
  if (!brand.servers) {
    return isForPhones
      ? `brands/${name}.json lacks "servers", so a released app would find no platform: give it ${optional.servers[1]}.`
      : undefined;
  }
  const refused = [`servers.${brand.environment}`, ...besideServers].find((field) => /^http:/i.test(at(brand, field)));
  if (isForPhones && refused) {
    return `brands/${name}.json has an "http://" address as "${refused}", which phones refuse: give it one with "https://".`;
  }
  return login.username && login.password
    ? undefined
    : 'The login to the KYC provider is missing: set CHANNEL_LOGIN_USERNAME and CHANNEL_LOGIN_PASSWORD.';
}

class BrandError extends Error {}

const brandNames = () =>
  fs
    .readdirSync(folder)
    .filter((file) => file.endsWith('.json'))
    .map((file) => file.slice(0, -5))
    .sort();

function readBrand(name) {
  if (!brandNames().includes(name)) {
    throw new BrandError(`There is no brand "${name}": BRAND takes one of ${brandNames().join(', ')}.`);
  }
  const brand = parse(fs.readFileSync(path.join(folder, `${name}.json`), 'utf8'), name);
  const mistake = mistakeIn(brand, name);
  if (mistake) throw new BrandError(mistake);
  return brand.servers ? brand : { ...ofLocalPlatform, ...brand };
}

/** What the links begin with that this brand's app puts its name down for. */
const schemeOf = ({ slug }) => slug.replace(/-/g, '');

function parse(content, name) {
  try {
    return JSON.parse(content);
  } catch ({ message }) {
    const [, position = content.length] = message.match(/position (\d+)/) ?? [];
    const line = content.slice(0, position).split('\n').length;
    throw new BrandError(
      `brands/${name}.json is no JSON: look for a comma or quote too few or too many near line ${line}.`,
    );
  }
}

function chosenBrand() {
  const { brand, mistake } = brandOfProject(process.env.BRAND || undefined);
  if (mistake) throw new BrandError(mistake);
  return brand ?? 'zentaro';
}

/** The login to the KYC provider is a secret of whoever builds the app, so it stands in no file of the repository. */
const channelLogin = () => ({
  username: process.env.CHANNEL_LOGIN_USERNAME || madeFor()?.channelLogin.username || '',
  password: process.env.CHANNEL_LOGIN_PASSWORD || madeFor()?.channelLogin.password || '',
});

/** Stops a release that could not work. */
function checkRelease(isForPhones) {
  const name = chosenBrand();
  const mistake = mistakeInRelease(readBrand(name), name, { isForPhones, login: channelLogin() });
  if (mistake) throw new BrandError(mistake);
}

/**
 * Writes the brands that go into the bundle: the chosen one alone, or with BRANDS=all every one,
 * so that a single build for tests can show them all. Gives the brand of a build that holds no other.
 */
function writeBrands() {
  const chosen = chosenBrand();
  if (phoneBuild?.isRelease) checkRelease(true);
  const names = process.env.BRANDS === 'all' && !phoneBuild ? brandNames() : [chosen];
  const { version } = require('../package.json');
  const set = {
    version,
    channelLogin: channelLogin(),
    chosen,
    brands: Object.fromEntries([...new Set([chosen, ...names])].map((name) => [name, readBrand(name)])),
  };
  const content = `${JSON.stringify(set, null, 2)}\n`;
  if (!fs.existsSync(output) || fs.readFileSync(output, 'utf8') !== content) fs.writeFileSync(output, content);
  return names.length === 1 ? set.brands[chosen] : undefined;
}

module.exports = {
  BrandError,
  brandNames,
  channelLogin,
  checkRelease,
  chosenBrand,
  mistakeIn,
  mistakeInRelease,
  readBrand,
  schemeOf,
  writeBrands,
};
