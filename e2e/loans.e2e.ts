import { expect, openScreen, passSplash, sent, signedIn, startAt, test } from './app';
import { comeBack, faultAtField } from './forms';

const paths = {
  verify: '/kestraN/las/v1/verify-otp',
  register: '/kestraN/las/v1/create-las-client',
  isClient: '/kestraN/las/v1/check-client-optined',
  token: '/kestraN/las/v1/generate-sso',
  summary: '/kestraN/las/v1/client-dashboard-summary',
};

for (const reply of ['lost', 'late', 'half']) {
  test(`a newcomer opts in with a checked number, once over a ${reply} reply, and finds the credit line open`, async ({
    page,
    server,
    openApp,
  }) => {
    await openApp({}, signedIn(server, 'sunita'));
    await passSplash(page);
    await page.getByRole('button', { name: 'Transact' }).click();
    await page.getByRole('button', { name: 'Loan Against Mutual Fund' }).click();

    const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
    await page.getByLabel('Mobile Number').fill('98450');
    await press('Generate OTP');
    await faultAtField(page, 'Please enter valid Phone Number');
    await page.getByLabel('Mobile Number').fill('9845031042');
    await press('Generate OTP');
    await page.getByLabel('Verify OTP').fill('111111');
    await press('Verify OTP');
    await expect(page.getByText('The OTP is not correct.')).toBeVisible();
    await page.getByLabel('Verify OTP').fill('123456');
    const isRight = server.faults.hold(paths.verify);
    await press('Verify OTP');
    // Its answer would bring the old number back.
    await expect(page.getByRole('button', { name: 'Change Number' })).toBeDisabled();
    isRight();

    if (reply === 'lost') {
      server.faults.set(paths.register, { drop: true, times: 1 });
      server.faults.set(paths.isClient, { drop: true, times: 1 });
      await press('Proceed');
      await expect(page.getByText(/^There is a problem while communicating/)).toBeVisible();
      // It has arrived, and what is corrected now has not.
      await page.getByLabel('Full Name').fill('Sunita R Nadkarni');
      await press('Proceed');
      await expect(page.getByText(/as you sent it before/)).toBeVisible();
      await press('Ok');
    } else if (reply === 'half') {
      server.faults.set(paths.register, { spoil: 'values that are missing', times: 1 });
      await press('Proceed');
    } else {
      const release = server.faults.hold(paths.register);
      const leaves = page.waitForRequest((request) => request.url().endsWith(paths.register));
      await press('Proceed');
      await leaves;
      await press('Back');
      await openScreen(page, 'VoltOnboarding');
      await page.getByLabel('Mobile Number').waitFor();
      release();
    }
    // It has arrived all the same, so the lender's own check is what is left.
    const lender = page.frameLocator('iframe[title="Investor Onboarding Process"]');
    await lender.getByRole('button', { name: 'I confirm that this is me' }).click();
    await expect(lender.getByText('Your credit line is open.')).toBeVisible();
    expect(sent(server, paths.register)).toHaveLength(1);

    await press('Close');
    await press('Ok');
    await expect(page.getByText('Available Credit Amount')).toBeVisible();
    await expect(page.getByText('ACTIVE')).toBeVisible();
  });
}

test('what is drawn on the lender’s page shows at once; two taps open one page', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server));
  await startAt(page, 'Portfolio');
  await page.getByRole('tab', { name: 'Wealth Reports' }).click();
  await expect(page.getByText('₹1,21,036').first()).toBeVisible();
  await openScreen(page, 'VoltDashboard');
  await expect(page.getByText('₹3,30,000')).toBeVisible();

  server.faults.set(paths.token, { refuse: 'The lender is closed today.', times: 1 });
  const withdraw = page.getByRole('button', { name: 'Withdraw', exact: true });
  await withdraw.click();
  await expect(page.getByText('The lender is closed today.')).toBeVisible();
  await withdraw.dblclick();
  const lender = page.frameLocator('iframe[title="Withdraw"]');
  await lender.getByLabel('Amount in rupees').fill('30000');
  await lender.getByRole('button', { name: 'Withdraw' }).click();
  await expect(lender.getByText('in your bank account today')).toBeVisible();
  expect(sent(server, paths.token)).toHaveLength(2);

  server.faults.set(paths.summary, { drop: true, times: 1 });
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  await expect(page.getByText('There is a problem while communicating with server.')).toBeVisible();
  await expect(page.getByText('₹3,30,000')).toBeVisible();
  await comeBack(page);
  await expect(page.getByText('₹3,00,000')).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await expect(page.getByText('₹1,51,036').first()).toBeVisible();
});
