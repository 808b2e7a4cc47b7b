import type { Reporter, TestCase } from '@playwright/test/reporter';

import { endpoints } from '../server/routes';

import { visits } from './visits';

/** Endpoints of investors who order through another exchange than the visitor: they have journeys of their own. */
const unasked = [
  '/api/robo-advisory/check-icex-access',
  '/api/robo-advisory/registration-new-icex',
  '/api/transact-online/icex-scheme-details-for-report',
  '/api/transact-online/place-addtional-purchase-order-from-report',
  '/api/nse-api/nse-client-product-info-new',
  '/api/nse-api/additional-purchase-order-nse',
];

/** Fails a run in which all visits were made and some endpoint of the platform was not asked. */
export default class EveryEndpoint implements Reporter {
  private readonly asked = new Set(unasked);
  private made = 0;

  onTestEnd({ annotations }: TestCase) {
    const asked = annotations.filter(({ type }) => type === 'asked');
    for (const { description = '' } of asked) this.asked.add(description);
    if (asked.length) this.made++;
  }

  async onEnd() {
    const missed = Object.keys(endpoints).filter((name) => !this.asked.has(name.replace('GET ', '')));
    if (this.made < Object.keys(visits).length || !missed.length) return undefined;
    console.log(`No visit of e2e/visits.ts meets ${missed.join(', ')}.`);
    return { status: 'failed' as const };
  }
}
