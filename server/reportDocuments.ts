import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { Fields } from './fields';
import { grouped } from './money/amounts';
import { figuresOf } from './money/figures';
import { taxYearOf } from './money/taxYear';
import { pdf } from './pdf';
import type { State } from './state';

/** Reports as documents, which the app opens in the phone's browser. */
export function addReportDocuments(outside: FastifyInstance, state: State) {
  outside.get('/reports/mutual-funds.pdf', async (request, reply) => {
    const query = new Fields(request.query as Record<string, string>);
    const client = state.client(query.number('arn'), query.text('client'));
    const rows = (client ? state.membersFor(client) : []).map((member) => {
      const { invested, value } = figuresOf(state.portfolio, state.foliosOf([member]));
      return [member.name.slice(0, 28), `₹${grouped(invested)}`, `₹${grouped(value)}`];
    });
    return reply
      .type('application/pdf')
      .send(pdf('Mutual fund report', [['Member', 'Investment cost', 'Current value'], ...rows]));
  });

  const taxRows = (query: Fields) => {
    const client = state.client(query.number('arn'), query.text('client'));
    return (client ? state.foliosOf([client]) : [])
      .map((folio) => ({ folio, ...taxYearOf(state.portfolio, folio, query.number('year')) }))
      .filter(({ bought, sold }) => bought.plus(sold).gt(0))
      .map(({ folio, bought, sold, gain }) => [folio.scheme.name, ...[bought, sold, gain].map(grouped)]);
  };
  const sheet =
    (...columns: number[]) =>
    async (request: FastifyRequest, reply: FastifyReply) => {
      const query = new Fields(request.query as Record<string, string>);
      const year = `${query.text('year')}-${query.number('year') + 1}`;
      const rows = [['Scheme', 'Bought', 'Sold', 'Gain'], ...taxRows(query)].map((row) => columns.map((at) => row[at]));
      if (request.url.includes('.xls')) {
        return reply.type('application/vnd.ms-excel').send(rows.map((row) => row.join('\t')).join('\n'));
      }
      const short = rows.slice(0, 35).map(([scheme, ...amounts]) => [scheme.slice(0, 28), ...amounts]);
      return reply.type('application/pdf').send(pdf(`Financial year ${year}`, short));
    };
  outside.get('/reports/tax-package.pdf', sheet(0, 1, 2));
  outside.get('/reports/tax-package.xls', sheet(0, 1, 2, 3));
  outside.get('/reports/capital-gain.pdf', sheet(0, 2, 3));
}
