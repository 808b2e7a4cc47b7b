import { expect, passSplash, signedIn, test, typeDigits } from './app';

test('a page that cannot be drawn leads to an apology and back to a working app', async ({ page, server, openApp }) => {
  await openApp({ brand: 'kaveri' }, signedIn(server));
  await passSplash(page);
  await page.evaluate(() => {
    const append = Node.prototype.appendChild;
    Node.prototype.appendChild = function <Child extends Node>(child: Child) {
      if (child.textContent?.includes('Tax Package')) throw new Error('This cannot be drawn');
      return append.call(this, child) as Child;
    };
  });
  const more = page.getByRole('button', { name: 'More', exact: true });
  await more.click();
  await expect(page.getByText('Oops!!\nSomething goes wrong.')).toBeVisible();
  await page.getByRole('button', { name: 'Start Again' }).click();
  await expect(more).toBeHidden();
  await passSplash(page);
  await expect(more).toBeVisible();
});

test('the first picture stands while the app is on its way, and lost files are asked for again', async ({
  page,
  server,
  openApp,
}) => {
  const [app, home] = ['**/Root-*', '**/Dashboard-*'];
  for (const file of [app, home]) await page.route(file, (route) => route.abort());
  const lose = (name: string) => page.waitForEvent('requestfailed', (request) => request.url().includes(name));
  await Promise.all([lose('Root'), openApp({ brand: 'kaveri' }, signedIn(server, 'investor', '4827'))]);
  await expect(page.getByText('AMFI-Registered Mutual Fund Distributor')).toBeInViewport();
  await page.unroute(app);
  await page.clock.runFor(3000);

  const complaint = page.getByText('There is a problem while communicating with server.');
  await Promise.all([lose('Dashboard'), passSplash(page)]);
  await page.clock.runFor(200);
  await expect(complaint).toHaveCount(0);
  await typeDigits(page, '4827');
  await expect(complaint).toBeVisible();
  await page.unroute(home);
  await typeDigits(page, '4827');
  await expect(page.getByRole('button', { name: 'More', exact: true })).toBeVisible();
});

test('a tab that was open during a new release loads itself anew, once', async ({ page, server, openApp }) => {
  const starts: string[] = [];
  page.on('domcontentloaded', () => starts.push(page.url()));
  await page.route('**/Dashboard-*', (route) => route.fulfill({ status: 404 }));
  await openApp({ brand: 'kaveri' }, signedIn(server, 'investor', '4827'));
  await passSplash(page);
  await expect.poll(() => starts.length).toBe(2);
  await passSplash(page);
  await typeDigits(page, '4827');
  await expect(page.getByText('There is a problem while communicating with server.')).toBeVisible();
  expect(starts).toHaveLength(2);
});

test('a lost network is told at once, and by a bar until it is back', async ({ page, context, openApp }) => {
  await openApp();
  await passSplash(page);
  const notice = page.getByRole('dialog', { name: 'Oops, No Internet' });
  const bar = page.getByText('Offline...');
  await expect(page.getByLabel('Username')).toBeVisible();

  await context.setOffline(true);
  await notice.getByRole('button', { name: 'Dismiss' }).click();
  await expect(notice).toBeHidden();
  await expect(bar).toBeVisible();
  await page.getByLabel('Username').fill('the app can be used');

  await context.setOffline(false);
  await expect(bar).toBeHidden();
  await context.setOffline(true);
  await expect(notice).toBeVisible();
  await context.setOffline(false);
  await expect(notice).toBeHidden();
});

test('what opens last lies on top, also above a pop-up of a later screen', async ({ page, context, openApp }) => {
  await openApp({ catalogue: 'PopUps' });
  await page.getByRole('button', { name: 'In the middle' }).click();
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Dismiss' }).click();
  await page.getByRole('button', { name: 'Fine' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('nothing but the store leads out of a forced update', async ({ page, context, server, openApp }) => {
  await context.route('https://play.google.com/**', (route) => route.fulfill({ body: 'the store' }));
  server.state.version = '99.0';
  server.state.distributor(1042)!.forcesUpdate = true;
  await openApp({ brand: 'kaveri' });
  await passSplash(page);
  const notice = page.getByRole('dialog', { name: 'New Update Available' });
  const [store] = await Promise.all([
    context.waitForEvent('page'),
    notice.getByRole('button', { name: 'Update' }).click(),
  ]);
  await expect(store).toHaveURL('https://play.google.com/store/apps/details?id=in.kaveriwealth.investor');
  await page.keyboard.press('Escape');
  await page.goBack();
  await page.clock.runFor(1000);
  await expect(notice).toBeVisible();
});

test('the menu gives the focus back, and a mouse that pulls it away presses nothing', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({ brand: 'kaveri' }, signedIn(server));
  await passSplash(page);
  const opener = page.getByRole('button', { name: 'Menu' });
  const logout = page.getByRole('button', { name: 'Logout' });
  await opener.press('Enter');
  await expect(logout).toBeVisible();
  await page.clock.runFor(300);
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();

  await opener.click();
  await page.clock.runFor(300);
  const { x, y } = (await logout.boundingBox())!;
  await page.mouse.move(x + 200, y + 20);
  await page.mouse.down();
  await page.mouse.move(x + 20, y + 20, { steps: 10 });
  await page.mouse.up();
  await page.clock.runFor(300);
  await expect(logout).toHaveCount(0);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});
