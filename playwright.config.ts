import { defineConfig } from '@playwright/test';

import { chromium } from './scripts/chromium.cjs';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.e2e.ts',
  fullyParallel: true,
  workers: 4,
  // For a busy machine; what goes well does not wait.
  timeout: 600_000,
  expect: { timeout: 60_000 },
  // A fault of the app fails twice. What passes only then is named by `npm test`, and has to be mended.
  retries: 1,
  reporter: [['dot'], ['./e2e/everyEndpoint.ts']],
  outputDir: 'test-results',
  use: {
    actionTimeout: 60_000,
    navigationTimeout: 60_000,
    viewport: { width: 390, height: 844 },
    locale: 'en-IN',
    timezoneId: 'Asia/Kolkata',
    screenshot: 'only-on-failure',
    // A browser that has read the app's scripts once does not compile them again.
    reuseContext: true,
    // What slides in would take the page along while it is scrolled to.
    contextOptions: { reducedMotion: 'reduce' },
    // The browser plays a camera and a microphone, and allows them.
    launchOptions: {
      executablePath: chromium(),
      args: [
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        // Whatever the app holds, a journey reaches this machine alone.
        '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost',
        // No journey is long enough to win back what the optimising compilers cost.
        '--js-flags=--no-maglev --no-turbofan',
      ],
    },
  },
});
