import { randomBytes } from 'node:crypto';

import { halfway } from '../data/halfway';
import type { BankAccount } from '../data/mandates';
import type { Client, Exchange } from '../data/people';
import type { HoldingMode, Registration } from '../data/registrations';
import { Fields } from '../fields';
import type { MandateBook } from '../orders/mandates';

const nameOf = (fields: Fields) => ['clientId', 'panNo', 'type'].map((field) => fields.text(field)).join(' ');

/** A form's text as what it was before it was written into the form. */
function decode(text: string): unknown {
  if (!/^(true|false|[[{].*[\]}])$/s.test(text)) return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const day = 24 * 3600_000;

/** The distributor's own number with each exchange. */
const members = { BSE: '14021', NSE: '118042', ICEX: '77021', MFU: '118042' };

interface Mail {
  since: number;
  days: number;
  token: string;
  registration: Registration;
}

/** The way of each investor from no papers to the exchange's yes. */
export class Onboarding {
  private readonly steps = new Map<string, Record<string, unknown>>();
  private readonly mails = new Map<string, Mail>();
  private readonly confirmed = new Set<string>();

  constructor(
    private readonly registrations: Registration[],
    private readonly mandates: MandateBook,
  ) {
    this.saveStep(new Fields(Object.entries(halfway)));
  }

  /** Each field stays as the latest post that carried it left it. */
  saveStep(fields: Fields) {
    const sent = Object.entries(Object.fromEntries(fields.sent as [string, string][]));
    const decoded = Object.fromEntries(sent.map(([name, value]) => [name, decode(value)]));
    this.steps.set(nameOf(fields), { ...this.steps.get(nameOf(fields)), ...decoded });
  }

  step = (fields: Fields) => this.steps.get(nameOf(fields));

  isRegistered = (client: Client, exchange: Exchange) =>
    this.registrations.some((known) => known.client === client.id && known.exchange === exchange);

  /** The mail that BSE has sent to this client and that waits for a yes. */
  mailTo = (client: Client) => this.mails.get(client.id);

  private open(registration: Registration) {
    this.registrations.push(registration);
    this.mandates.openWith(registration);
  }

  /**
   * Opens the client's code. At BSE that waits for a yes behind its mail, where the token leads, unless the app's steps
   * have opted out of it.
   */
  register(client: Client, exchange: Exchange, holding: HoldingMode, account?: BankAccount) {
    const code =
      exchange === 'NSE' ? `5011${client.id}` : `${client.name.slice(0, 4).toUpperCase()}${client.id.slice(-4)}`;
    const application = exchange === 'NSE' ? { application: `7${client.id.slice(1)}` } : {};
    const registration = {
      exchange,
      client: client.id,
      code,
      member: members[exchange],
      holding,
      account,
      ...application,
    };
    const step = this.step(new Fields({ clientId: client.id, panNo: client.pan, type: 'BSE' }));
    if (exchange !== 'BSE' || step?.optOut) {
      this.open(registration);
      return undefined;
    }
    const token = randomBytes(18).toString('base64url');
    this.mails.set(client.id, { since: Date.now(), days: 5, token, registration });
    return token;
  }

  /** False when the mail no longer counts. */
  confirm(token: string) {
    const mail = [...this.mails.values()].find((known) => known.token === token);
    if (!mail || Date.now() > mail.since + mail.days * day) return false;
    this.mails.delete(mail.registration.client);
    this.confirmed.add(mail.registration.client);
    this.open(mail.registration);
    return true;
  }

  /** BSE goes on sending mails to whoever has just confirmed the first one. */
  isNew = (client: Client) => this.confirmed.has(client.id);
}
