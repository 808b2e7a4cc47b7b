// Reads the brand files, checks them and writes what the app's bundle holds of them.
// Plain CommonJS: the app's configuration, the bundler and every script call it.
const fs = require('node:fs');
const path = require('node:path');

const sampleKey = require('../server/data/sampleKey.json');

const { mistakeIn, mistakeInRelease, ofRealPlatform } = require('./brandFields.cjs');
const { brandOfProject, madeFor, phoneBuild } = require('./phoneProjects.cjs');

const root = path.join(__dirname, '..');
const folder = path.join(root, 'brands');
/** A build for a server has a file of its own: the bundler may be serving the other one meanwhile. */
const fileFor = (server) => path.join(root, `src/config/brands${server ? `.${server}` : ''}.generated.json`);

/** What a brand says of the real platform, and the local one would have it say. */
const ofLocalPlatform = {
  camsOnlineCASRequestLink: 'https://registrar.example.com/consolidated-account-statement',
  zentaroPublicKey: sampleKey.publicKey,
};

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
  return brand;
}

/**
 * The brand as a build holds it. Only one that was made for a server of the brand knows the real platform: whoever tries
 * or tests the app must not order there.
 */
function brandFor(server, brand) {
  const { servers = { [server]: '' } } = brand;
  if (server && server in servers) return { ...ofLocalPlatform, ...brand, environment: server };
  const own = Object.entries(brand).filter(([name]) => !ofRealPlatform.includes(name));
  return { ...Object.fromEntries(own), ...ofLocalPlatform };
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
  if (process.env.SERVER) {
    throw new BrandError('SERVER is for trying the app. A release talks to the server of its brand\'s "environment".');
  }
}

/** Stops who would try the app on a server that is not for that. */
function checkServer() {
  const [name, { SERVER }] = [chosenBrand(), process.env];
  if (!SERVER || (SERVER !== 'RELEASE' && readBrand(name).servers?.[SERVER])) return;
  throw new BrandError(
    `SERVER takes STAGING or DEVELOPMENT, and brands/${name}.json has to name that server in its "servers".`,
  );
}

/**
 * Writes the brands that go into the bundle: the chosen one alone, or with BRANDS=all every one,
 * so that a single build for tests can show them all. Gives their file, and the brand of a build that holds no other.
 */
function writeBrands() {
  const chosen = chosenBrand();
  if (phoneBuild?.isRelease) checkRelease(true);
  const server = phoneBuild?.isRelease ? readBrand(chosen).environment : process.env.SERVER;
  const names = process.env.BRANDS === 'all' && !phoneBuild ? brandNames() : [chosen];
  const { version } = require('../package.json');
  const set = {
    version,
    channelLogin: server ? channelLogin() : { username: '', password: '' },
    chosen,
    brands: Object.fromEntries(
      [...new Set([chosen, ...names])].map((name) => [name, brandFor(server, readBrand(name))]),
    ),
  };
  const file = fileFor(server);
  const content = `${JSON.stringify(set, null, 2)}\n`;
  if (!fs.existsSync(file) || fs.readFileSync(file, 'utf8') !== content) fs.writeFileSync(file, content);
  return { file, onlyBrand: names.length === 1 ? set.brands[chosen] : undefined };
}

module.exports = {
  BrandError,
  brandFor,
  channelLogin,
  checkRelease,
  checkServer,
  chosenBrand,
  readBrand,
  schemeOf,
  writeBrands,
};
