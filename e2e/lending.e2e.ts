/*
 * Plays an investor's dealings with the lending partner in the browser: registering, paying in,
 * filling the cart, investing, withdrawing and changing a renewal. Each test opens the app signed
 * in, goes to the partner's pages and then disturbs the server by refusing, losing or holding
 * replies, or by changing the account behind the app's back. Afterwards it compares the screen,
 * the requests that arrived and the account on the server. Counting the requests is what shows
 * that a double tap or a second try did not act twice. Faults must be set before the step that
 * causes the request they are meant for.
 */
import type { Page } from '@playwright/test';

import type { PlatformServer } from '../server';
import { lendingSchemes } from '../server/data/lending';

import { addressesUnder, expect, openScreen, passSplash, settled, signedIn, test } from './app';
import { answer, button, comeBack, faultAtField, heading, press, seen } from './forms';
import { addPicture, fillRegistration } from './lendingSteps';

/**
 * The helpers from addressesUnder take the last part of a path alone, while calls to server.faults
 * need the whole path and so put this in front.
 */
const under = '/kestraN/duzoze/v1';
const { sentTo, loseReply, refuse } = addressesUnder(under);
const lost = 'There is a problem while communicating with server.';

/**
 * Looks the account up at the moment of the call, so for somebody who is not registered yet it
 * must wait until the registration has reached the server.
 */
const accountOf = ({ state }: PlatformServer, userName: string) => state.lending.accountOf(state.account(userName)!)!;

/**
 * Begins at the splash, so it fits after opening or reloading the app, not in the middle of a
 * visit.
 */
async function toPartner(page: Page) {
  await passSplash(page);
  await press(page, 'Transact');
  await press(page, 'Peer to Peer');
}

/**
 * Takes the last matching box, in case the page has more than one with such a name.
 */
const typeAmount = (page: Page, amount: string) =>
  page
    .getByRole('textbox', { name: /Amount/ })
    .last()
    .fill(amount);

