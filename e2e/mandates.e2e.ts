import dayjs from 'dayjs';

import { expect, openScreen, passSplash, sent, settled, signedIn, test } from './app';
import { agree, choose, comeBack, press, seen } from './forms';

const paths = { create: '/api/bse-api/generate-bse-mandate', list: '/api/api/bse-mandate-list' };

test('a SIP is paid from a mandate that was asked for on the way, once, and signed', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({ appType: 'robo' }, signedIn(server));
  await passSplash(page);
  await press(page, 'Transact');
  await press(page, 'Mutual Fund');
  await press(page, 'Purchase and SIP');
  await choose(page, /^Select Family Member/, /NADK0411/);
  await press(page, 'Invest In Top Scheme');
  await press(page, 'Buy Sahyadri Large Cap Fund - Growth');
  await page.getByRole('radio', { name: 'SIP' }).click();
  await choose(page, /^SIP Frequency/, 'MONTHLY');
  await press(page, /Go to Mandates List/);

  await press(page, 'Create Mandate');
  await press(page, 'Generate Mandate');
  await seen(page, 'Please select a Bank Account.');
  await choose(page, /^Banks/, 'DCNB0001187 | 309155500093 | Current');
  await expect(page.getByRole('button', { name: 'Banks 309155500093 | DCNB0001187 | Current' })).toBeVisible();
  await press(page, '₹5000');
  // It would end tomorrow.
  await press(page, /^End Date/);
  for (const button of ['Next month', 'Next month', 'OK']) await press(page, button);
  server.faults.set(paths.create, { refuse: 'The bank is closed today.', times: 1 });
  await press(page, 'Generate Mandate');
  await expect(page.getByText('The bank is closed today.')).toBeVisible();

  // The exchange has it, though its reply is lost: its list shows it.
  const before = sent(server, paths.create).length;
  server.faults.set(paths.create, { drop: true, times: 1 });
  await page.getByRole('button', { name: 'Generate Mandate' }).dblclick();
  await press(page, 'That was it');
  await expect(page.getByText('Your mandate had been generated already.')).toBeVisible();
  expect(sent(server, paths.create)).toHaveLength(before + 1);
  expect(Object.fromEntries(sent(server, paths.create).at(-1)!.fields as [string, string][])).toMatchObject({
    bse_client_code: 'NADK0411',
    bank_account_num: '309155500093',
    mandate_amount: '5000',
  });

  await page.clock.runFor(1500);
  await expect(page.getByText('Waiting for client authentication')).toBeVisible();
  await agree(page, 'Auth Link');
  await press(page, 'Back');
  await choose(page, /^Mandate ID/, /Deccan Bank - 0093 - ₹5,000/);
  await choose(page, /^SIP Installment Date/, '20');
  await page.getByLabel(/^SIP Amount/).fill('2500');
  const [mandate] = server.state.mandates.of('NADK0411');
  const { to } = mandate;
  mandate.to = dayjs();
  await press(page, 'Add to Cart');
  await expect(page.getByText('The mandate ends before the SIP starts.')).toBeVisible();
  mandate.to = to;
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
});

test('mandates and registrations are those of the member on screen, however late others come', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await press(page, 'Transact');
  await press(page, 'Mutual Fund');
  const release = server.faults.hold(paths.list);
  await press(page, 'Mandate List');
  await choose(page, /^Select Family Member/, /NADK0408/);
  release();
  await settled(page);
  await expect(page.getByText('309155507718').first()).toBeVisible();
  await expect(page.getByText('50100118274471')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Create Mandate' })).toBeHidden();

  await openScreen(page, 'BSENomineeList');
  await expect(page.getByRole('button', { name: 'Nominee' })).toHaveCount(3);
  await agree(page, '2 Nominee');
  await page.getByText('NADK0401').click();
  await expect(page.getByText('Your nominees have not been verified yet.')).toBeVisible();
  await comeBack(page);
  await expect(page.getByRole('button', { name: 'Nominee' })).toHaveCount(2);
  await choose(page, /^Select Family Member/, 'Sunita Nadkarni | 310402');
  await expect(page.getByRole('button', { name: 'Nominee' })).toHaveCount(1);
});
