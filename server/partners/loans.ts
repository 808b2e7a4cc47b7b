import { randomBytes } from 'node:crypto';

import dayjs from 'dayjs';

import type { CreditLine } from '../data/assets';
import type { Client } from '../data/people';
import { figuresOf } from '../money/figures';
import type { Portfolio } from '../money/portfolio';

interface LoanClient {
  client: string;
  since: string;
  /** The lender has checked who it is. */
  isChecked: boolean;
}

interface Movement {
  client: string;
  kind: 'Withdrawal' | 'Payment';
  amount: number;
  at: string;
  number: string;
}

const lender = 'Mahanadi Finance Ltd';

/** The lender's side of loans against funds. Its credit lines are those of the wealth report. */
export class LoanDesk {
  private readonly known: LoanClient[] = [
    { client: '310401', since: '2025-11-03', isChecked: true },
    { client: '310403', since: '2026-12-01', isChecked: false },
    { client: '310404', since: '2026-12-10', isChecked: true },
  ];
  private readonly movements: Movement[] = [
    { client: '310401', kind: 'Withdrawal', amount: 150000, at: this.before(40), number: 'MF70021' },
    { client: '310401', kind: 'Payment', amount: 30000, at: this.before(12), number: 'MF70388' },
  ];
  /** References of one-time passwords that came back. */
  readonly verified = new Set<string>();
  private readonly tokens = new Map<string, string>();

  constructor(
    private readonly portfolio: Portfolio,
    private readonly lines: CreditLine[],
  ) {}

  find({ id }: Client) {
    return this.known.find(({ client }) => client === id);
  }

  register({ id }: Client) {
    if (!this.known.some(({ client }) => client === id)) {
      this.known.push({ client: id, since: dayjs().format('YYYY-MM-DD'), isChecked: false });
    }
  }

  /** Half of what the pledged folios are worth may be drawn. */
  check(client: Client) {
    const known = this.find(client);
    if (!known || known.isChecked) return;
    known.isChecked = true;
    const folios = this.portfolio.folios.filter((folio) => folio.client === client.id).slice(0, 1);
    this.lines.push({
      client: client.id,
      lender,
      number: `LAMF-2${client.id.slice(-4)}`,
      rate: 10.5,
      limit: Math.round(this.worth(folios.map(({ number }) => number)) / 2000) * 1000,
      drawn: 0,
      interestDue: 0,
      chargesDue: 0,
      folios: folios.map(({ number }) => number),
    });
  }

  lineOf({ id }: Client) {
    return this.lines.find(({ client }) => client === id);
  }

  worth(folios: string[]) {
    const pledged = this.portfolio.folios.filter(({ number }) => folios.includes(number));
    return Number(figuresOf(this.portfolio, pledged).value);
  }

  /** Money out of the line and back into it; false for what the lender would refuse. */
  move(client: Client, kind: Movement['kind'], amount: number) {
    const line = this.lineOf(client);
    const most = line && (kind === 'Withdrawal' ? line.limit - line.drawn : line.drawn);
    if (!line || !most || !Number.isInteger(amount) || amount <= 0 || amount > most) return false;
    line.drawn += kind === 'Withdrawal' ? amount : -amount;
    const number = `MF${71000 + this.movements.length}`;
    this.movements.unshift({ client: client.id, kind, amount, at: dayjs().toISOString(), number });
    return true;
  }

  log({ id }: Client, from: string, to: string) {
    return this.movements.filter(({ client, at }) => {
      const day = dayjs(at).format('YYYY-MM-DD');
      return client === id && day >= from && day <= to;
    });
  }

  tokenFor({ id }: Client) {
    const token = randomBytes(12).toString('base64url');
    this.tokens.set(token, id);
    return token;
  }

  /** Whose token it is. It opens one page; the forms on that page carry a new one. */
  useToken(token: string) {
    const client = this.tokens.get(token);
    this.tokens.delete(token);
    return client;
  }

  private before(days: number) {
    return dayjs().subtract(days, 'day').hour(11).minute(20).toISOString();
  }
}
