import type { Page } from '@playwright/test';

import { expect, passSplash, test } from './app';

const deliver = (page: Page, operation: string, payload: object) =>
  page.evaluate((detail) => window.dispatchEvent(new CustomEvent('journey:push', { detail })), [operation, payload]);

test('the keyboard alone opens a list, searches it and chooses', async ({ page, openApp }) => {
  await openApp({ catalogue: 'Forms' });
  const field = page.getByRole('button', { name: 'Country' });
  const panel = page.getByRole('dialog', { name: 'Country' });
  await field.focus();
  await page.keyboard.press('Enter');
  const search = panel.getByRole('textbox', { name: 'Search' });
  await expect(search).toBeVisible();
  await expect(async () => {
    await page.keyboard.press('Tab');
    await expect(search).toBeFocused({ timeout: 100 });
  }).toPass();
  await page.keyboard.type('INDI');
  await expect(panel.getByRole('option')).toHaveText(['India', 'British Indian Ocean Territory']);
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(panel).toBeHidden();
  await expect(field).toContainText('British Indian Ocean Territory');
  await expect(field).toBeFocused();

  await page.keyboard.press('Enter');
  await expect(search).toHaveValue('');
  await page.keyboard.press('Escape');
  await expect(panel).toBeHidden();
});

test('the space bar chooses', async ({ page, openApp }) => {
  await openApp({ catalogue: 'Buttons' });
  for (const role of ['tab', 'radio'] as const) {
    const choice = page.getByRole(role, { name: 'Dividend' }).first();
    await page.getByRole(role, { name: 'Growth' }).first().click();
    await choice.press('Space');
    await expect(choice).toHaveAttribute(role === 'tab' ? 'aria-selected' : 'aria-checked', 'true');
  }
});

test('a tap counts for what the finger was put on, however the page moves beneath it', async ({ page, openApp }) => {
  await openApp({ catalogue: 'Forms' });
  const field = page.getByRole('button', { name: 'Country' });
  const { x, y } = (await field.boundingBox())!;
  await page.mouse.move(x + 30, y + 20);
  await page.mouse.down();
  await field.evaluate((control) => {
    control.parentElement!.style.paddingTop = '90px';
  });
  await page.mouse.up();
  await expect(page.getByRole('dialog', { name: 'Country' })).toBeVisible();
});

test('a date of birth is four taps away', async ({ page, openApp }) => {
  await openApp({ catalogue: 'Forms' });
  await page.getByRole('button', { name: 'Date of birth' }).click();
  await page.getByRole('button', { name: 'Change year' }).click();
  await page.getByRole('option', { name: '1961' }).click();
  await page.getByRole('option', { name: 'Feb' }).click();
  await page.getByRole('option', { name: '28 February 1961' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Feb 28, 1961' })).toBeVisible();
});

test('a day that cannot be read opens the calendar on today, and a list that is not there yet says so', async ({
  page,
  openApp,
}) => {
  await openApp({ catalogue: 'Fields' });
  await page.getByRole('button', { name: 'End soon' }).click();
  const today = await page.evaluate(() => new Date().toLocaleDateString('en-GB'));
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: `Start ${today}` })).toBeVisible();
  await page.getByRole('button', { name: 'Folio' }).click();
  await expect(page.getByText('This list has not been loaded yet.')).toBeVisible();
});

test('alerts lie above a pop-up, wait for each other and give the focus back', async ({ page, openApp }) => {
  await openApp({ catalogue: 'Messages' });
  await page.getByRole('button', { name: 'Ask in a pop-up' }).click();
  const popUp = page.getByRole('dialog', { name: 'Order' });
  const ask = popUp.getByRole('button', { name: 'Ask twice' });
  await ask.focus();
  await page.keyboard.press('Enter');

  const alert = page.getByRole('alertdialog', { name: 'Delete Order' });
  await expect(alert).toHaveAccessibleDescription('Are you sure you want to delete this order?');
  await expect(alert.getByRole('button')).toHaveText(['Cancel', 'Delete']);
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(alert).toBeVisible();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');

  const second = page.getByRole('alertdialog', { name: 'You left a registration half way.' });
  await second.getByRole('button', { name: 'Later' }).press('Enter');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(popUp.getByText('Last answer: Delete')).toBeVisible();
  await expect(ask).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(popUp).toBeHidden();
});

