import { spawn } from 'node:child_process';

import { prepare, run } from './prepare.mjs';

process.env.BRANDS = process.env.BRANDS || 'all';
prepare();

// The bundler serves the app with live reload; the platform answers beside it, for browsers and phones alike.
process.env.EXPO_PUBLIC_PORT = process.env.PORT || '4000';
const server = spawn(process.execPath, ['--import', 'tsx', '--watch', 'server/main.ts'], {
  env: { ...process.env, OUTSIDE_PORT: '', WEB_APP: '', FOR_NETWORK: 'yes' },
  stdio: ['inherit', 'pipe', 'pipe'],
});
process.on('exit', () => server.kill());
server.stdout.pipe(process.stdout);
server.stderr.on('data', (text) => {
  process.stderr.write(text);
  if (String(text).includes('PORT')) process.exit(1);
});
await new Promise((resolve) => server.stdout.once('data', resolve));

console.log('Press w for the browser; scan the code with a phone in the same network.');
await run('expo', ['start']);
process.exit();
