import type { Client } from '../data/people';

const zero = { account_balance: 0, invested_value: 0, current_value: 0, realized_pl: 0, unrealized_pl: 0 };

/** The broker for shares of the United States, as far as the platform knows of it. */
export class Broker {
  private readonly accounts = new Map<string, ({ display_tag: string } & typeof zero)[]>([
    [
      '310401',
      [
        {
          display_tag: 'Long term',
          account_balance: 812.4,
          invested_value: 6400,
          current_value: 7912.35,
          realized_pl: 120.5,
          unrealized_pl: 1512.35,
        },
        {
          display_tag: 'Tanvi',
          account_balance: 95.15,
          invested_value: 1500,
          current_value: 1444.2,
          realized_pl: 0,
          unrealized_pl: -55.8,
        },
      ],
    ],
  ]);

  accountsOf = ({ id }: Client) => this.accounts.get(id);

  /** 0 is without the identity check. */
  stageOf = ({ id }: Client) => (this.accounts.has(id) ? 1 : 0);

  open(client: string) {
    if (!this.accounts.has(client)) this.accounts.set(client, [{ display_tag: 'First', ...zero }]);
  }
}
