import { expect, passSplash, signedIn, test } from './app';

test('a signed-in phone opens at home', async ({ page, server, openApp }) => {
  await openApp({ brand: 'kaveri' }, signedIn(server));
  await passSplash(page);
  await expect(page.getByText('home')).toBeVisible();
});
