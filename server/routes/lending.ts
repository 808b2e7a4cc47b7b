/*
 * Handles lending through a partner: registration, documents, authorisation, a wallet, a cart and
 * investments. Two wrappers guard the handlers: forInvestor requires an account, and forLender
 * also requires finished papers and authorisation. The usual path is to register, upload
 * documents, agree by the mailed link, pay into the wallet, fill the cart and invest from it. The
 * account object holds all of this, and the handlers check a request before they change it.
 * Choices offered and choices accepted both come from lendingMaster.
 */
import { branches } from '../data/exchange';
import { lendingBanners, lendingMaster, lendingSchemes, type LendingScheme } from '../data/lending';
import { accepted, forClient, refused, takes, type Call, type Endpoint, type Endpoints } from '../endpoint';
import { grouped } from '../money/amounts';
import { knownOf, type LendingAccount } from '../partners/lending';
import { pictureURL } from '../pictures';
import {
  clientBy,
  day,
  digits,
  file,
  form,
  json,
  list,
  matching,
  mobile,
  nothing,
  oneOf,
  optional,
  pan,
  text,
  who,
  whole,
  yesOrNo,
} from '../takes';

const under = '/kestraN/duzoze/v1';

/** An endpoint for who is registered with the partner. */
const forInvestor = (answer: (account: LendingAccount, call: Call) => object): Endpoint =>
  forClient('arnId', 'clientId', (client, call) => {
    // Looked up on each request and passed on, so the handlers behind this wrapper can rely on
    // having an account.
    const account = call.state.lending.accountOf(client);
    return account ? answer(account, call) : refused('You are not registered with the lending partner.');
  });

/** Money moves for those alone who have finished the onboarding. */
const forLender = (answer: (account: LendingAccount, call: Call) => object) =>
  forInvestor((account, call) =>
    account.kycDone && account.isAuthorised ? answer(account, call) : refused('Please complete your onboarding first.'),
  );

/**
 * Gives the amount only if it is a whole number above zero: 500 stays 500, while 250.5, 0,
 * negative numbers and NaN give undefined. Callers can therefore test with a plain negation.
 */
const wholeRupees = ({ fields }: Call) => {
  const amount = fields.number('amount');
  return Number.isInteger(amount) && amount > 0 ? amount : undefined;
};

const noAmount = () => refused('Please enter an amount in whole rupees.');

/**
 * The scheme's _id is left out on purpose of the result: in the cart answer the item's own fields
 * are spread over this card, and the _id there must be the cart item's, which deleting and
 * investing refer to.
 */
const cardOf = ({ _id, schemeName, platform, tenure, ...scheme }: LendingScheme) => ({
  schemeName,
  platform,
  tenure,
  investment_type: scheme.investment_type,
  expected_roi: scheme.expected_roi,
  annualized_yield: scheme.annualized_yield,
});

/**
 * Obtains a token for the account and writes the link with it to the log, in place of a posted
 * mail.
 */
function sendMail(account: LendingAccount, { state, outside, log }: Call) {
  const token = state.lending.mail(account);
  log(`The lending partner's mail to ${account.client.email}: ${outside}/lending/authorisation?token=${token}`);
}

/**
 * Sums up an account. Invested money, returns and yield count open investments only, while the
 * wallet totals and the balance come from the account as a whole.
 */
function dashboardOf(account: LendingAccount) {
  const investments = account.investments.map((one) => account.figuresOf(one));
  const open = investments.filter(({ is_closed }) => !is_closed);
  const sum = (read: (one: (typeof open)[number]) => number) => open.reduce((total, one) => total + read(one), 0);
  const invested = sum((one) => one.total_investment);
  // The yield is weighted by the sum invested: 10000 at 10 and 30000 at 12 give 460000 / 40000 =
  // 11.5, rounded to two decimals. With nothing open, invested is 0 and is returned as it is,
  // which avoids dividing by zero.
  return {
    totalInvesment: invested,
    currentValuation: invested + sum((one) => one.actual_returns),
    estimatedReturn: sum((one) => one.expected_returns),
    estimatedYield: invested && Math.round((sum((one) => one.net_roi * one.total_investment) / invested) * 100) / 100,
    totalAmountAddedInWallet: account.total('PayIn'),
    totalAmountWithdrawFromWallet: account.total('PayOut'),
    accountBalance: account.balance,
    openInvestorInvestedSchemes: open.length,
    closedInvestorInvestedSchemes: investments.length - open.length,
  };
}

/**
 * Gender, marital status and account type accept the keys of lendingMaster, which ldc-master-data
 * also sends to the app, so a new choice there is offered and accepted at once.
 */
const registration = json({
  ...who,
  full_name: text,
  email: text,
  mobile_number: mobile,
  gender: oneOf(...Object.keys(lendingMaster.genderType)),
  date_of_birth: day('DD/MM/YYYY'),
  marital_status: oneOf(...Object.keys(lendingMaster.maritalStatus)),
  annual_income: whole,
  address_line_1: text,
  landmark: text,
  city: text,
  state: text,
  country: text,
  pin: matching(/^\d{6}$/, 'a PIN code'),
  pan,
  aadhar: matching(/^\d{12}$/, 'an Aadhaar number'),
  bank_name: text,
  account_number: matching(/^\d{8,16}$/, 'an account number'),
  account_type: oneOf(...Object.keys(lendingMaster.accountTypes)),
  ifsc_code: matching(/^\w{11}$/, 'an IFSC code'),
});

