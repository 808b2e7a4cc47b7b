import { randomBytes } from 'node:crypto';

import dayjs from 'dayjs';

import { lendingMaster, lendingSchemes, type LendingScheme } from '../data/lending';
import type { Client } from '../data/people';

interface Payment {
  orderId: string;
  amount: number;
  paymentType: 'PayIn' | 'PayOut';
  /** A payment into the wallet waits for the investor on the bank's page. */
  isPaid?: boolean;
  createdAt: Date;
}

interface CartItem {
  _id: string;
  scheme: LendingScheme;
  amount: number;
  auto_renew: boolean;
  addedBy: 'INVESTOR' | 'CHANNEL_PARTNER';
}

interface Investment {
  scheme_id: string;
  scheme: LendingScheme;
  amount: number;
  auto_renew: boolean;
  opened: Date;
}

const monthsAgo = (months: number) => dayjs().subtract(months, 'month').toDate();

/** Milliseconds that the partner's bank needs for a withdrawal. */
const bankTime = 15_000;

const documentTypes = Object.keys(lendingMaster.investorDocumentTypes);

const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);

/** What one client has with the lending partner. Stored are facts; totals are worked out. */
export class LendingAccount {
  readonly documents = new Set<string>();
  isAuthorised = false;
  readonly payments: Payment[] = [];
  readonly cart: CartItem[] = [];
  readonly investments: Investment[] = [];
  private lastNumber = 0;

  constructor(
    readonly client: Client,
    readonly registration: Record<string, unknown>,
  ) {}

  get kycDone() {
    return documentTypes.every((type) => this.documents.has(type));
  }

  private number() {
    return `${this.client.id}${String(++this.lastNumber).padStart(4, '0')}`;
  }

  statusOf({ paymentType, isPaid, createdAt }: Payment) {
    if (paymentType === 'PayOut') return Date.now() - createdAt.getTime() < bankTime ? 'PENDING' : 'SUCCESS';
    if (isPaid === undefined) return 'CREATED';
    return isPaid ? 'SUCCESS' : 'FAILED';
  }

  total(type: Payment['paymentType']) {
    const counted = this.payments.filter(({ paymentType, isPaid }) => paymentType === type && isPaid !== false);
    return sumOf(counted.filter((payment) => this.statusOf(payment) !== 'CREATED').map(({ amount }) => amount));
  }

  figuresOf({ scheme, amount, opened, ...investment }: Investment) {
    const expected = Math.round((amount * scheme.expected_roi) / 100);
    const months = Math.min(dayjs().diff(opened, 'month'), scheme.tenure);
    return {
      ...investment,
      platform: scheme.platform,
      is_closed: months === scheme.tenure,
      total_investment: amount,
      expected_returns: expected,
      actual_returns: Math.round((expected * months) / scheme.tenure),
      tenure: scheme.tenure,
      net_roi: scheme.annualized_yield,
      open_date: dayjs(opened).format('YYYY-MM-DD'),
      maturity_date: dayjs(opened).add(scheme.tenure, 'month').format('YYYY-MM-DD'),
    };
  }

  /** An investment that has matured comes back with its return. */
  get balance() {
    const matured = this.investments.map((one) => this.figuresOf(one)).filter(({ is_closed }) => is_closed);
    const returned = sumOf(matured.map((one) => one.total_investment + one.actual_returns));
    return this.total('PayIn') - this.total('PayOut') - sumOf(this.investments.map(({ amount }) => amount)) + returned;
  }

  pay(paymentType: Payment['paymentType'], amount: number, createdAt = new Date()) {
    const payment: Payment = { orderId: `LD${this.number()}`, amount, paymentType, createdAt };
    this.payments.unshift(payment);
    return payment;
  }

  add(scheme: LendingScheme, amount: number, auto_renew: boolean, addedBy: CartItem['addedBy'] = 'INVESTOR') {
    this.cart.push({ _id: `cart-${this.number()}`, scheme, amount, auto_renew, addedBy });
  }