// The wallet goes from 65,920 to 1,65,920 by a payment of 1,00,000, to 25,920 by lending 1,40,000,
// and to 5,920 by a withdrawal of 20,000. Every later step rests on the sums before it.
test('money goes into the wallet, is lent and comes back to the account, each act once', async ({
  page,
  server,
  openApp,
}) => {
  const account = accountOf(server, 'investor');
  await openApp({}, signedIn(server));
  await toPartner(page);
  await seen(page, '₹65,920');

  await press(page, 'Add Fund');
  await press(page, 'Generate Link');
  await faultAtField(page, /^Please enter correct whole number/);
  await typeAmount(page, '1,00,000');
  refuse(server, 'initiate-payment-request', 'The bank is closed.');
  await press(page, 'Generate Link');
  await seen(page, 'The bank is closed.');
  const noPage = { status: 1, data: { order_url: 'soon' } };
  // The reply reports success, but its order_url is no address that could be opened. It is given
  // once, so the next try gets a real page.
  server.faults.set(`${under}/initiate-payment-request`, { reply: noPage, times: 1 });
  await press(page, 'Generate Link');
  await seen(page, 'No app on this phone can open this link.');
  // The wait for the new window starts before the click, as the window could otherwise open
  // unnoticed.
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Generate Link' }).dblclick();
  const payment = await opened;
  await heading(page, 'Transaction Log');
  await seen(page, 'CREATED');
  // One request was refused, one got the useless address and one came from the double click. The
  // press without an amount sent nothing.
  expect(sentTo(server, 'initiate-payment-request')).toHaveLength(3);
  await payment.getByRole('button', { name: 'Pay' }).click();
  await payment.getByText('The money is in your wallet.').waitFor();
  await payment.close();
  await comeBack(page);
  await expect(page.getByText('CREATED')).toHaveCount(0);
  // What happens later the log finds out by itself.
  account.pay('PayIn', 777).isPaid = false;
  // Moves the page's own clock by ten seconds without waiting for them; the 777 must appear with
  // no tap. Being unpaid, it does not count in the balance checked below.
  await page.clock.runFor(10_000);
  await seen(page, '₹777');
  await press(page, 'Back');
  await seen(page, '₹1,65,920');

  await press(page, 'Invest in FMPP');
  await press(page, /^FMPP Two Years/);
  await typeAmount(page, '24,999');
  await press(page, 'Add to Cart');
  await seen(page, 'Investment Amount should be in between 25000 - 1000000.');
  await typeAmount(page, '1,00,000');
  // The request takes effect and just its reply is lost: the scheme is in the cart afterwards,
  // although a single request was sent.
  loseReply(server, 'add-to-cart-by-investor');
  await press(page, 'Add to Cart');
  await press(page, 'That was it');
  expect(sentTo(server, 'add-to-cart-by-investor')).toHaveLength(1);

  await heading(page, 'Cart');
  // The sum of both, 1,40,000, is the 1,00,000 just added and the 40,000 that lay in the cart
  // before.
  for (const name of ['FMPP One Year', 'FMPP Two Years']) await page.getByRole('checkbox', { name }).click();
  await seen(page, '₹1,40,000');
  refuse(server, 'duzoze-create-investment', 'The partner is closed.');
  await press(page, 'Confirm Investment');
  await press(page, 'Confirm');
  await seen(page, 'The partner is closed.');
  // The distributor's desk changes the cart while the question stands there.
  await press(page, 'Confirm Investment');
  // The question must be on the screen before the cart changes, or it would already be asked about
  // the new sum.
  await seen(page, 'Do you want to invest in 2 Scheme(s)?');
  account.cart[0].amount += 5000;
  await press(page, 'Confirm');
  await seen(page, /^Your cart has changed meanwhile, so nothing was invested/);
  await press(page, 'Ok');
  await seen(page, '₹1,45,000');
  // The sum falls back from 1,45,000 to 1,40,000 while the screen shows the larger one, so a cart
  // that became cheaper has to be confirmed anew as well.
  account.cart[0].amount -= 5000;
  await press(page, 'Confirm Investment');
  await press(page, 'Confirm');
  await press(page, 'Ok');
  await press(page, 'Confirm Investment');
  await seen(page, 'Do you want to invest in 2 Scheme(s)?');
  loseReply(server, 'duzoze-create-investment');
  // Exact keeps the button Confirm Investment from matching too.
  await page.getByRole('button', { name: 'Confirm', exact: true }).dblclick();
  await press(page, 'That was it');
  await seen(page, 'Your investment has arrived.');
  await press(page, 'Ok');
  await heading(page, 'FMPP Dashboard');
  // The refused request and the one from the double click. Neither of the two confirmations of a
  // changed cart sent anything.
  expect(sentTo(server, 'duzoze-create-investment')).toHaveLength(2);
  await seen(page, '4 | 1');

  await press(page, 'Withdraw');
  // One rupee more than the 25,920 left, to test the very edge of the limit.
  await typeAmount(page, '25,921');
  await press(page, 'Withdraw');
  await seen(page, 'Amount should be less or equal to 25,920');
  await typeAmount(page, '20,000');
  loseReply(server, 'withdraw-money');
  // With the log lost as well, the app cannot find out at once whether the withdrawal arrived, so
  // it has to show the error and settle the matter at the next try.
  loseReply(server, 'get-all-transactions');
  await press(page, 'Withdraw');
  await seen(page, new RegExp(lost));
  // The double click follows a withdrawal that did arrive. It must lead to the earlier one and not
  // take another 20,000.
  await page.getByRole('button', { name: 'Withdraw' }).last().dblclick();
  await press(page, 'That was it');
  await seen(page, 'Your withdrawal is on its way.');
  await press(page, 'Ok');
  await heading(page, 'Transaction Log');
  await seen(page, '₹20,000');
  // The list has to hold exactly one request, with the amount sent as plain digits, without the
  // commas.
  expect(sentTo(server, 'withdraw-money')).toEqual([expect.objectContaining({ clientId: '310401', amount: '20000' })]);
  await press(page, 'Back');
  await seen(page, '₹5,920');
  expect(account.balance).toBe(5920);
});

