/*
 * Checks how the app deals with partners whose pages open in frames and whose servers may refuse,
 * drop or delay an answer. Each test signs a user in against the test server, sets faults by
 * request path, and then follows the taps an investor would make. Changes to server.state stand
 * for what happens outside the app, such as a purchase or a distributor's permission. A fault must
 * be set before the tap that sends its request.
 */
import { expect, passSplash, sent, settled, signedIn, startAt, test } from './app';
import { button, heading, press, seen } from './forms';

/**
 * Faults, held answers and the count of sent requests are all looked up by these paths, so they
 * must match what the app requests.
 */
const paths = {
  exchanges: '/api/api/get-robo-app-nse-bse-setting-data-arnid-and-clientwise',
  deposits: '/kestraN/fixerra/v1/fixerra-channel-partner-optin',
  mfu: '/kestraN/mfu/v1/transaction/client-enable-disable',
  broker: '/kestraN/dollar-bull/v1/generate-investor-token',
  accounts: '/kestraN/dollar-bull/v1/investor-portfolio-overview',
};

test('a partner that could not be reached is asked again, and alone reads who the investor is', async ({
  page,
  server,
  openApp,
}) => {
  // Drops one request, so the load fails once and Try Again gets through.
  server.faults.set(paths.deposits, { drop: true, times: 1 });
  await openApp({}, signedIn(server));
  await passSplash(page);
  await page.getByRole('button', { name: 'Transact' }).click();
  await expect(page.getByText('Some of our partners could not be reached.')).toBeVisible();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await page.getByRole('button', { name: 'Fixed Deposit' }).click();
  const frame = page.frameLocator('iframe[title="Fixed Deposit"]');
  await expect(frame.getByText('Welcome, Vikram Nadkarni.')).toBeVisible();
  // The frame greets the investor by name, yet the client number must not travel in its address.
  expect(await page.locator('iframe[title="Fixed Deposit"]').getAttribute('src')).not.toContain('310401');
});

test('what is bought on a partner’s own pages stands in the wealth report at the return', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  const openWealth = async () => {
    await press(page, 'Portfolio');
    await page.getByRole('tab', { name: 'Wealth Reports' }).click();
  };
  // The purchase is written straight into the server's state while the partner's page is open.
  // Waiting for the heading first makes sure the visit has begun; Close and Ok then end it, and
  // the report has to show the new amount without a reload of the app.
  const buys = async (type: 'FD (Fixerra)' | 'Equi Trade (Fabits)', title: string) => {
    await page.frameLocator(`iframe[title="${title}"]`).getByRole('heading').waitFor();
    server.state.assets.push({ client: '310401', type, name: 'Bought just now', kind: '', cost: 7_000_000, age: 0 });
    await press(page, 'Close');
    await press(page, 'Ok');
  };
  const row = (name: RegExp) => page.getByRole('button', { name });
  await openWealth();
  await expect(row(/^FD \(Fixerra\)/)).toBeVisible();
  await press(page, 'Back');

  await press(page, 'Transact');
  await press(page, 'Fixed Deposit');
  await buys('FD (Fixerra)', 'Fixed Deposit');
  await press(page, 'Back');
  await openWealth();
  // ₹74,50,000 is 7,450,000 in Indian grouping: the 7,000,000 just bought and 450,000 for the rest
  // of the row. A report kept from the first look would lack the purchase.
  await expect(row(/^FD \(Fixerra\)/)).toContainText('₹74,50,000');
  await press(page, 'Back');

  await press(page, 'Transact');
  await press(page, 'Equi Trade');
  await press(page, 'Stocks');
  await buys('Equi Trade (Fabits)', 'Stocks');
  await press(page, 'Back');
  await press(page, 'Back');
  await openWealth();
  // Accepts ₹70,00,000 to ₹79,99,999, enough to show that the 7,000,000 arrived without fixing the
  // rest of the row.
  await expect(row(/^Equi Trade/)).toContainText(/₹7\d,\d\d,\d\d\d/);
});

