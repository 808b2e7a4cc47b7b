import { spawn } from 'node:child_process';

import { prepare, run } from './prepare.mjs';

process.env.BRANDS ??= 'all';
prepare();

// The bundler serves the app with live reload; the platform answers beside it, for browsers and phones alike.
const server = spawn(process.execPath, ['--import', 'tsx', '--watch', 'server/main.ts'], {
  env: { ...process.env, WEB_APP: '' },
  stdio: 'inherit',
});
process.on('exit', () => server.kill());

console.log('Press w for the browser; scan the code with a phone in the same network.');
await run('expo', ['start']);
process.exit();
