import { readFileSync, readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

import { defineConfig } from 'vitest/config';

import { writeBrands } from './scripts/brands.cjs';

process.env.SERVER = '';
writeBrands();

const files = ['src', 'server', 'scripts']
  .flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((name) => `${folder}/${name.replaceAll('\\', '/')}`),
  )
  .filter((name) => name.endsWith('.test.ts'));
/** It sets its process to Indian time, which rules in another zone must not notice, and runs on no phone. */
const ofServer = files.filter((name) => name.startsWith('server/'));
const rules = files.filter((name) => !ofServer.includes(name));
/** They exchange modules or play the platform and the phone, so each of them loads the app's modules anew. */
const alone = rules.filter((name) => /\bvi\.(doM|m)ock\(|@\/testing\//.test(readFileSync(name, 'utf8')));

export default defineConfig({
  resolve: {
    alias: { '@': fileURLToPath(new URL('./src', import.meta.url)), 'react-native': 'react-native-web' },
    // Rules run as the browser half of the app does.
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
  },
  test: {
    // For a busy machine; what goes well does not wait.
    testTimeout: 600_000,
    hookTimeout: 600_000,
    server: { deps: { inline: ['react-native-web', /@react-navigation/] } },
    projects: [
      {
        extends: true,
        test: {
          name: 'together',
          isolate: false,
          include: rules.filter((name) => !alone.includes(name)),
          setupFiles: ['./vitest.setup.ts', './src/testing/freshState.ts'],
        },
      },
      { extends: true, test: { name: 'alone', include: alone, setupFiles: ['./vitest.setup.ts'] } },
      { extends: true, test: { name: 'server', include: ofServer } },
    ],
  },
});
