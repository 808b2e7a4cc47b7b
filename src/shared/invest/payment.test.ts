import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';
import { lumpsumPaymentOptions } from '@/config/tables/orders';

import { firstPayment, paymentChecks, paymentFields, type Payment } from './payment';

const filled: Payment = {
  ...firstPayment,
  rtgsCode: 'N123',
  mandate: { iin: '5012345', umrn: 'KNVB7000000001' },
  instrumentNumber: '000123',
  instrumentDate: '2026-12-09',
  instrumentBranch: 'Hubballi',
  bankMICR: '',
};
const by = (code: string): Payment => ({ ...filled, mode: lumpsumPaymentOptions.find((mode) => mode.code === code)! });

test.each([
  ['OL', '5012345', undefined, ['paymentModepurchase']],
  ['TR', '5012345', undefined, ['paymentModepurchase', 'paymentRtgsCodepurchase']],
  ['M', '5012345', undefined, ['paymentModepurchase', 'paymentUmrnPurchase']],
  // Another member's mandate pays nothing here.
  ['M', '5099999', 'Please select UMRN Number.', ['paymentModepurchase', 'paymentUmrnPurchase']],
  [
    'Q',
    '5012345',
    'Please enter Bank MICR.',
    [
      'paymentModepurchase',
      'paymentInstrumentNopurchase',
      'paymentInstrumentDatepurchase',
      'paymentInstrumentBranchpurchase',
      'paymentInstrumentMicrpurchase',
    ],
  ],
])('a payment by %s for %s asks and sends only what belongs to it', (code, iin, fault, names) => {
  expect(faultIn(paymentChecks(by(code), iin))?.fault).toBe(fault);
  expect(Object.keys(paymentFields(by(code), iin, 'paymentModepurchase'))).toEqual(names);
});
