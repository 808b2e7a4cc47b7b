import { expect, passSplash, signedIn, test, waitForNotices } from './app';

test('the calculator’s chart follows what is typed and where the slider is let go', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  const chart = page.frameLocator('iframe[title="Return Calculator"]');
  await expect(chart.getByText('₹1,12,000')).toBeVisible();

  await page.getByLabel('Amount to invest in rupees').fill('20000');
  await page.getByRole('textbox', { name: 'Years' }).fill('45');
  await expect(page.getByRole('textbox', { name: 'Years' })).toHaveValue('30');
  await expect(chart.getByText('₹5,99,198')).toBeVisible();

  const slider = page.getByRole('slider', { name: 'Years' });
  await slider.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await slider.boundingBox())!;
  await page.mouse.move(x + width - 10, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + height / 2, { steps: 3 });
  await page.mouse.move(x, y + height / 2, { steps: 3 });
  await expect(chart.getByText('₹5,99,198')).toBeVisible();
  await page.mouse.up();
  await expect(page.getByRole('textbox', { name: 'Years' })).toHaveValue('1');
  await expect(chart.getByText('₹22,400')).toBeVisible();

  await slider.press('ArrowRight');
  await expect(page.getByRole('textbox', { name: 'Years' })).toHaveValue('2');
  await expect(chart.getByText('₹25,088')).toBeVisible();
});

test('sliding the thumb to a side opens the withdrawal page', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await waitForNotices(page);
  await page.getByRole('img', { name: 'Family Member Allocation' }).waitFor();
  const thumb = page.getByText('₹', { exact: true });
  await thumb.hover();
  await page.mouse.down();
  await page.mouse.move(250, 400, { steps: 3 });
  await expect(page.getByText('Available Balance')).toBeVisible();
  await page.mouse.move(330, 400, { steps: 3 });
  await expect(page.frameLocator('iframe[title="Vendrel"]').getByText('Withdraw to your bank')).toBeVisible();
  await page.mouse.up();
});
