import { spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';

import { buildWebApp, filesBelow, prepare, run, stop } from './prepare.mjs';

Object.assign(process.env, { BRANDS: 'all', SERVER: '' });
prepare();

const require = createRequire(import.meta.url);
const { chromium, hasLightChromium } = require('./chromium.cjs');

/** Journeys need a browser: the system's light one where it can be had, else any that is here or the tool's own. */
function installBrowser() {
  if (hasLightChromium()) return;
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    console.log('Installing a browser for the journeys…');
    const install = 'apt-get update -qq && apt-get install -y -qq chromium-headless-shell';
    if (spawnSync('sh', ['-c', install], { stdio: ['ignore', 'ignore', 'inherit'] }).status === 0) return;
  }
  if (chromium()) return;
  const { chromium: own } = require('@playwright/test');
  if (existsSync(own.executablePath())) return;
  if (spawnSync('npx', ['playwright', 'install', 'chromium'], { stdio: 'inherit' }).status === 0) return;
  if (!chromium()) stop('The journeys need Chromium: install it, or name one in CHROME_PATH, and run this again.');
}

const scratch = mkdtempSync(join(tmpdir(), 'investor-app-'));
const lanes = availableParallelism();
const counted = { passed: 0, failed: 0 };
let failedChecks = 0;

const sum = (output, pattern) => [...output.matchAll(pattern)].reduce((total, [, count]) => total + Number(count), 0);

/** How the runners tell what became of their tests. */
const testsOf = {
  vitest: (output) => {
    const [line = ''] = output.match(/^ *Tests .*$/m) ?? [];
    return { passed: sum(line, /(\d+) passed/g), failed: sum(line, /(\d+) failed/g) };
  },
  '@playwright/test': (output) => ({
    passed: sum(output, /^ +(\d+) (?:passed|flaky)/gm),
    failed: sum(output, /^ +(\d+) (?:failed|interrupted|did not run)/gm),
  }),
};

/** Runs one check and shows what it printed only when it failed. */
async function check(name, command, args, { env, problemIn } = {}) {
  const start = Date.now();
  const { code, output } = await run(command, args, { env: { NO_COLOR: '1', ...env }, quiet: true });
  // What runs no tests counts as one.
  const tests = testsOf[command]?.(output) ?? { passed: code === 0 ? 1 : 0, failed: 0 };
  const problem = (code !== 0 && 'failed') || (!tests.passed && 'ran no test') || problemIn?.(output);
  counted.passed += tests.passed;
  counted.failed += problem ? Math.max(tests.failed, 1) : 0;
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(`${problem ? '✗' : '✓'} ${name} (${seconds} s)`);
  // What passed only when it was played once more is named, or nobody would ever mend it.
  const [unsteady] = output.match(/^ +\d+ flaky\n(?: {4}.*\n)+/m) ?? [];
  if (!problem) return void (unsteady && console.log(unsteady));
  failedChecks++;
  console.log(`${output}\n${name}: ${problem}\n`);
}

const phoneFiles = ['--no-bytecode', '--no-minify', '--output-dir', scratch];
const ruleTests = (zone, args) =>
  check(`rules, in ${zone}`, 'vitest', [...args, '--reporter', 'dot'], { env: { TZ: zone } });
/** What deals with days and times: only that may differ in another zone. */
const dated = () =>
  filesBelow('src').filter((file) => /\.tsx?$/.test(file) && /\bDate\b|dayjs/.test(readFileSync(file)));

/**
 * The order of work: each begins as soon as enough lanes are free and what it needs is there. What others need comes
 * first, then what takes longest.
 */
const work = {
  'web app': { lanes: 3, run: () => buildWebApp('dist', { BRAND: 'zentaro', BRANDS: 'all' }) },
  'phone apps': {
    lanes: 3,
    run: () => check('phone apps', 'expo', ['export', '--platform', 'android', '--platform', 'ios', ...phoneFiles]),
  },
  journeys: {
    lanes: lanes - 2,
    needs: 'web app',
    // A journey waits now and then: one more than there are lanes keeps them full.
    run: (taken) => check('journeys', '@playwright/test', ['test', '--workers', String(taken + 1)]),
  },
  phones: {
    lanes: 1,
    needs: 'phone apps',
    run: () =>
      check('journeys on phones', 'vitest', ['run', '--config', 'phone/vitest.config.mts', '--reporter', 'dot'], {
        env: { PHONE_APP: scratch },
      }),
  },
  lint: { lanes: 1, run: () => check('lint', 'eslint', ['.', '--max-warnings', '0']) },
  types: { lanes: 1, run: () => check('types', 'typescript', ['--noEmit', '--project', '.']) },
  // Once more, and stricter: there whatever is read by its place or its key may be missing.
  'types of the app': {
    lanes: 1,
    run: () => check('types of the app', 'typescript', ['--noEmit', '--project', 'src']),
  },
  rules: { lanes: 2, run: () => ruleTests('Asia/Kolkata', ['run']) },
  'rules elsewhere': { lanes: 2, run: () => ruleTests('America/New_York', ['related', '--run', ...dated()]) },
  form: { lanes: 1, run: () => check('form', 'prettier', ['--check', '.', '--log-level', 'warn']) },
  imports: {
    lanes: 1,
    run: () =>
      check('imports', 'dependency-cruiser', ['src', 'server', 'e2e', 'phone'], {
        // A parser that reads nothing finds nothing wrong.
        problemIn: (output) => sum(output, /(\d+) modules/g) < 100 && 'hardly any module was read',
      }),
  },
  'unused code': { lanes: 1, run: () => check('unused code', 'knip', []) },
};

function workThrough() {
  const waiting = new Map(Object.entries(work));
  const done = new Set();
  let free = lanes;
  return new Promise((resolve, reject) => {
    const startNext = () => {
      for (const [name, { lanes: wanted, needs, run }] of waiting) {
        const taken = Math.max(1, Math.min(wanted, lanes));
        if (taken > free || (needs && !done.has(needs))) continue;
        waiting.delete(name);
        free -= taken;
        run(taken).then(() => {
          done.add(name);
          free += taken;
          startNext();
        }, reject);
      }
      if (done.size === Object.keys(work).length) resolve();
    };
    startNext();
  });
}

installBrowser();
await workThrough();
rmSync(scratch, { recursive: true, force: true });

if (failedChecks) console.log(`\n${failedChecks} of the checks above failed.`);
console.log(`${counted.passed} passed, ${counted.failed} failed`);
process.exit(failedChecks ? 1 : 0);