test('what was lent before does not pass for an investment whose reply is lost', async ({ page, server, openApp }) => {
  const account = accountOf(server, 'investor');
  // With the 40,000 already in the cart this makes 65,000, which the wallet of 65,920 can just pay
  // for.
  account.add(lendingSchemes[2], 25000, false);
  await openApp({}, signedIn(server));
  await toPartner(page);
  const invest = async (scheme: string) => {
    await press(page, 'Cart');
    await page.getByRole('checkbox', { name: scheme }).click();
    await press(page, 'Confirm Investment');
    await press(page, 'Confirm');
  };
  // The investment goes through although its reply lacks values, so there is a fresh one in the
  // account when the next reply fails.
  server.faults.set(`${under}/duzoze-create-investment`, { spoil: 'values that are missing', times: 1 });
  await invest(account.cart[0].scheme.schemeName);
  await seen(page, 'Your investment has arrived.');
  await press(page, 'Ok');
  await heading(page, 'FMPP Dashboard');
  server.faults.set(`${under}/duzoze-create-investment`, { status: 502, times: 1 });
  // Reads the cart again: the scheme lent a moment ago has left it, and the first entry is now
  // another one.
  await invest(account.cart[0].scheme.schemeName);
  await seen(page, new RegExp(lost));
  // The second try must not take the earlier investment as proof that this one arrived; the text
  // expected below says that nothing new shows.
  await press(page, 'Confirm Investment');
  await press(page, 'Confirm');
  await seen(page, /though nothing new shows so far/);
});

test('nobody changes what is to be lent while the wallet is asked about, nor misses why it is not', async ({
  page,
  server,
  openApp,
}) => {
  const account = accountOf(server, 'investor');
  account.add(lendingSchemes[2], 50_000, false);
  await openApp({}, signedIn(server));
  await toPartner(page);
  await press(page, 'Cart');
  for (const { scheme } of account.cart) await page.getByRole('checkbox', { name: scheme.schemeName }).click();
  await seen(page, '₹65,920');
  // The cart now asks for 90,000 and the screen still knows of 65,920. The payment makes it
  // 1,65,920, which the app learns by asking about the wallet again.
  account.pay('PayIn', 100_000).isPaid = true;
  // Keeps that question open long enough to see that the page is covered while it runs.
  const wallet = server.faults.hold(`${under}/fetch-ldc-investor-details`);
  await press(page, 'Confirm Investment');
  await seen(page, 'Loading...');
  wallet();
  await seen(page, 'Do you want to invest in 2 Scheme(s)?');
  refuse(server, 'fetch-duzoze-cart', '');
  await press(page, 'Confirm');
  await seen(page, new RegExp(lost));
  // The cart could not be read again after Confirm, and without that check no investment may go
  // out.
  expect(sentTo(server, 'duzoze-create-investment')).toHaveLength(0);
});

test('a withdrawal knows what has come in since, and goes out only from under its pop-up', async ({
  page,
  server,
  openApp,
}) => {
  const account = accountOf(server, 'investor');
  await openApp({}, signedIn(server));
  await toPartner(page);
  await seen(page, '₹65,920');
  // Presses the last button of that name, as the one that opens the pop-up bears it too.
  const withdraw = async (amount: string) => {
    await typeAmount(page, amount);
    await button(page, 'Withdraw').last().click();
  };
  await press(page, 'Withdraw');
  await withdraw('70,000');
  await expect(page.getByRole('alert')).toHaveText('Amount should be less or equal to 65,920');
  // Makes 75,920, so that the 70,000 refused a moment ago are now covered, while the pop-up still
  // knows the old limit.
  account.pay('PayIn', 10_000).isPaid = true;
  // The new balance cannot be fetched, so this try ends with an error instead of a withdrawal.
  loseReply(server, 'investor-dashboard');
  await withdraw('70,000');
  await seen(page, new RegExp(lost));

  // The app reads the log before it sends a withdrawal. Holding that reply leaves time to close
  // the pop-up in between.
  const log = server.faults.hold(`${under}/get-all-transactions`);
  await press(page, 'Close');
  await press(page, 'Withdraw');
  await withdraw('70,000');
  // The amount is locked while the check runs, so what is sent cannot differ from what was
  // checked.
  await expect(page.getByRole('textbox', { name: /Amount/ })).not.toBeEditable();
  await press(page, 'Close');
  log();
  await seen(page, 'Nothing was sent.');
  expect(sentTo(server, 'withdraw-money')).toHaveLength(0);

  await press(page, 'Withdraw');
  await withdraw('70,000');
  // 75,920 less 70,000. It polls, because the click returns before the server has booked the
  // withdrawal.
  await expect.poll(() => account.balance).toBe(5920);
});