test('a newcomer to US shares confirms who they are with the broker and finds the account', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'sunita'));
  await startAt(page, 'USEquityDashboard');

  server.faults.set(paths.broker, { refuse: 'The broker is closed today.', times: 1 });
  const start = page.getByRole('button', { name: 'Get Started' });
  await start.click();
  await expect(page.getByText('The broker is closed today.')).toBeVisible();
  // The double click must start one request: with the refused one before it, the count below comes
  // to 2, where a second start would make it 3.
  await start.dblclick();
  const broker = page.frameLocator('iframe[title="US Equity"]');
  await broker.getByRole('button', { name: 'Confirm who I am' }).click();
  await expect(broker.getByText('Your account is open.')).toBeVisible();
  expect(sent(server, paths.broker)).toHaveLength(2);

  // Set while the broker's page is still open, because closing it makes the app load the accounts,
  // and that first load is the one to fail.
  server.faults.set(paths.accounts, { drop: true, times: 1 });
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  await expect(page.getByText('Your US accounts could not be loaded.')).toBeVisible();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Cash Available')).toBeVisible();
});

test('who invests through MFU alone hears that it could not be reached, not that there is none', async ({
  page,
  server,
  openApp,
}) => {
  // With no times given, the fault lasts until it is cleared below, so the retry cannot succeed by
  // chance before then.
  server.faults.set(paths.mfu, { status: 502 });
  await openApp({}, signedIn(server, 'aditya'));
  await passSplash(page);
  await page.getByRole('button', { name: 'Transact' }).click();
  const funds = page.getByRole('button', { name: 'Mutual Fund', exact: true });
  await funds.click();
  await expect(page.getByText('There is a problem while communicating with server.')).toBeVisible();
  server.faults.clear(paths.mfu);
  await funds.click();
  await page.getByRole('button', { name: 'MFU', exact: true }).click();
  await expect(page.getByRole('button', { name: 'My Holdings' })).toBeVisible();
});

// Both users pass through the same steps. They differ in the path that is asked, the taps that
// lead there, the words of the refusal and the button that proves entry.
for (const { user, path, taps, refusal, opens } of [
  {
    user: 'rohan',
    path: paths.exchanges,
    taps: ['Mutual Fund'],
    refusal: /^Mutual Fund Investment is not enabled to you/,
    opens: 'Purchase and SIP',
  },
  {
    user: 'aditya',
    path: paths.mfu,
    taps: ['Mutual Fund', 'MFU'],
    refusal: 'Your transaction is disabled!',
    opens: 'My Holdings',
  },
]) {
  test(`${user} is let in as soon as the distributor allows it, and hears no old refusal`, async ({
    page,
    server,
    openApp,
  }) => {
    const client = server.state.account(user)!;
    client.mayOrder = false;
    await openApp({}, signedIn(server, user));
    await passSplash(page);
    await press(page, 'Transact');
    const enter = async () => {
      for (const name of taps) await press(page, name);
    };
    await enter();
    await seen(page, refusal);
    // One refusal may need an Ok and another not. isVisible does not wait, so the refusal has to
    // be seen first.
    if (await button(page, 'Ok').isVisible()) await press(page, 'Ok');

    client.mayOrder = true;
    // Permission is granted, but the next request is dropped. The app must report the failed
    // connection and not repeat the refusal it heard earlier.
    server.faults.set(path, { drop: true, times: 1 });
    await enter();
    await seen(page, /^There is a problem while communicating/);
    await expect(page.getByText(refusal)).toBeHidden();

    // Whoever does not wait for the answer is not taken along.
    const answer = server.faults.hold(path);
    await enter();
    await press(page, 'Back');
    answer();
    // The held answer is released after Back, and the app gets time to handle it. Finding the
    // Transact heading afterwards shows that the late answer opened nothing, and the last try then
    // enters normally.
    await settled(page);
    await press(page, 'Transact');
    await heading(page, 'Dedizive Rivudi');
    await enter();
    await seen(page, opens);
  });
}
