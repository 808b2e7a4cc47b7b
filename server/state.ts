import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

import { sampleAssets, sampleCreditLines, samplePolicies } from './data/assets';
import { sampleDistributors } from './data/distributors';
import { heldAwayFolios, manyFolios, sampleGoals } from './data/holdings';
import { bankAccounts, type BankAccount } from './data/mandates';
import { sampleNotifications } from './data/notifications';
import { newClient, sampleClients, type Client, type Exchange } from './data/people';
import { sampleRegistrations } from './data/registrations';
import { MfuDesk } from './mfu/desk';
import { KycProvider } from './kyc/provider';
import { Portfolio } from './money/portfolio';
import { Onboarding } from './onboarding/onboarding';
import { OrderBook } from './orders/book';
import { MandateBook } from './orders/mandates';
import { EquityPartner } from './partners/equity';
import { LendingPartner } from './partners/lending';
import { Broker } from './partners/broker';
import { LoanDesk } from './partners/loans';
import { ownFirm, type OwnBrand } from './ownFirm';
import { Phones } from './phones';

/** The sample platform sends the same one-time password to everybody. */
const oneTimePassword = '123456';
const oneTimeLifetime = 10 * 60_000;
const resetLifetime = 3600_000;
const linkLifetime = 7 * 24 * 3600_000;

/** Letters of the shortest password that the platform takes. */
export const shortestPassword = 6;

/** Everything that one server remembers. Tests read and change it freely. */
export class State {
  readonly distributors = sampleDistributors();
  readonly clients = sampleClients();
  readonly registrations = sampleRegistrations();
  readonly kyc = new KycProvider(this.clients);
  readonly phones = new Phones();
  readonly portfolio = new Portfolio();
  readonly orders = new OrderBook(this.portfolio);
  readonly mandates = new MandateBook();
  readonly onboarding = new Onboarding(this.registrations, this.mandates);
  /** What clients hold elsewhere, as far as they have sent their statements. It is no part of the family's funds. */
  readonly heldAway = new Portfolio([]);
  readonly mfu = new MfuDesk(this.orders);
  readonly assets = structuredClone(sampleAssets);
  readonly policies = structuredClone(samplePolicies);
  readonly creditLines = structuredClone(sampleCreditLines);
  readonly lending = new LendingPartner(this.clients);
  readonly loans = new LoanDesk(this.portfolio, this.creditLines);
  readonly broker = new Broker();
  readonly equity = new EquityPartner(this.clients, this.assets);
  readonly goals = structuredClone(sampleGoals);
  readonly notifications = sampleNotifications();
  /** An offer and a client who has a folio for it. */
  readonly offerFolios = new Set<string>();
  private readonly secret = randomBytes(32);
  private readonly changes = new Map<string, number>();
  private readonly oneTimePasswords = new Map<string, number>();
  private readonly resets = new Map<string, { client: Client; expires: number }>();
  private readonly startedAt = Date.now();

  /** @param version the app's current version, as the stores would have it */
  constructor(public version: string) {}

  /** The sample families are those of whatever distributor the app is built for. Its own app bears its name, too. */
  belongTo(brand: OwnBrand) {
    const { arnID, arnNumber, appType } = brand;
    const id = Number(arnID);
    const distributor = this.distributor(id) ?? this.distributors[0];
    for (const client of this.clients) if (client.distributor === distributor.id) client.distributor = id;
    for (const known of this.registrations) if (known.member === distributor.arn) known.member = arnNumber;
    Object.assign(distributor, appType !== 'common' && ownFirm(distributor, brand), { id, arn: arnNumber });
  }

  distributor(id: number) {
    return this.distributors.find((distributor) => distributor.id === id);
  }

  client(distributor: number, id: string) {
    return this.clients.find((client) => client.distributor === distributor && client.id === id);
  }

  /** The client who signs in with this user name or e-mail address. */
  account(userName: string) {
    const name = userName.trim().toLowerCase();
    return this.clients.find((client) => client.userName.toLowerCase() === name || client.email === name);
  }

  /** Whose money this client sees: the head of a family everybody's, the others their own. */
  membersFor(client: Client) {
    if (client.place !== 'Family Head') return [client];
    return this.clients.filter(
      ({ distributor, family }) => distributor === client.distributor && family === client.family,
    );
  }

