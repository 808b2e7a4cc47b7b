/*
 * Serves share sales, bids for new issues and the cash of a trading account, all kept by
 * state.equity. Most requests pass through forTrader, which finds the client's account and stops
 * those whose account is not open; the handlers then read or change that account directly. Answers
 * are built with yes or no, so each carries a status and a msg. A refused bid is still a yes, with
 * the failure told inside its data. Selling checks the share, the price and the free quantity
 * before an order is made.
 */
import dayjs from 'dayjs';

import type { Issue } from '../data/issues';
import type { Client } from '../data/people';
import { accepted, forClient, takes, type Call, type Endpoint, type Endpoints } from '../endpoint';
import { grouped } from '../money/amounts';
import { knownOf } from '../partners/lending';
import { chargesOf, priceOf, symbolOf, windowOf, type Bid, type EquityAccount } from '../partners/equity';
import { decimal, digits, either, json, matching, number, oneOf, orEmpty, per, text, who, whole } from '../takes';

const under = '/kestraN/fabits/v1';

const yes = (data: unknown, msg = 'Success') => accepted(data, { status: true, msg });
/**
 * Has the same status and msg fields as yes. It is also handed to takes as the last argument of
 * each endpoint here, so a new endpoint needs it too.
 */
const no = (msg: string, data?: unknown) => ({ status: false, msg, data });

/** An endpoint for those whose account with the partner is open. */
const forTrader = (answer: (account: EquityAccount, call: Call) => object): Endpoint =>
  forClient('arnId', 'clientId', (client, call) => {
    const account = call.state.equity.accountOf(client);
    // A missing account and one with another status get the same refusal. The status is compared
    // as exact text, and recordOf tests for the same words, so both must change together.
    return account?.status === 'UCC Completed' ? answer(account, call) : no('Your trading account is not open yet.');
  });

/**
 * Builds the investor record from the client and the account's status. Until the account is open,
 * the depository and account ids are blank and the account status reads "Pending".
 */
function recordOf(client: Client, status: string) {
  // The first word is the first name and the rest are joined again: "A B C" gives "A" and "B C",
  // and a single word leaves the last name empty.
  const [firstName, ...others] = client.name.split(' ');
  const isOpen = status === 'UCC Completed';
  // Only the first bank is passed on. The list must hold at least one, since the fields of bank
  // are read without a check.
  const [bank] = knownOf(client).bankDetailArray;
  return {
    status,
    firstName,
    lastName: others.join(' '),
    mobile: client.mobile,
    email: client.email,
    pan: client.pan,
    sex: ['Spouse', 'Daughter', 'Mother'].includes(client.place) ? 'F' : 'M',
    maritalStatus: ['Daughter', 'Son'].includes(client.place) ? '01' : '02',
    dpId: isOpen ? 'IN304158' : '',
    fabitsAccountName: isOpen ? client.name.toUpperCase() : '',
    dp: 'NSDL',
    fabitsAcountId: isOpen ? `10${client.id}` : '',
    fabitsUserId: isOpen ? `FB${client.id}` : '',
    fabitsacountStatus: isOpen ? 'Active' : 'Pending',
    bankAccountDetail: [{ bnkActNo: bank.bankAccount, bnkName: bank.bankName, bnkIfscCode: bank.bankIfsc }],
  };
}

/**
 * The zone is fixed, so order times come out in Indian time wherever the server runs.
 */
const indianTime = new Intl.DateTimeFormat('en-GB', {
  dateStyle: 'medium',
  timeStyle: 'medium',
  timeZone: 'Asia/Kolkata',
});

/** 05-Jan-2024 14:03:09 */
const exchangeTime = (moment: Date) => {
  // Relies on the single comma that this format puts between date and time: "25 Jan 2024,
  // 14:03:09" splits in two, and the spaces of the date then become hyphens, giving "25-Jan-2024
  // 14:03:09".
  const [day, time] = indianTime.format(moment).split(', ');
  return `${day.replaceAll(' ', '-')} ${time}`;
};

/**
 * Takes opens, closes and upiFor out of the issue, so that they are sent only in the forms built
 * here. The cast hands windowOf just the two dates; were it to read another field, it would find
 * undefined and the compiler would not warn. An upiFor with "IND" alone allows UPI for IND and not
 * for EMP. Without an account, applied is false.
 */
const issueOf = ({ opens, closes, upiFor, ...issue }: Issue, account?: EquityAccount) => ({
  ...issue,
  ...windowOf({ opens, closes } as Issue),
  subCategorySettings: ['IND', 'EMP'].map((subCatCode) => ({ subCatCode, allowUpi: upiFor.includes(subCatCode) })),
  applied: account?.hasBid(issue.symbol) ?? false,
});

/**
 * A stored bid holds one quantity and amount, but the answer wraps them in a list of one.
 */
const bidOf = ({ issue, status, reason, placed, reference, quantity, amount }: Bid) => ({
  symbol: issue.symbol,
  subType: issue.subType,
  status,
  reason,
  timestamp: placed.toISOString(),
  bids: [{ bidReferenceNumber: reference, quantity, amount }],
});

