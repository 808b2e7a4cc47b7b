import { describe, expect, test } from 'vitest';

import type { ExchangeSetting } from '@/shared/invest/waysToInvest';

import { mutualFundRoad, roadInto } from './mutualFundRoad';

const open: ExchangeSetting = { mayOrder: true, mayRedeem: true, isActive: true };
const shut = { ...open, mayOrder: false };
const resting = { ...open, isActive: false, restReason: 'Your nominee is missing.' };
const settings = { BSE: open, NSE: open, ICEX: open };
const mfu = { mayOrder: true, mayRedeem: true };

const refusal = (text: string) => ({ fault: { title: 'Message', alert: expect.stringContaining(text) } });

describe('the road of a tap on "Mutual Fund"', () => {
  test.each([
    ['BSE', settings, undefined, { opens: 'BSE', with: open }],
    ['BSE', settings, mfu, 'choice'],
    ['BSE', { BSE: shut }, undefined, refusal('is not enabled to you')],
    ['BSE', { NSE: open }, mfu, refusal('Data not found')],
    ['BSE', undefined, undefined, refusal('Data not found')],
    ['NSE', { NSE: resting }, undefined, refusal('Your nominee is missing.')],
    ['NSE', { NSE: resting }, mfu, 'choice'],
    ['NSE', { NSE: { ...open, isActive: false } }, undefined, refusal('is not enabled to you')],
    ['ICEX', settings, mfu, { opens: 'ICEX', with: open }],
    ['', settings, mfu, 'choice'],
    ['', settings, undefined, { fault: expect.stringContaining('You have not alloted any exchange.') }],
  ] as const)('login %s, settings %j, MFU %j', (exchange, known, status, road) =>
    expect(mutualFundRoad(exchange, known, status)).toEqual(road),
  );

  test('whoever chooses a resting NSE hears the common refusal', () =>
    expect(roadInto('NSE', resting)).toEqual(refusal('is not enabled to you')));
});
