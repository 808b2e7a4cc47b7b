import { spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { buildWebApp, prepare, run, stop } from './prepare.mjs';

process.env.BRANDS = 'all';
prepare();

const require = createRequire(import.meta.url);
const { chromium } = require('./chromium.cjs');

/** Journeys need a browser: one that is here, else the tool's own download, else the system's package. */
function installBrowser() {
  if (chromium()) return;
  const { chromium: own } = require('@playwright/test');
  if (existsSync(own.executablePath())) return;
  console.log('Installing a browser for the journeys…');
  if (spawnSync('npx', ['playwright', 'install', 'chromium'], { stdio: 'inherit' }).status === 0) return;
  const isRoot = process.getuid?.() === 0;
  if (isRoot && existsSync('/etc/debian_version')) {
    spawnSync('sh', ['-c', 'apt-get update -qq && apt-get install -y -qq chromium'], { stdio: 'inherit' });
  }
  if (!chromium()) stop('The journeys need Chromium: install it, or name one in CHROME_PATH, and run this again.');
}

const scratch = mkdtempSync(join(tmpdir(), 'investor-app-'));
const results = [];
const counted = { passed: 0, failed: 0 };

/** Runs one check and shows what it printed only when it failed. */
async function check(name, command, args, { env, read } = {}) {
  const start = Date.now();
  const { code, output } = await run(command, args, { env, quiet: true });
  const problem = (code !== 0 && 'failed') || read?.(output);
  const seconds = Math.round((Date.now() - start) / 1000);
  results.push(!problem);
  console.log(`${problem ? '✗' : '✓'} ${name} (${seconds} s)`);
  if (problem) console.log(`${output}\n${name}: ${problem}\n`);
  return output;
}

const count = (output, pattern) => Number(output.match(pattern)?.[1] ?? 0);

/** Adds up how many tests a runner reports; none at all is a failure too. */
const tests = (passed, failed) => (output) => {
  const plain = output.replace(/\u001b\[\d+m/g, '');
  counted.passed += count(plain, passed);
  counted.failed += count(plain, failed);
  return count(plain, passed) === 0 && 'ran no test';
};

const testsOfVitest = tests(/Tests .*?(\d+) passed/, /Tests .*?(\d+) failed/);

const ruleTests = (zone) =>
  check(`rules, in ${zone}`, 'vitest', ['run'], {
    env: { TZ: zone },
    read: testsOfVitest,
  });

async function readTheSources() {
  await Promise.all([
    check('types', 'typescript', ['--noEmit', '--project', '.']),
    check('lint', 'eslint', ['.', '--max-warnings', '0']),
    check('form', 'prettier', ['--check', '.', '--log-level', 'warn']),
  ]);
  await Promise.all([
    check('imports', 'dependency-cruiser', ['src', 'server', 'e2e', 'phone'], {
      // A parser that reads nothing finds nothing wrong.
      read: (output) => count(output, /(\d+) modules/) < 100 && 'hardly any module was read',
    }),
    check('unused code', 'knip', []),
    ruleTests('Asia/Kolkata'),
    ruleTests('America/New_York'),
  ]);
}

async function runOnPhones() {
  const files = ['--no-bytecode', '--no-minify', '--output-dir', scratch];
  await check('phone bundles', 'expo', ['export', '--platform', 'android', '--platform', 'ios', ...files]);
  await check('journeys on phones', 'vitest', ['run', '--config', 'phone/vitest.config.mts'], {
    env: { PHONE_APP: scratch },
    read: testsOfVitest,
  });
}

async function runTheApp() {
  await buildWebApp('dist', { BRAND: 'zentaro', BRANDS: 'all' });
  await Promise.all([
    check('journeys', '@playwright/test', ['test'], { read: tests(/(\d+) passed/, /(\d+) failed/) }),
    runOnPhones(),
  ]);
}

installBrowser();
await Promise.all([readTheSources(), runTheApp()]);
rmSync(scratch, { recursive: true, force: true });

const failedChecks = results.filter((isSound) => !isSound).length;
console.log(`\n${results.length - failedChecks} of ${results.length} checks are sound.`);
console.log(`${counted.passed} passed, ${Math.max(counted.failed, failedChecks)} failed`);
process.exit(failedChecks ? 1 : 0);
