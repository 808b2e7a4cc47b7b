import { nseMandates, sampleMandate, sampleMandates, type BankAccount, type Mandate } from '../data/mandates';
import type { Registration } from '../data/registrations';
import type { Fields } from '../fields';
import { grouped } from '../money/amounts';

import { readDay } from './calendar';

const limits = { least: 500, most: 5_000_000 };

/** The mandates of all client codes: asked for, signed by the client, approved. */
export class MandateBook {
  private readonly mandates = sampleMandates();
  readonly atNSE = nseMandates();
  private lastId = 7742000;

  of(code: string) {
    return this.mandates.filter((mandate) => mandate.code === code);
  }

  /** From which of them instalments may be paid; some are still with the bank. */
  payableFor(code: string) {
    return this.of(code).filter(({ status }) => status === 'APPROVED' || status === 'pending');
  }

  /** Where the app has no screen to ask for a mandate, one comes with the registration. */
  openWith({ exchange, code, account }: Registration) {
    if (!account) return;
    const { bank, number, ifsc } = account;
    if (exchange === 'ICEX') this.mandates.push(sampleMandate(String(++this.lastId), code, [bank, number], 100_000));
    if (exchange === 'NSE') {
      this.atNSE[code] = [{ umrnNo: `${ifsc.slice(0, 4)}${code}`, mandate_end_date: '31-Dec-2099' }];
    }
  }

  /** A mandate that waits for its client's signature, or why the exchange asks no bank for it. */
  ask(fields: Fields, registrations: readonly Registration[], accounts: readonly BankAccount[]): string | Mandate {
    const code = fields.text('bse_client_code');
    const isKnown = registrations.some((known) => known.code === code && known.member === fields.text('bse_member_id'));
    if (!isKnown) return 'This client code is not registered under the member id.';

    const account = accounts.find(
      ({ number, ifsc, kind }) =>
        number === fields.text('bank_account_num') &&
        ifsc === fields.text('mandate_ifsc_code') &&
        kind === fields.text('mandate_ac_type'),
    );
    if (!account) return 'The bank account does not belong to the client.';

    const limit = fields.number('mandate_amount');
    if (!(limit >= limits.least && limit <= limits.most)) return 'A mandate is for ₹500 to ₹50 lakh.';

    const [from, to] = ['start', 'end'].map((end) => readDay(fields.text(`mandate_${end}_date`), 'YYYY-MM-DD'));
    if (!from || !to?.isAfter(from)) return 'The dates of the mandate are not correct.';

    const { bank, number } = account;
    const id = String(++this.lastId);
    const status = 'WAITING FOR CLIENT AUTHENTICATION';
    const mandate: Mandate = { id, code, bank, number, limit, from, to, status, type: 'E-Mandate' };
    this.mandates.unshift(mandate);
    return mandate;
  }

  waiting(id: string) {
    return this.mandates.find((mandate) => mandate.id === id && mandate.status === 'WAITING FOR CLIENT AUTHENTICATION');
  }
}

/** What a mandate is called where one is chosen. */
export const mandateName = ({ bank, number, limit }: Mandate) => `${bank} - ${number.slice(-4)} - ₹${grouped(limit)}`;
