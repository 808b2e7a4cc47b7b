import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import { grouped } from '../money/amounts';
import { isOutFlow } from '../money/portfolio';
import { form, text, who } from '../takes';

/** The instant-withdrawal service: a liquid fund that the client draws on like a bank account. */
export const vendrel: Endpoints = {
  '/api/vendrel-api/client-atm-info-new': takes(
    form(who),
    forClient('arnId', 'clientId', (client, { state, outside }) => {
      const folio = state.instantFolioOf(client);
      if (!folio) return accepted({ vendrel: 0 });
      const page = (name: string) => `${outside}/vendrel/${name}?arn=${client.distributor}&client=${client.id}`;
      return accepted({
        vendrel: 1,
        name: client.name,
        totalAmt: grouped(state.portfolio.holding(folio).value),
        atm_url: page('withdraw'),
        passbook_url: page('passbook'),
        folio: folio.number,
      });
    }),
  ),

  '/api/vendrel-api/get-passbook': takes(
    form({ ...who, folio: text }),
    forClient('arnId', 'clientId', (client, { fields, state }) => {
      const folio = state.instantFolioOf(client);
      if (folio?.number !== fields.text('folio')) return refused('This folio is not part of Vendrel.');
      const entries = folio.transactions.map((transaction) => ({
        trans_type: isOutFlow(transaction) ? 'Redemption' : 'Purchase',
        amount: grouped(transaction.amount),
        payment_status: 1,
        insert_time: transaction.date.format('DD MMM YYYY'),
      }));
      return accepted(entries.reverse());
    }),
  ),
};