test('who has registered on another phone meanwhile goes on with the papers', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server, 'sunita'));
  await toPartner(page);
  await press(page, 'Get Started');
  await fillRegistration(page);
  // Registers directly on the server once the form is filled, so the app still believes that
  // nobody has done so when Register is pressed.
  server.state.lending.register(server.state.account('sunita')!, {});
  await press(page, 'Register');
  await seen(page, 'You are registered already.');
  await press(page, 'Ok');
  await button(page, 'Upload Documents').waitFor();
});

test('a renewal whose reply is lost is not turned back by the next tap', async ({ page, server, openApp }) => {
  // This is the server's own object, not a copy: its auto_renew shows below what the server has
  // really stored.
  const [investment] = accountOf(server, 'investor').investments;
  const path = 'update-auto-renew-status-of-invested-scheme';
  await openApp({}, signedIn(server));
  await toPartner(page);
  await press(page, 'My Investments');
  const change = async (button: string) => {
    await page.getByRole('switch').click();
    await press(page, button);
  };
  await press(page, new RegExp(`^ID: ${investment.scheme_id}`));
  refuse(server, path, 'Too late for this one.');
  await change('Auto Renew');
  await seen(page, 'Too late for this one.');

  // Nothing comes back from the partner for a while, so the screen still shows what was.
  const reply = server.faults.hold(`${under}/${path}`);
  loseReply(server, path);
  await change('Auto Renew');
  // The server has already acted while its reply is held. Waiting for this makes sure that the
  // lost list below is the one asked for after the change.
  await expect.poll(() => investment.auto_renew).toBe(true);
  loseReply(server, 'get-investors-invested-schemes');
  reply();
  await seen(page, new RegExp(lost));
  // The screen still shows the old state, so the investor taps the same way again. A plain switch
  // of the value would turn the renewal off.
  await change('Auto Renew');
  await seen(page, `Your Scheme ID: ${investment.scheme_id} will Auto Renew after Maturity Completed.`);
  await press(page, 'Ok');
  expect(investment.auto_renew).toBe(true);
  // The refused request and the one whose reply was lost; the last tap found the renewal already
  // set and sent nothing.
  expect(sentTo(server, path)).toHaveLength(2);

  // The same after a reply that came, when the list behind it did not.
  const stop = async () => {
    await press(page, new RegExp(`^ID: ${investment.scheme_id}`));
    await change("Don't Auto-Renew");
  };
  const accept = server.faults.hold(`${under}/${path}`);
  await stop();
  await expect.poll(() => investment.auto_renew).toBe(false);
  // Set after the change has arrived and before its reply is let go, so that it hits the list
  // which the app loads next.
  loseReply(server, 'get-investors-invested-schemes');
  accept();
  await press(page, 'Ok');
  await stop();
  await seen(page, /will not Renew after Maturity Completed/);
  expect(investment.auto_renew).toBe(false);
  // One more than before, although the investor chose to stop twice.
  expect(sentTo(server, path)).toHaveLength(3);
});

