// What a brand file may hold, and the first mistake in one. Plain CommonJS, like its neighbours.
const { createPublicKey } = require('node:crypto');

const clients = Object.keys(require('../src/config/clients.json'));

const value = (isSound, words) => ({ isSound, words });
const like = (pattern, words) => value((given) => typeof given === 'string' && pattern.test(given), words);
const oneOf = (...words) => value((given) => words.includes(given), `one of ${words.join(', ')}`);
const layout = (name) => oneOf(name, ...[1, 2, 3, 4, 5].map((number) => name + number));

const isRecord = (given) => Object(given) === given && !Array.isArray(given);

function isPublicKey(given) {
  try {
    return /^-----BEGIN (RSA )?PUBLIC KEY-----/.test(given) && createPublicKey(given).asymmetricKeyType === 'rsa';
  } catch {
    return false;
  }
}

const text = like(/\S/, 'a text');
const colour = like(/^#[0-9a-f]{6}$/i, 'a colour such as "#0455a1"');
const origin = like(/^https?:\/\/[^/\s]+$/, 'an address without a path, such as "https://platform.example"');
const address = like(/^https?:\/\/[^/?\s]+([/?]\S*)?$/, 'an address such as "https://platform.example/page"');
const domain = like(/^[\w-]+(\.[\w-]+)+$/, 'a domain such as "broker.example"');
const email = like(/^[^\s@]+@[^\s@]+\.[^\s@]+$/, 'an e-mail address');
const link = { title: text, url: address };

/** What a firm's own button may open in the app: screens that need to know no more than who is signed in. */
// prettier-ignore
const screens = [
  'Portfolio', 'GoalTracker', 'TransactDashboard', 'TaxPackage', 'CapitalGain', 'NotificationList', 'UserProfile',
  'Settings', 'Help', 'AboutUs', 'ContactUs', 'CommonFAQ',
];
const screenName = oneOf(...screens);
const option = (given) => (given?.screenName === undefined ? link : { title: text, 'url?': address, screenName });

/**
 * In these shapes a list holds one or more of its one entry, a name that ends in "?" may be missing, and a function
 * gives the shape that goes with what is there.
 */
const own = {
  displayName: like(/\S/, 'the name shown under the app icon'),
  slug: like(/^[a-z][a-z0-9-]*$/, 'small letters, digits and dashes'),
  bundleId: like(/^[a-z][a-z0-9]*(\.[a-z][a-z0-9]*)+$/i, 'an id such as "in.example.app"'),
  environment: oneOf('RELEASE', 'STAGING', 'DEVELOPMENT'),
  arnID: like(/^\d+$/, "the distributor's platform id, digits in quotes"),
  arnNumber: like(/^\d+$/, "the distributor's ARN number, digits in quotes"),
  appType: oneOf('common', 'personalize', 'robo'),
  loginScreen: layout('login'),
  dashboardScreen: layout('dashboard'),
  colors: { statusBarColor: colour, primaryColor: colour, secondryColor: colour },
  appStoreURL: like(/^https:\/\/\S+\/id\d+$/, 'an address that ends in "/id" and the app\'s number'),
  'client?': oneOf(...clients),
  'clientContent?': {
    'title?': text,
    'url?': address,
    'copyRightText?': text,
    'invitation?': text,
    'landing?': { slides: [{ title: text, info: text, url: address }], about: text },
    'options?': [option],
    'programme?': link,
    'shop?': link,
    'customOptions5813?': [link],
    'FAQ?': address,
    'Become a Partner?': [link],
    'Investment Idea?': [link],
    'Login?': [link],
    'More?': [link],
    'transact?': [link],
    'services?': { title: text, options: [{ title: text, 'url?': address }] },
    'insurance?': { host: domain, tokens: value(isRecord, 'a record'), website: address },
    'Rate?': {
      app: { appTitle: text },
      googleReview: { googleTitle: text, googleActionTitle: text, googleUrl: address },
      webVisit: { webTitle: text, webActionTitle: text, webUrl: address },
    },
  },
  'tagline?': value(
    (given) => Array.isArray(given) && given.length === 2 && given.every(text.isSound),
    'a list of two texts, such as ["Your way to", "Wealth"]',
  ),
  'bseOptOut?': value((given) => typeof given === 'boolean', 'true or false'),
};

/** What each client's own rows and buttons need: without it they would be empty, or missing. */
const neededBy = {
  357: { transact: [link] },
  5537: { title: text, options: [{ ...link, 'screenName?': screenName }] },
  5813: {
    'Become a Partner': [link],
    'Investment Idea': [link],
    Login: [link],
    More: [link],
    FAQ: address,
    customOptions5813: [link],
  },
  30418: link,
  30739: { services: { title: text, options: [{ title: text }] } },
  30845: { services: { title: text, options: [link] } },
  31067: { options: [option] },
  31152: { options: [option] },
};

/** What only the local platform has a stand-in for: a brand with servers of its own has to name it. */
const besideServers = {
  ipLookupURL: address,
  kyc: {
    channelHost: origin,
    fileHost: origin,
    digiLockerHost: origin,
    webDomain: origin,
    channelEmail: email,
    redirectURL: address,
  },
  zentaroPublicKey: value(isPublicKey, 'an RSA public key in PEM form'),
  camsOnlineCASRequestLink: address,
  offerDocumentsURL: address,
  usBrokerDomain: domain,
  supportEmail: email,
};

/** All that leads to the real platform, and to whom it works with. */
const ofRealPlatform = ['servers', ...Object.keys(besideServers)];

const isOptional = (name) => name.endsWith('?');
const bare = (name) => name.replace(/\?$/, '');

/** The same shape, in which everything may be missing. */
const loose = (shape) =>
  shape.words ? shape : Object.fromEntries(Object.entries(shape).map(([name, part]) => [`${name}?`, loose(part)]));

const shapeOf = ({ bundleId, environment, servers, client }) => ({
  ...own,
  ...(neededBy[client] && { clientContent: { ...own['clientContent?'], ...neededBy[client] } }),
  playStoreURL: value(
    (given) => address.isSound(given) && given.endsWith(`?id=${bundleId}`),
    `an address that ends in "?id=${bundleId}", as the "bundleId" says`,
  ),
  'servers?': { 'RELEASE?': origin, 'STAGING?': origin, 'DEVELOPMENT?': origin, [environment]: origin },
  ...(servers ? besideServers : loose(besideServers)),
});

const isFilled = (given) => Array.isArray(given) && given.length > 0;

const recordOf = (shape) => {
  const needed = Object.keys(shape).filter((name) => !isOptional(name));
  return needed.length ? `a record with ${needed.map((name) => `"${name}"`).join(', ')}` : 'a record';
};

/** What is wrong at the first place that differs from its shape. */
function faultIn(given, wanted, place = '') {
  const shape = typeof wanted === 'function' ? wanted(given) : wanted;
  const [entry] = Array.isArray(shape) ? shape : [];
  const words = shape.words ?? (entry ? 'a list with an entry' : recordOf(shape));
  if (given === undefined) return `lacks "${place}": give it ${words}.`;
  const isSound = shape.isSound ?? (entry ? isFilled : isRecord);
  if (!isSound(given)) return `has a wrong "${place}": it must be ${words}.`;
  if (shape.words) return undefined;

  const parts = entry ? given.map((_, index) => [String(index), entry]) : Object.entries(shape);
  const placeOf = (name) => (place ? `${place}.${name}` : name);
  const strange = Object.keys(given).find((name) => !parts.some(([known]) => bare(known) === name));
  if (strange) {
    const files = 'scripts/brandFields.cjs and src/config/brand.ts';
    return `has a field "${placeOf(strange)}" that no build reads: is it misspelled? A new field is named in ${files}.`;
  }
  return parts
    .filter(([name]) => !isOptional(name) || given[bare(name)] !== undefined)
    .map(([name, part]) => faultIn(given[bare(name)], part, placeOf(bare(name))))
    .find(Boolean);
}

/** The first thing that is wrong with a brand, as a sentence, or nothing. */
function mistakeIn(brand, name) {
  const fault = faultIn(brand, shapeOf(brand));
  return fault && `brands/${name}.json ${fault}`;
}

/** What lets a sound brand be tried, but not be given to investors. */
function mistakeInRelease(brand, name, { isForPhones, login }) {
  const { servers, environment, ipLookupURL, kyc, clientContent: { url, services, landing } = {} } = brand;
  if (!servers) {
    return isForPhones
      ? `brands/${name}.json lacks "servers", so a released app would find no platform: give it a record such as {"RELEASE": "https://platform.example"}.`
      : undefined;
  }
  const asked = [
    [`servers.${environment}`, servers[environment]],
    ['ipLookupURL', ipLookupURL],
    ...Object.entries(kyc).map(([name, given]) => [`kyc.${name}`, given]),
    // What opens outside the app may be older.
    ['clientContent.url', url],
    ...(services?.options ?? []).map((given, index) => [`clientContent.services.options.${index}.url`, given.url]),
    ...(landing?.slides ?? []).map((given, index) => [`clientContent.landing.slides.${index}.url`, given.url]),
  ];
  const [refused] = asked.find(([, given]) => /^http:/i.test(given)) ?? [];
  if (isForPhones && refused) {
    return `brands/${name}.json has an "http://" address as "${refused}", which phones refuse: give it one with "https://".`;
  }
  return login.username && login.password
    ? undefined
    : 'The login to the KYC provider is missing: set CHANNEL_LOGIN_USERNAME and CHANNEL_LOGIN_PASSWORD.';
}

module.exports = { mistakeIn, mistakeInRelease, ofRealPlatform, screens };
