import { fileURLToPath } from 'node:url';

import { defineConfig } from 'vitest/config';

import { writeBrands } from './scripts/brands.cjs';

writeBrands();

export default defineConfig({
  resolve: {
    alias: { '@': fileURLToPath(new URL('./src', import.meta.url)), 'react-native': 'react-native-web' },
    // Rules run as the browser half of the app does.
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
  },
  test: {
    include: ['src/**/*.test.ts', 'server/**/*.test.ts', 'scripts/**/*.test.ts'],
    setupFiles: ['./vitest.setup.ts'],
    // For a busy machine; what goes well does not wait.
    testTimeout: 30_000,
    hookTimeout: 30_000,
    server: { deps: { inline: ['react-native-web', /@react-navigation/] } },
  },
});
