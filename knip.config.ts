import type { KnipConfig } from 'knip';

const config: KnipConfig = {
  entry: [
    'src/**/*.web.{ts,tsx}',
    // Rooms that the screens to come are built from: a piece of them may wait for its first reader.
    'src/{api,components,config,session,shared,theme,utils}/**/*.{ts,tsx}',
    'src/screens/reports/parts/*.{ts,tsx}',
    'server/main.ts',
    'e2e/**/*.ts',
    'phone/*.test.ts',
    'phone/vitest.config.mts',
    'scripts/*.{mjs,cjs}',
  ],
  project: ['src/**/*.{ts,tsx}', 'server/**/*.ts', 'e2e/**/*.ts', 'phone/*.ts', 'scripts/**/*.{mjs,cjs}'],
  ignoreExportsUsedInFile: true,
  // Exchanges that do the same keep names of their own.
  exclude: ['duplicates'],
  // Started by name from scripts/.
  ignoreDependencies: ['dependency-cruiser', 'prettier', 'tsx'],
};

export default config;
