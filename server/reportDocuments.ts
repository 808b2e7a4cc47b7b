import type { FastifyInstance } from 'fastify';

import { Fields } from './fields';
import { grouped } from './money/amounts';
import { figuresOf } from './money/figures';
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
}