test('a newcomer registers, sends papers and agrees by mail, each once; then the dashboard is there', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'sunita'));
  await toPartner(page);
  await press(page, 'Get Started');
  await expect(page.getByRole('textbox', { name: 'Full Name' })).toHaveValue('Sunita Nadkarni');
  await press(page, 'Register');
  await faultAtField(page, 'Please select Gender.');
  const bank = page.getByRole('textbox', { name: 'Bank Name' });
  // The code is typed in small letters and still finds its bank. The account number is checked
  // afterwards, as the bank's arrival must not wipe what was typed meanwhile.
  await answer(page, { Landmark: 'Behind the school', 'IFSC Code': 'shvb0001042', 'Account Number': '4711' });
  await expect(bank).toHaveValue(/^Sahyog Vikas Bank/);
  await expect(page.getByRole('textbox', { name: 'Account Number' })).toHaveValue('4711');
  // Who looks a number up elsewhere may find the app closed.
  await page.clock.runFor(400);
  // The page's clock was moved on before this, which lets a delayed save of the form run; a reload
  // cancels timers that are still waiting.
  await page.reload();
  await toPartner(page);
  await press(page, 'Get Started');
  await expect(page.getByRole('textbox', { name: 'Landmark' })).toHaveValue('Behind the school');
  await expect(page.getByRole('textbox', { name: 'Full Name' })).toHaveValue('Sunita Nadkarni');
  await fillRegistration(page);
  const pan = page.getByRole('textbox', { name: 'PAN Number' });
  await pan.fill('AFXPN4521K');
  await press(page, 'Register');
  await seen(page, /This PAN belongs to somebody else/);
  await press(page, 'Ok');
  await pan.fill('AGTPN7730C');
  loseReply(server, 'register-investor');
  // The app would look here whether the registration arrived. With this lost too, the investor
  // gets the form back and can correct it.
  loseReply(server, 'fetch-ldc-investor-details');
  await press(page, 'Register');
  await seen(page, new RegExp(lost));
  // It has arrived, and what is corrected now has not.
  await answer(page, { 'Account Number': '30127756' });
  await press(page, 'Register');
  await seen(page, /as you sent it before/);
  await press(page, 'Ok');
  // The PAN that was turned down and the registration whose reply was lost. The corrected form was
  // not sent.
  expect(sentTo(server, 'register-investor')).toHaveLength(2);
  expect(await page.evaluate(() => localStorage.getItem('lendingRegistrationData'))).toBeNull();
  // The server keeps the number ending in 55; the 56 typed after the lost reply did not get there,
  // which is what the message told the investor.
  expect(accountOf(server, 'sunita').registration).toMatchObject({
    annual_income: 1200000,
    ifsc_code: 'MDLB0001042',
    account_number: '30127755',
    country: 'India',
  });

  await addPicture(page, 'Pan Card');
  await press(page, 'Upload Documents');
  await seen(page, 'Please select Aadhaar Front');
  await addPicture(page, 'Aadhaar Front');
  await addPicture(page, 'Aadhaar Back');
  // Notes the addresses of the previews while they are shown, to try them again once the pictures
  // are no longer needed.
  const pictures = await page
    .locator('img[src^="blob:"]')
    .evaluateAll((shown) => shown.map((img) => img.getAttribute('src')!));
  expect(pictures).toHaveLength(3);
  loseReply(server, 'upload-investor-documents');
  loseReply(server, 'fetch-ldc-investor-details');
  await page.getByRole('button', { name: 'Upload Documents' }).dblclick();
  await seen(page, new RegExp(lost));
  await addPicture(page, 'Pan Card');
  await press(page, 'Upload Documents');
  await seen(page, /as you sent it before/);
  await press(page, 'Ok');
  // A fetch of a blob address fails once the address has been revoked, which gives false; any
  // response gives true.
  const isThere = (uri: string) => page.evaluate((uri) => fetch(uri).then(Boolean, () => false), uri);
  expect(await Promise.all(pictures.map(isThere))).toEqual([false, false, false]);
  // Neither the press with a picture missing, nor the double click, nor the exchanged PAN card led
  // to another upload.
  expect(sentTo(server, 'upload-investor-documents')).toHaveLength(1);

  await press(page, 'Resend Email');
  await seen(page, 'We have sent the mail to sunita.nadkarni@example.com.');
  await press(page, 'Ok');
  await expect(page.getByRole('button', { name: 'Resend Email' })).toBeDisabled();
  // Five minutes on the page's clock, after which the mail may be asked for again.
  await page.clock.runFor(300_000);
  await expect(page.getByRole('button', { name: 'Resend Email' })).toBeEnabled();

  const mail = await page.context().newPage();
  const token = server.state.lending.mail(accountOf(server, 'sunita'));
  await mail.goto(`${server.outsideURL}/lending/authorisation?token=${token}`);
  await mail.getByRole('button', { name: 'I agree' }).click();
  await mail.getByText('You can lend now').waitFor();
  await mail.close();
  // The consent was given in another window, so the app learns of it when the investor returns to
  // it.
  await comeBack(page);
  await heading(page, 'FMPP Dashboard');
  // Back must lead out to the page before the partner, not into the steps of the registration that
  // is done.
  await press(page, 'Back');
  await heading(page, 'Dedizive Rivudi');
});

