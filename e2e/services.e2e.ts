import { expect, passSplash, signedIn, test } from './app';

test('the pension’s pages and the firm’s own services are reached from the ways to invest', async ({
  page,
  openApp,
  server,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: typeof name === 'string' });
  await openApp({ brand: 'narmada' }, signedIn(server));
  await passSplash(page);
  await button('Transact').click();
  await button('National Pension System (NPS)').click();
  await button('Transaction details').click();
  await expect(page.getByText('This feature is coming very soon...')).toBeVisible();
  await button(/^NPS SIP/).click();
  await expect(page.getByRole('heading', { name: 'NPS SIP - Invest in SIPs' })).toBeVisible();
  await expect(page.frameLocator('iframe').last().getByLabel('PRAN')).toBeVisible();
  await button('Close').click();
  await button('Ok').click();
  await button('Back').click();

  await button('On Demand Alternate Services').click();
  await button('Term Plan').click();
  await button('Cancel').click();
  await button('Real Estate Investment').click();
  await button('Contact Us').click();
  await expect(page.getByRole('link', { name: 'care@kaveriwealth.example.com' })).toBeVisible();
});