test('a page that the browser holds back is offered as a link, once', async ({ page, context, openApp }) => {
  await context.route('https://example.com/**', (route) => route.fulfill({ body: 'paid' }));
  await page.addInitScript(() => {
    window.open = () => null;
  });
  await openApp({ catalogue: 'Messages' });
  await page.getByRole('button', { name: 'Open a page' }).click();
  const link = page.getByRole('link', { name: 'Open page' });
  const [outside] = await Promise.all([context.waitForEvent('page'), link.click()]);
  await expect(outside).toHaveURL('https://example.com/');
  await expect(link).toBeHidden();
});

test('a web view goes back through its pages, and asks before it closes', async ({ page, context, openApp }) => {
  const links = ['start', 'next', 'https://broker.example/'].map((path) => `<a href="${path}">${path}</a>`);
  const report = `<script>parent.postMessage({ address: location.href }, '*')</script>`;
  await context.route('https://partner.example/**', (route) =>
    route.fulfill({ contentType: 'text/html', body: `${report}<h1>${route.request().url()}</h1>${links.join(' ')}` }),
  );
  await context.route('https://broker.example/**', (route) =>
    route.fulfill({ contentType: 'text/html', body: `${report}<h1>the broker</h1>` }),
  );
  await openApp({ catalogue: 'WebPages' });
  await page.getByRole('button', { name: "A partner's page" }).click();
  const inside = page.frameLocator('iframe');
  const heading = inside.getByRole('heading');
  await inside.getByRole('link', { name: 'next' }).click();
  await expect(heading).toHaveText('https://partner.example/next');

  const [browser] = await Promise.all([
    context.waitForEvent('page'),
    inside.getByRole('link', { name: 'broker' }).click(),
  ]);
  await expect(browser).toHaveURL('https://broker.example/');
  await browser.close();
  await expect(heading).toHaveText('https://partner.example/next');

  const back = page.getByRole('button', { name: 'Back' }).last();
  await back.click();
  await expect(heading).toHaveText('https://partner.example/start');
  await back.click();
  const question = page.getByRole('alertdialog', { name: 'Message' });
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(heading).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await question.getByRole('button', { name: 'Ok' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a page that cannot be loaded ends its load', async ({ page, context, openApp }) => {
  let refuse = () => {};
  await context.route('https://partner.example/**', (route) => {
    refuse = () => route.abort();
  });
  await openApp({ catalogue: 'WebPages' });
  await page.getByRole('button', { name: "A partner's page" }).click();
  const strip = page.getByRole('progressbar');
  await expect(strip).toBeVisible();
  refuse();
  await expect(strip).toBeHidden();
});

test('generated pages see nothing of what the app has stored', async ({ page, openApp }) => {
  await openApp({ catalogue: 'WebPages' });
  await page.getByRole('button', { name: "A page of the app's own" }).click();
  await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText('Stored: nothing to see');
});

test('a tapped notification offers its link, and the token is kept', async ({ page, openApp }) => {
  await openApp();
  await passSplash(page);
  await deliver(page, 'onRegister', { token: 'token-of-this-phone' });
  await deliver(page, 'onNotification', { message: 'Your SIP: https://example.com/sip now', userInteraction: true });
  await page.clock.runFor(500);
  const offer = page.getByRole('alertdialog', { name: 'Open Link:' });
  await expect(offer).toHaveAccessibleDescription('https://example.com/sip');
  await offer.getByRole('button', { name: 'cancel' }).click();
  await expect(offer).toBeHidden();
  expect(await page.evaluate(() => localStorage.getItem('deviceToken'))).toBe('token-of-this-phone');
});

test("the browser's back button is the phone's back key", async ({ page, openApp }) => {
  await openApp();
  await passSplash(page);
  const address = page.url();
  const login = page.getByRole('button', { name: 'Login', exact: true });
  const forgot = page.getByRole('button', { name: 'Forgot Password' });
  await forgot.click();
  await expect(login).toBeHidden();
  await page.goBack();
  await expect(login).toBeVisible();

  await forgot.click();
  const field = page.getByLabel('Mobile Number');
  await field.click();
  await page.keyboard.press('Escape');
  await expect(field).not.toBeFocused();
  await page.keyboard.press('Escape');
  await expect(login).toBeVisible();

  expect(page.url()).toBe(address);
  await page.goBack();
  await expect(page).not.toHaveURL(address);
});