/**
 * Checks a sale in order (share and price, then whole quantity, then free quantity) and makes the
 * order only when all have passed.
 */
function sell(account: EquityAccount, { fields, state }: Call) {
  const symbol = fields.text('nsetradingsymbol');
  const asset = account.holdings.find((held) => symbolOf(held) === symbol);
  const quantity = fields.number('quantity');
  const isLimit = fields.text('orderType') === 'L';
  // A limit order brings its own price and any other takes the current one. If the share is not
  // held, the price of a market order stays undefined, and the next line refuses that together
  // with a price of zero.
  const price = isLimit ? fields.number('price') : asset && priceOf(asset);
  if (!asset || !price) return no('This order has no share or no price.');
  // Phrased as a negated condition so that NaN is refused too, along with zero and fractions.
  if (!(Number.isInteger(quantity) && quantity > 0)) return no('Only whole shares can be sold.');
  // Compares with what is still free, not with the whole holding. Selling exactly the free number
  // is allowed.
  if (quantity > account.free(symbol))
    return no(`You can sell ${account.free(symbol)} shares: the others wait in open orders.`);
  // Only a market order with amo "NO" completes at once. A limit order stays open whatever its amo
  // says, and open orders are the ones that cancel-order accepts.
  const waits = isLimit || fields.text('amo') === 'YES';
  const order = account.order({ symbol, price, quantity, status: waits ? 'open' : 'complete' });
  state.touch(account.client);
  return yes({ nOrdNo: order.number });
}

/**
 * Shared by the charges and the sell order; only "S" is taken as the type. Each adds its own
 * orderType, "M" in one and "MKT" in the other, and both handlers treat whatever is not "L" as a
 * sale at the current price.
 */
const sale = {
  ...who,
  nsetradingsymbol: text,
  quantity: digits,
  transactionType: oneOf('S'),
};

/** What a bid names as its price, unless it takes the cut-off price. */
const bid = json(
  { ...who, symbol: text, quantity: whole, upiFlag: oneOf('Y'), upi: matching(/^[\w.-]+@\w+$/, 'a UPI id') },
  per(
    'atCutOff',
    {
      true: { price: oneOf(null), amount: oneOf(null) },
      false: { price: either(number, decimal), amount: number },
    },
    [true, false],
  ),
);