/**
 * One optional file field for each document type, so papers can be sent one by one or together.
 * The upload handler walks the same keys.
 */
const documents = Object.fromEntries(
  Object.keys(lendingMaster.investorDocumentTypes).map((name) => [name, optional(file())]),
);

/** Lending through the platform's partner. */
export const lending: Endpoints = {
  [`${under}/fetch-ldc-cp-details`]: takes(json({ arnId: whole }), ({ fields, state }) =>
    state.distributor(fields.number('arnId'))?.mayOfferLending
      ? accepted({ uploadedDocuments: { agreement: true } })
      : refused('This distributor has no agreement with the lending partner.'),
  ),

  [`GET ${under}/ldc-master-data`]: takes(nothing, () => accepted(lendingMaster)),
  [`GET ${under}/get-scheme-list`]: takes(nothing, () => accepted(lendingSchemes)),
  [`GET ${under}/ldc-features`]: takes(nothing, ({ platform, outside }) =>
    accepted(
      lendingBanners.map(({ title, img, redirect }) => ({
        title,
        img: pictureURL(platform, img),
        redirect: outside + redirect,
      })),
    ),
  ),

  [`${under}/fetch-ldc-investor-details`]: takes(
    json(who),
    forClient('arnId', 'clientId', (client, { state }) => {
      const account = state.lending.accountOf(client);
      // Not being registered is a normal answer here, told by null data and not by a refusal.
      if (!account) return accepted(null);
      // Inside this handler, registration and documents are the account's own data and hide the
      // request shapes of the same names above.
      const { registration, documents, kycDone, isAuthorised, balance } = account;
      // The stored registration is spread first, so the fields after it win if a name occurs
      // twice. The kinds of documents become an object, such as { name: true }, and the account
      // number stays blank until kycDone.
      return accepted({
        ...registration,
        kycDone,
        authorisationAndRBICompliance: isAuthorised,
        uploadedDocuments: Object.fromEntries([...documents].map((type) => [type, true])),
        account_balance: balance,
        duzoze_account_number: kycDone ? `DZ${client.id}` : '',
      });
    }),
  ),

  [`${under}/fetch-client-details`]: takes(
    json(clientBy('arn_id', 'client_id')),
    forClient('arn_id', 'client_id', (client) => accepted(knownOf(client))),
  ),

  [`${under}/fetch-bank-details`]: takes(json({ search_string: text }), ({ fields }) => {
    // Trimmed and put in capitals because the codes are compared exactly: " abcd0" finds codes
    // that start with "ABCD0". The name text hides the imported check within this handler.
    const text = fields.text('search_string').trim().toUpperCase();
    const found = branches.filter(({ ifscCode }) => ifscCode.startsWith(text));
    return accepted(found.map(({ ifscCode, bank }) => ({ IFSC_CODE: ifscCode, BANK: bank })));
  }),

  [`${under}/register-investor`]: takes(
    registration,
    forClient('arnId', 'clientId', (client, { fields, state }) => {
      if (state.lending.accountOf(client)) return refused('You are registered already.');
      // Separates the two ids from the rest, so that only the registration itself is stored with
      // the account.
      const { arnId, clientId, ...registration } = fields.sent as Record<string, unknown>;
      if (registration.pan !== client.pan) {
        // The refusal also names the field at fault in data, so the app can tell which entry was
        // wrong.
        return { ...refused('Not registered'), data: { pan: 'This PAN belongs to somebody else.' } };
      }
      state.lending.register(client, registration);
      return { status: 1, msg: 'You are registered with the lending partner.' };
    }),
  ),

  [`${under}/upload-investor-documents`]: takes(
    form(who, documents),
    forInvestor((account, call) => {
      const kinds = Object.keys(lendingMaster.investorDocumentTypes);
      // Kinds that were not sent add an empty list and vanish, leaving one entry for each file
      // that arrived.
      const sent = kinds.flatMap((kind) => {
        const file = call.fields.file(kind);
        return file ? [{ kind, ...file }] : [];
      });
      // Each file must be an image of at most 5,000,000 bytes, that size included. For an empty
      // list every gives true, which is why the next line tests the length as well.
      const isSound = sent.every(({ mimetype, bytes }) => mimetype.startsWith('image/') && bytes.length <= 5_000_000);
      if (!sent.length || !isSound) return refused('Please send pictures of no more than 5 MB.');
      // Runs only after all files have passed, so one bad file means that none is recorded. What
      // is kept is the kind of document, not its bytes.
      for (const { kind } of sent) account.documents.add(kind);
      // Tested after the loop so that it sees the documents just added. A later upload to an
      // account that is already done sends the mail again.
      if (account.kycDone) sendMail(account, call);
      return { status: 1, msg: 'Your documents have arrived.' };
    }),
  ),

  [`${under}/send-rbi-compliance-email`]: takes(
    json(who),
    forInvestor((account, call) => {
      if (account.isAuthorised) return refused('You have agreed already.');
      sendMail(account, call);
      return { status: 1, msg: `We have sent the mail to ${account.client.email}.` };
    }),
  ),

  [`${under}/investor-dashboard`]: takes(
    json(who),
    forInvestor((account) => accepted(dashboardOf(account))),
  ),

  [`${under}/initiate-payment-request`]: takes(
    json({ ...who, amount: whole }),
    forLender((account, call) => {
      const amount = wholeRupees(call);
      if (!amount) return noAmount();
      // Opens a payment and answers with the page where it is to be made; the order id in the
      // address ties the two together.
      const { orderId } = account.pay('PayIn', amount);
      return accepted({ order_url: `${call.outside}/lending/payment?order=${orderId}` });
    }),
  ),

  [`${under}/withdraw-money`]: takes(
    json({ ...who, amount: digits }),
    forLender((account, call) => {
      const amount = wholeRupees(call);
      if (!amount) return noAmount();
      // Checked before the payout is entered. Withdrawing the whole balance is allowed.
      if (amount > account.balance) return refused('Your wallet holds less than this.');
      account.pay('PayOut', amount);
      return { status: 1, msg: `₹${grouped(amount)} will be in your bank account within a day.` };
    }),
  ),

  [`${under}/get-all-transactions`]: takes(
    json(who),
    forInvestor((account) =>
      accepted(
        account.payments.map(({ isPaid, ...payment }) => ({
          ...payment,
          status: account.statusOf({ isPaid, ...payment }),
        })),
      ),
    ),
  ),

  [`${under}/add-to-cart-by-investor`]: takes(
    json({ ...who, availableSchemeId: text, amount: whole, auto_renew: yesOrNo }),
    forLender((account, call) => {
      const scheme = lendingSchemes.find(({ _id }) => _id === call.fields.text('availableSchemeId'));
      const amount = wholeRupees(call);
      if (!scheme) return refused('This scheme is no longer offered.');
      // Both limits are inclusive. The wallet is not looked at yet: a scheme may be put in the
      // cart before there is money for it, and the balance is checked when the investment is made.
      if (!amount || amount < scheme.min_investment || amount > scheme.max_investment) {
        return refused('The amount lies outside of the limits of this scheme.');
      }
      account.add(scheme, amount, call.fields.text('auto_renew') === 'true');
      return { status: 1, msg: 'Added to cart' };
    }),
  ),

  [`${under}/fetch-duzoze-cart`]: takes(
    json(who),
    forInvestor((account) => accepted(account.cart.map(({ scheme, ...item }) => ({ ...cardOf(scheme), ...item })))),
  ),

  [`${under}/delete-from-duzoze-cart`]: takes(
    json({ ...who, cartId: text }),
    forInvestor((account, { fields }) =>
      account.remove(fields.text('cartId'))
        ? { status: 1, msg: 'Deleted from your cart.' }
        : refused('This is no longer in your cart.'),
    ),
  ),

  [`${under}/duzoze-create-investment`]: takes(
    json({ ...who, cartIds: list(text) }),
    forLender((account, { fields }) => {
      // The list was sent as one value, so the first entry of all is the whole list of ids.
      const [ids] = fields.all('cartIds') as [string[]];
      const items = account.cart.filter(({ _id }) => ids.includes(_id));
      // Fewer items than ids means that some id is not in the cart, and then nothing is invested.
      // An id sent twice is refused too, since it finds one item for two ids.
      if (!items.length || items.length < ids.length)
        return refused('Some of these schemes are no longer in your cart.');
      // Compares the total, because items that fit one by one may not fit together: 6000 and 5000
      // are refused with a balance of 10000.
      if (items.reduce((sum, { amount }) => sum + amount, 0) > account.balance) {
        return refused('Your wallet holds less than this.');
      }
      // Loops over the filtered list and not the cart itself, so removing items on the way skips
      // none.
      for (const item of items) {
        account.remove(item._id);
        account.invest(item);
      }
      return { status: 1, msg: `You have invested in ${items.length} ${items.length > 1 ? 'schemes' : 'scheme'}.` };
    }),
  ),

  [`${under}/get-investors-invested-schemes`]: takes(
    json(who),
    forInvestor((account) => accepted(account.investments.map((one) => account.figuresOf(one)))),
  ),

  [`${under}/update-auto-renew-status-of-invested-scheme`]: takes(
    json({ ...who, schemeId: text }),
    forLender((account, { fields }) => {
      const investment = account.investments.find(({ scheme_id }) => scheme_id === fields.text('schemeId'));
      // Whether it is closed is read from the computed figures. An unknown scheme gets the same
      // answer as a closed one.
      if (!investment || account.figuresOf(investment).is_closed) return refused('This investment is closed.');
      // Flips the present setting, as the request carries no wanted value; sending it twice
      // restores the first state.
      investment.auto_renew = !investment.auto_renew;
      return { status: 1, msg: 'Updated' };
    }),
  ),
};
