import { test as base } from '@playwright/test';

import { startServer, type PlatformServer } from '../server';

export { expect } from '@playwright/test';

interface Build {
  brand?: string;
  appType?: 'common' | 'personalize' | 'robo';
  client?: string;
  isIOS?: boolean;
  loginScreen?: string;
}

interface Fixtures {
  /** A platform of this journey's own, with fresh state. */
  server: PlatformServer;
  /** Opens the app as the given build, with what a phone would have stored. Time can be jumped with `page.clock`. */
  openApp: (build?: Build, stored?: Record<string, string>) => Promise<void>;
}

export const test = base.extend<Fixtures>({
  // eslint-disable-next-line no-empty-pattern
  server: async ({}, use) => {
    const server = await startServer({ port: 0, outsidePort: 0, webApp: process.env.WEB_APP ?? 'dist', log: () => {} });
    await use(server);
    await server.close();
  },
  openApp: async ({ page, server }, use) => {
    await use(async (build = {}, stored = {}) => {
      await page.clock.install();
      await page.addInitScript(
        ([choice, entries]) => {
          Object.assign(globalThis, { __BUILD__: choice });
          if (sessionStorage.getItem('isPrepared')) return;
          sessionStorage.setItem('isPrepared', 'yes');
          for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
        },
        [build, stored] as const,
      );
      await page.goto(server.url);
    });
  },
});