  remove(id: string) {
    const place = this.cart.findIndex(({ _id }) => _id === id);
    return place >= 0 && this.cart.splice(place, 1).length > 0;
  }

  invest({ scheme, amount, auto_renew }: Omit<CartItem, '_id' | 'addedBy'>, opened = new Date()) {
    this.investments.unshift({ scheme_id: `FM${this.number()}`, scheme, amount, auto_renew, opened });
  }
}

/** The lending partner's books. */
export class LendingPartner {
  readonly accounts = new Map<string, LendingAccount>();
  private readonly mails = new Map<string, LendingAccount>();

  constructor(clients: Client[]) {
    const sample = (userName: string) => clients.find((client) => client.userName === userName)!;
    this.addInvested(sample('investor'));
    this.register(sample('aditya'), recordOf(sample('aditya'), 'Male', 'Single')).documents.add('pan_card');
    const waiting = this.register(sample('tanvi'), recordOf(sample('tanvi'), 'Female', 'Single'));
    for (const type of documentTypes) waiting.documents.add(type);
  }

  private addInvested(client: Client) {
    const [half, one, two] = lendingSchemes;
    const account = this.register(client, recordOf(client, 'Male', 'Married'));
    for (const type of documentTypes) account.documents.add(type);
    account.isAuthorised = true;
    account.pay('PayIn', 60000, monthsAgo(14)).isPaid = true;
    account.invest({ scheme: half, amount: 20000, auto_renew: false }, monthsAgo(13));
    account.pay('PayIn', 90000, monthsAgo(9)).isPaid = true;
    account.invest({ scheme: one, amount: 50000, auto_renew: true }, monthsAgo(8));
    account.invest({ scheme: two, amount: 25000, auto_renew: false }, monthsAgo(3));
    account.pay('PayOut', 10000, monthsAgo(2));
    account.add(one, 40000, false, 'CHANNEL_PARTNER');
  }

  accountOf = (client: Client) => this.accounts.get(client.id);

  register(client: Client, registration: Record<string, unknown>) {
    const account = new LendingAccount(client, registration);
    this.accounts.set(client.id, account);
    return account;
  }

  /** Asks the investor by mail for a yes; the token opens the page for it. */
  mail(account: LendingAccount) {
    const token = randomBytes(18).toString('base64url');
    this.mails.set(token, account);
    return token;
  }

  confirm(token: string) {
    const account = this.mails.get(token);
    if (account) account.isAuthorised = true;
    return account !== undefined;
  }

  payment(orderId: string) {
    return [...this.accounts.values()].flatMap(({ payments }) => payments).find((one) => one.orderId === orderId);
  }
}

const bank = {
  bank_name: 'Konkan Navkar Bank, Malleshwaram, Bengaluru',
  account_number: '123456789012',
  ifsc_code: 'KNVB0001042',
};

/** What the platform knows of a client beforehand. */
export function knownOf(client: Client) {
  const [, address, city, pin] = /^(.*), (\D+?) (\d{6})$/.exec(client.address) ?? ['', client.address, '', ''];
  return {
    name: client.name,
    mobile: client.mobile,
    email: client.email,
    DOB: dayjs(client.born).format('DD/MM/YYYY'),
    pan: client.pan,
    aadhar: '',
    homeAddress: { homeAddress: address, homeCity: city, homePin: pin },
    bankDetailArray: [{ bankName: bank.bank_name, bankAccount: bank.account_number, bankIfsc: bank.ifsc_code }],
  };
}

function recordOf(client: Client, gender: string, marital_status: string) {
  const { name, mobile, email, DOB, pan, homeAddress } = knownOf(client);
  return {
    full_name: name,
    email,
    mobile_number: mobile,
    gender,
    date_of_birth: DOB,
    marital_status,
    annual_income: 1800000,
    address_line_1: homeAddress.homeAddress,
    landmark: 'Opposite the temple tank',
    city: homeAddress.homeCity,
    state: 'Karnataka',
    country: 'India',
    pin: homeAddress.homePin,
    pan,
    aadhar: '500012340104',
    ...bank,
    account_type: 'Savings',
  };
}
