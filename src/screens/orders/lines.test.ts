import { expect, test } from 'vitest';

import { bseSIPLine } from './buy/bsePlan';
import { lumpsumLine, offerLine } from './buy/draft';
import { icexSIPLine } from './buy/icexPlan';
import * as mfu from './mfu/lines';
import { quantityKinds as mfuKinds } from './mfu/quantity';
import { switchLine, transferLine } from './move/moveLine';
import * as nse from './nse/exit';
import { nseLumpsumLine, nseSIPLine } from './nse/purchase';
import { quantityKinds } from './parts/quantity';
import { redemptionLine, swpLine } from './sell/saleLine';

const typed = '1,500.50';
const rupees = { kind: quantityKinds[0], text: typed };
const units = { kind: quantityKinds[1], text: typed };
const mfuRupees = { kind: mfuKinds[0], text: typed };
const mfuUnits = { kind: mfuKinds[1], text: typed };

/** No more of an order than its line cannot be written without. */
const order = (own: object = {}) =>
  ({ scheme: {}, holding: {}, target: {}, member: {}, owner: { client: {} }, limits: {}, mode: {}, ...own }) as never;
const draft = order({ amount: typed });
const plan = order({ frequency: '', count: '12', row: {} });

test.each<[string, object]>([
  ['a purchase', lumpsumLine(order(), draft)],
  ['a new fund', offerLine(order(), draft, '')],
  ['a SIP on BSE', bseSIPLine(order(), draft, plan)],
  ['a SIP on ICEX', icexSIPLine(order(), draft, plan)],
  ['a redemption', redemptionLine(order({ quantity: rupees }))],
  ['an SWP of units', swpLine(order({ quantity: units }), plan)],
  ['a switch', switchLine(order(), '', units)],
  ['a transfer', transferLine(order(), 'stp', typed, plan)],

  ['a purchase on NSE', nseLumpsumLine(order(), draft)],
  ['a SIP on NSE', nseSIPLine(order(), draft, plan)],
  ['a redemption on NSE', nse.redemptionLine(order({ quantity: rupees }), order())],
  ['an SWP of units on NSE', nse.swpLine(order({ quantity: units }), plan, order())],
  ['a switch on NSE', nse.switchLine(order({ quantity: units }), order(), undefined)],
  ['an STP on NSE', nse.stpLine(order({ quantity: rupees }), order(), plan)],

  ['a purchase with MFU', mfu.purchaseLine(order({ amount: typed }))],
  ['a SIP with MFU', mfu.purchaseLine(order({ amount: typed, plan }))],
  ['a new fund with MFU', mfu.offerLine(order(), order(), typed)],
  ['a redemption with MFU', mfu.redemptionLine(order(), mfuRupees)],
  ['an SWP with MFU', mfu.swpLine(order(), plan, typed)],
  ['a switch of units with MFU', mfu.switchLine(order(), mfuUnits)],
  ['an STP with MFU', mfu.stpLine(order(), plan, typed)],
])('%s sends "1,500.50" as 1500.50', (_, line) => {
  expect(JSON.stringify(line)).toContain('"1500.50"');
  expect(JSON.stringify(line)).not.toContain(typed);
});
