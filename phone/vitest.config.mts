import { defineConfig } from 'vitest/config';

export default defineConfig({ test: { include: ['phone/*.test.ts'], testTimeout: 60_000 } });
