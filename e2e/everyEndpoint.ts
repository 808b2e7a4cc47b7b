import type { Reporter, TestCase } from '@playwright/test/reporter';

import { endpoints } from '../server/routes';

import { visits } from './visits';

/** Endpoints that wait for their first screen, and those with which ICEX does what BSE does. */
const unasked = [
  '/kestraN/mutual-fund/bse/moh-master',
  '/api/robo-advisory/check-icex-access',
  '/api/robo-advisory/registration-new-icex',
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
