import { spawn } from 'node:child_process';

/**
 * Starts the local platform, which ends with the command, and gives its address. A port that is taken ends the command
 * with the platform's advice.
 */
export function startPlatform(env, ...options) {
  const server = spawn(process.execPath, ['--import', 'tsx', ...options, 'server/main.ts'], {
    env: { ...process.env, ...env },
    stdio: ['inherit', 'pipe', 'pipe'],
  });
  process.on('exit', () => server.kill());
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit());
  server.on('exit', (code) => process.exit(code ?? 0));
  server.stderr.on('data', (text) => {
    process.stderr.write(text);
    if (String(text).includes('PORT')) process.exit(1);
  });
  return new Promise((resolve) =>
    server.stdout.on('data', (text) => {
      const [log, address] = String(text).split(/^ready (.*)\n/m);
      process.stdout.write(log);
      if (address) resolve(address);
    }),
  );
}

/** Tells whoever sees the app for the first time how to get in. */
export function welcome({ displayName, arnID }, address) {
  const userName = arnID === '2077' ? 'investor2' : 'investor';
  console.log(`
${displayName}: ${address}
Sign in with the user name ${userName} and the password invest123. Every one-time password is 123456.
"?brand=<name>" behind the address shows another brand. Ombra has a family of its own: investor2.`);
}