  familyOf({ distributor, family }: Client) {
    return this.clients.filter((client) => client.distributor === distributor && client.family === family);
  }

  /** Under whose names this client may order through the exchange, each registration by itself. */
  registrationsFor(client: Client, exchange: Exchange) {
    return this.membersFor(client).flatMap(({ id }) =>
      this.registrations.filter((registration) => registration.client === id && registration.exchange === exchange),
    );
  }

  /** The bank accounts that BSE and ICEX know of this client. */
  accountsOf({ id }: Pick<Client, 'id'>): BankAccount[] {
    const given = this.registrations.filter(({ client, exchange }) => client === id && exchange !== 'NSE');
    return [...bankAccounts.filter(({ client }) => client === id), ...given.flatMap(({ account }) => account ?? [])];
  }

  foliosOf(members: Client[]) {
    return this.portfolio.folios.filter((folio) => members.some(({ id }) => id === folio.client));
  }

  /** The liquid fund from which this client may draw money at once. */
  instantFolioOf(client: Client) {
    return this.foliosOf([client]).find(({ instant }) => instant);
  }

  /** Buys more of the client's first fund, as an order from elsewhere would. */
  invest(client: Client, amount: number) {
    this.portfolio.buy(this.foliosOf([client])[0], amount);
    this.touch(client);
  }

  /** Reads a client's statement; false when it is not this client's. */
  takeStatement(client: Client) {
    const folios = heldAwayFolios.filter((folio) => folio.client === client.id);
    if (!this.heldAway.folios.some((folio) => folio.client === client.id)) this.heldAway.add(folios);
    return folios.length > 0;
  }

  /** Makes this client a holder of very many folios. */
  addHoldings(client: Client, { folios, transactions }: { folios: number; transactions: number }) {
    this.portfolio.add(manyFolios(client.id, 90_000_001, folios, transactions));
    this.touch(client);
  }

  addClient(person: Omit<Parameters<typeof newClient>[0], 'id'>) {
    const id = String(Math.max(...this.clients.map((client) => Number(client.id))) + 1);
    const client = newClient({ ...person, id });
    this.clients.push(client);
    return client;
  }

  /** Signs every phone of this client out. */
  signOut(client: Client) {
    client.signedOutAt = Math.floor(Date.now() / 1000);
    this.phones.signOut(client);
  }

  sendOneTimePassword(purpose: string) {
    this.oneTimePasswords.set(purpose, Date.now() + oneTimeLifetime);
    return oneTimePassword;
  }

  /** It holds until it expires, since an app that lost the reply sends it again. */
  isOneTimePassword(purpose: string, typed: string) {
    return typed === oneTimePassword && (this.oneTimePasswords.get(purpose) ?? 0) > Date.now();
  }

  startReset(client: Client) {
    const token = randomBytes(18).toString('base64url');
    this.resets.set(token, { client, expires: Date.now() + resetLifetime });
    return token;
  }

  clientOfReset(token: string) {
    const reset = this.resets.get(token);
    return reset && reset.expires > Date.now() ? reset.client : undefined;
  }

  resetPassword(token: string, password: string) {
    const client = this.clientOfReset(token);
    if (!client) return false;
    client.password = password;
    this.signOut(client);
    this.resets.delete(token);
    return true;
  }

  /** When this client's figures last changed, in milliseconds. */
  changedAt({ family }: Client) {
    return this.changes.get(family) ?? this.startedAt;
  }

  /** Phones that ask from now on learn that this client's figures are newer than theirs. */
  touch({ family }: Client) {
    this.changes.set(family, Date.now());
  }

  linkToken(client: Client, expires = Date.now() + linkLifetime) {
    return `${expires}.${this.seal(client, expires)}`;
  }

  isLinkTokenValid(client: Client, token: string) {
    const [expires, seal] = token.split('.');
    const given = Buffer.from(seal ?? '');
    const right = Buffer.from(this.seal(client, Number(expires)));
    return given.length === right.length && timingSafeEqual(given, right) && Number(expires) > Date.now();
  }

  private seal({ distributor, id }: Client, expires: number) {
    return createHmac('sha256', this.secret).update(`${distributor}.${id}.${expires}`).digest('base64url');
  }
}
