import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { splitSharedParts } from './sharedParts.mjs';

export const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

// The bundler looks for nothing on the network and reports to nobody.
Object.assign(process.env, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' });

/** Ends the command with one sentence that says what to do. */
export function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  const isNewEnough = major > 20 || (major === 20 && minor >= 19);
  if (!isNewEnough) stop(`This is Node.js ${process.versions.node}; please install version 20.19 or later.`);
}

const digest = (...texts) => texts.reduce((hash, text) => hash.update(text), createHash('sha256')).digest('hex');

/** Installs the packages when there are none, or when the list has changed since. */
function installPackages() {
  const list = digest(readFileSync('package-lock.json'));
  const mark = 'node_modules/.installed-list';
  if (existsSync(mark) && readFileSync(mark, 'utf8') === list) return;
  console.log('Installing packages…');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) stop('The packages could not be installed: see above, then run the command again.');
  writeFileSync(mark, list);
}

const require = createRequire(import.meta.url);
const brands = require('./brands.cjs');

/** A mistake in a brand ends the command with its sentence. */
export function stopAtMistake(check) {
  try {
    check();
  } catch (error) {
    if (error instanceof brands.BrandError) stop(error.message);
    throw error;
  }
}

export function prepare() {
  checkNode();
  stopAtMistake(() => {
    brands.checkServer();
    brands.writeBrands();
  });
  installPackages();
  require('./charts.cjs').writeCharts();
  require('./halves.cjs').writeHalves();
  return brands;
}

/** Runs a command of the project's packages and returns its exit code and what it printed. */
export function run(command, args, { env, quiet, folder } = {}) {
  return new Promise((resolve) => {
    const child = spawn(process.execPath, [binary(command), ...args], {
      cwd: folder,
      env: { ...process.env, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

const binary = (command) => {
  const { bin } = JSON.parse(readFileSync(join(root, 'node_modules', command, 'package.json'), 'utf8'));
  return join(root, 'node_modules', command, typeof bin === 'string' ? bin : Object.values(bin)[0]);
};

const sources = ['src', 'brands', 'scripts', 'package-lock.json', 'package.json', 'app.config.js', 'metro.config.js'];

export const filesBelow = (path) =>
  statSync(path).isDirectory() ? readdirSync(path).flatMap((name) => filesBelow(join(path, name))) : [path];

/** Builds the web app into a folder, unless it holds the build of these very sources. */
export async function buildWebApp(folder, env) {
  const files = sources.flatMap(filesBelow).filter((file) => !file.includes('.test.') && !file.includes('.generated.'));
  const settings = ['SERVER', 'CHANNEL_LOGIN_USERNAME', 'CHANNEL_LOGIN_PASSWORD'].map(
    (name) => process.env[name] || '',
  );
  const state = digest(JSON.stringify([env, settings]), ...files.flatMap((file) => [file, readFileSync(file)]));
  const mark = join(folder, '.sources');
  if (existsSync(mark) && readFileSync(mark, 'utf8') === state) return;
  console.log('Building the web app…');
  const { code, output } = await run('expo', ['export', '--platform', 'web', '--output-dir', folder], {
    env,
    quiet: true,
  });
  if (code !== 0) stop(`${output}\nThe web app could not be built: see above.`);
  splitSharedParts(folder);
  writeFileSync(mark, state);
}