test('a late answer moves nobody from where they are, and a lost one opens nothing', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'tanvi'));
  loseReply(server, 'fetch-ldc-investor-details');
  await toPartner(page);
  await seen(page, new RegExp(lost));
  await heading(page, 'Dedizive Rivudi');
  await press(page, 'Peer to Peer');
  await seen(page, /^Please check your email with subject/);
  await press(page, 'Resend Email');
  await seen(page, 'tanvi.nadkarni@example.com');

  // The partner says that all is done when the wizard has been left already.
  const answer = server.faults.hold(`${under}/fetch-ldc-investor-details`);
  // Changed before the app asks again, so that the held reply carries the news that would open the
  // dashboard.
  accountOf(server, 'tanvi').isAuthorised = true;
  await comeBack(page);
  await press(page, 'Back');
  await press(page, 'Quit Process');
  answer();
  // Lets the late reply take effect first; otherwise the heading would be checked too early and
  // pass in any case.
  await settled(page);
  await heading(page, 'Dedizive Rivudi');
  // Without its figures the page still leads on.
  refuse(server, 'investor-dashboard', 'Closed');
  await press(page, 'Peer to Peer');
  await heading(page, 'FMPP Dashboard');
  await seen(page, 'Your figures could not be loaded.');
  await seen(page, 'My Investments');
  await press(page, 'Try Again');
  await seen(page, '0 | 0');

  // Whoever has closed the pop-up meanwhile is not sent to the bank's page.
  const link = server.faults.hold(`${under}/initiate-payment-request`);
  // The held request is for 500, and the same amount is typed again below, so that the page made
  // for it fits the second try.
  await press(page, 'Add Fund');
  await typeAmount(page, '500');
  await press(page, 'Generate Link');
  await press(page, 'Close');
  link();
  await settled(page);
  // The page that came too late serves the next try, and no second payment begins.
  await press(page, 'Add Fund');
  await typeAmount(page, '500');
  const opened = page.waitForEvent('popup');
  await press(page, 'Generate Link');
  await (await opened).close();
  await heading(page, 'Transaction Log');
  // The late page was kept and opened by the second try, so there is one payment for both.
  expect(sentTo(server, 'initiate-payment-request')).toHaveLength(1);
  await press(page, 'Back');

  // A slow withdrawal is told wherever the investor is by then; its button stays busy until it has ended.
  accountOf(server, 'tanvi').pay('PayIn', 9000).isPaid = true;
  // Coming back makes the dashboard load its figures again, as the payment was booked on the
  // server alone.
  await comeBack(page);
  await seen(page, '₹9,000');
  const bank = server.faults.hold(`${under}/withdraw-money`);
  await press(page, 'Withdraw');
  await typeAmount(page, '4000');
  await press(page, 'Withdraw');
  await press(page, 'Close');
  await press(page, 'Withdraw');
  // Closing and opening the pop-up does not forget the withdrawal under way, so it cannot be sent
  // a second time.
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Withdraw' })).toBeDisabled();
  await press(page, 'Close');
  await openScreen(page, 'LDCInvestorDetails');
  bank();
  await seen(page, /^₹4,000 will be in your bank account/);
  await press(page, 'Ok');
  // The message came up over another screen, and closing it leaves the investor there.
  await heading(page, 'Personal Details');
  expect(sentTo(server, 'withdraw-money')).toHaveLength(1);
});

test('whoever is signed out in mid-request asks nothing more', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server));
  await toPartner(page);
  await press(page, 'Cart');
  await press(page, /^Delete /);
  // The session ends just between the question and its confirmation, so the 401 meets the deletion
  // itself.
  server.faults.set(`${under}/delete-from-duzoze-cart`, { status: 401 });
  await press(page, 'Delete');
  // What went out without an investor's ids would be among the server's mistakes.
  await page.getByLabel('Username').waitFor();
  // Gives requests that might still follow the time to go out, so that they would be noticed
  // before the test ends.
  await settled(page);
});
