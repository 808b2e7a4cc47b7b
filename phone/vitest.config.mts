import { defineConfig } from 'vitest/config';

export default defineConfig({
  // All phones share one thread: more at once would only wait for each other.
  test: { include: ['phone/*.test.ts'], maxConcurrency: 2, testTimeout: 600_000, hookTimeout: 600_000 },
});