/** Shares and new issues through the equity partner. */
export const equity: Endpoints = {
  [`${under}/check-mfd`]: takes(
    json({ arnId: whole }),
    ({ fields, state }) => ({
      ...yes(null),
      mfdStatus: state.distributor(fields.number('arnId'))?.equityStatus ?? 'In Progress',
    }),
    no,
  ),
  '/kestraN//fabits/v1/get-fabits-investor': takes(
    json(who),
    forClient('arnId', 'clientId', (client, { state, outside }) => {
      // Uses forClient and not forTrader, because a client without an open account must get an
      // answer too: null data if there is no account, a pending record if it is not finished. The
      // link with its token is sent in each case.
      const account = state.equity.accountOf(client);
      const mobileUrl = `${outside}/equity/stocks?token=${state.equity.tokenFor(client)}`;
      return { ...yes(account ? recordOf(client, account.status) : null), mobileUrl };
    }),
    no,
  ),

  [`${under}/get-ipo`]: takes(
    json(who),
    forClient('arnId', 'clientId', (client, { state: { equity: partner } }) =>
      yes(partner.issues.map((issue) => issueOf(issue, partner.accountOf(client)))),
    ),
    no,
  ),
  [`${under}/fetch-ipo-transactions`]: takes(
    json(who),
    forTrader(({ bids }) =>
      yes(bids.map((bid) => ({ ipo_bid_details: bidOf(bid), ipo_details: windowOf(bid.issue) }))),
    ),
    no,
  ),
  [`${under}/ipo-transaction/add`]: takes(
    bid,
    forTrader((account, { fields, state }) => {
      const issue = state.equity.issues.find(({ symbol }) => symbol === fields.text('symbol'));
      if (!issue) return no('There is no such issue.');
      const quantity = fields.number('quantity');
      const isCutOff = fields.text('atCutOff') === 'true';
      // The cut-off price is reckoned as the top of the issue's range, so 10 shares with a
      // maxPrice of 150 make a bid of 1500.
      const price = isCutOff ? issue.maxPrice : fields.number('price');
      // At cut-off the request carries a null amount, so there is nothing to compare. Otherwise a
      // small tolerance absorbs floating point error: 3 × 1.1 comes to 3.3000000000000003, which
      // must still match 3.3.
      const isSum = isCutOff || Math.abs(fields.number('amount') - quantity * price) < 0.01;
      const reason = isSum ? account.faultOfBid(issue, quantity, price) : 'The amount is not that of the shares.';
      // Returns before account.bid is called, so a failed bid is reported to the client but not
      // placed.
      if (reason) return yes({ symbol: issue.symbol, status: 'failed', reason });
      return yes(bidOf(account.bid(issue, quantity, quantity * price)));
    }),
    no,
  ),
  [`${under}/ipo-transaction/cancel`]: takes(
    json({ ...who, symbol: text, bidReferenceNumber: text }),
    forTrader(({ bids }, { fields }) => {
      const bid = bids.find(({ reference }) => reference === fields.text('bidReferenceNumber'));
      // The optional read makes an unknown reference fail here as well. A bid already cancelled no
      // longer has the status "success", so a second cancel is refused.
      if (bid?.status !== 'success') return no('There is no such bid.');
      // Changes the bid that was found, not a copy, so fetch-ipo-transactions reports the new
      // status.
      bid.status = 'cancelled';
      return yes(null, 'Your bid has been cancelled.');
    }),
    no,
  ),

  [`${under}/get-fabits-investor-holding`]: takes(
    json(who),
    forTrader(({ client, holdings }) =>
      yes(
        holdings.map((asset) => ({
          _id: `${client.id}-${symbolOf(asset)}`,
          nsetradingsymbol: symbolOf(asset),
          exchangesegment1: asset.kind,
          holdingquantity: asset.quantity,
          closeprice: priceOf(asset),
          price: Math.round((asset.cost / asset.quantity!) * 100) / 100,
          updatedAt: `${dayjs().subtract(1, 'day').format('YYYY-MM-DD')}T15:30:00+05:30`,
        })),
      ),
    ),
    no,
  ),
  [`${under}/fetch-bs-orders`]: takes(
    json(who),
    forTrader(({ orders }) =>
      yes({
        data: orders.map(({ symbol, number, placed, price, quantity, status, reason }) => ({
          trdSym: symbol,
          nOrdNo: number,
          ordDtTm: exchangeTime(placed),
          prc: price,
          qty: quantity,
          ordSt: status,
          rejRsn: reason,
        })),
      }),
    ),
    no,
  ),
  [`${under}/get-charges-and-taxes`]: takes(
    json({ ...sale, orderType: oneOf('L', 'M'), price: orEmpty(decimal) }),
    forTrader(({ holdings }, { fields }) => {
      const asset = holdings.find((held) => symbolOf(held) === fields.text('nsetradingsymbol'));
      const price = fields.text('orderType') === 'L' ? fields.number('price') : asset && priceOf(asset);
      // NaN stands in for a missing price, as when a market order names a share that is not held;
      // NaN is not above zero, so the next line refuses it. With a price, 10 shares at 250.5 give
      // charges on 2505. A limit order needs no holding here.
      const turnover = fields.number('quantity') * (price ?? NaN);
      return turnover > 0 ? yes({ data: chargesOf(turnover) }) : no('Please give a quantity and a price.');
    }),
    no,
  ),
  [`${under}/place-sell-order`]: takes(
    json({ ...sale, orderType: oneOf('L', 'MKT'), price: decimal, amo: oneOf('YES', 'NO') }),
    forTrader(sell),
    no,
  ),
  [`${under}/cancel-order`]: takes(
    json({ ...who, am: oneOf('YES'), on: text, ts: text }),
    forTrader(({ orders }, { fields }) => {
      const order = orders.find(({ number }) => number === fields.text('on'));
      if (order?.status !== 'open') return no('This order is no longer open.');
      // Sets status and reason together, since fetch-bs-orders sends both to the client.
      Object.assign(order, { status: 'cancelled', reason: 'Cancelled by you.' });
      return yes(null, 'Your order has been cancelled.');
    }),
    no,
  ),

  [`${under}/refresh-rms-data`]: takes(
    json(who),
    forTrader(({ opening, paidIn, paidOut, cash }) =>
      yes({
        availableCash: cash,
        availableMargin: cash,
        openingBalance: opening,
        payInAmount: paidIn,
        payOutAmount: paidOut,
        usedMargin: 0,
        withdrawalAmount: cash,
      }),
    ),
    no,
  ),
  [`${under}/payout`]: takes(
    json({ ...who, amount: number }),
    forTrader((account, { fields }) => {
      const amount = fields.number('amount');
      if (!(amount > 0)) return no('Please enter an amount.');
      // The limit is the exact cash, while the message rounds it down: with 1250.75 the client
      // reads 1,250, yet may withdraw the full 1250.75.
      if (amount > account.cash) return no(`You can withdraw up to ₹${grouped(Math.floor(account.cash))}.`);
      account.payouts.push(amount);
      return yes(null, 'Your money is on its way.');
    }),
    no,
  ),
  [`${under}/get-order-id`]: takes(
    json({ ...who, amount: number, paymentMode: oneOf('upi', 'netbanking') }),
    forTrader((account, { fields }) => {
      const amount = fields.number('amount');
      if (!(amount > 0)) return no('Please enter an amount.');
      // Only starts a payment and hands back its order id; the distributor and client ids come
      // from the account and not from the request.
      const { orderId } = account.startPayment(amount);
      return yes({ orderId, arnId: account.client.distributor, clientId: account.client.id });
    }),
    no,
  ),
};
