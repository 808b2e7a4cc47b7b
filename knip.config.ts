import type { KnipConfig } from 'knip';

const config: KnipConfig = {
  entry: [
    'src/**/*.web.{ts,tsx}',
    'src/components/chart/page/index.ts',
    // Its comment says why nothing reads it.
    'src/shared/agreed.ts',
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
