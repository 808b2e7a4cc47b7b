import { expect, it } from 'vitest';

import type { Question } from '@/api/questions';

import { assetDetails } from './assets/details';
import { holdingsOf } from './assets/holdings';
import { myGoals } from './goals/goals';
import { heldAwayTransactions } from './heldAway/heldAway';
import { folioData } from './member/folios';
import { folioSummaryOf } from './parts/folio';
import { liveSIPsOf } from './portfolio/liveSIP';
import { pAndLSummaryOf } from './portfolio/pAndL';
import { transactionsOf } from './portfolio/transactions';
import { upcomingEventsOf } from './portfolio/upcomingEvents';

it.each<[string, Question<unknown>]>([
  ['live SIPs', liveSIPsOf('1')],
  ['transactions', transactionsOf('1', '0')],
  ['upcoming events', upcomingEventsOf('1')],
  ['profit and loss', pAndLSummaryOf('1', '2024-03-05')],
  ['shares', holdingsOf(assetDetails.investment.EquityDetail, '1')],
  ['folios', folioData('1').question],
  ['transactions elsewhere', heldAwayTransactions('1', folioSummaryOf({}))],
  ['goals', myGoals().question],
])('a reply that leaves out the %s, or its yes or no, does not say that there are none', (_, { read }) => {
  expect(read({ status: true })).toBeUndefined();
  expect(read({ data: [] })).toBeUndefined();
});
