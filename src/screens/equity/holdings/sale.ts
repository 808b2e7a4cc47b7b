import type { FieldCheck } from '@/components/faults';
import { environment, ENVIRONMENT_TYPES } from '@/config/environment';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';
import { amountOf, plainDigits, type Amount } from '@/utils/money';

import { endpoints, own } from '../questions';

import type { Holding } from './holdings';

export const orderTypes = ['Market', 'Limit'] as const;

export interface SaleDraft {
  type?: (typeof orderTypes)[number];
  quantity: string;
  price: string;
  /** The order waits until the market opens again. */
  afterMarket: boolean;
}

export const isTooMany = ({ quantity }: SaleDraft, held: Amount | undefined) =>
  (held && amountOf(quantity)?.gt(held)) ?? false;

/** Without a price, a limit order would sell at any. */
export function saleChecks(draft: SaleDraft, { quantity: held }: Pick<Holding, 'quantity'>): FieldCheck[] {
  const { type, quantity, price } = draft;
  const shares = amountOf(quantity);
  return [
    ['quantity', shares?.gt(0) && shares.round(0).eq(shares) ? undefined : 'Please enter Quantity'],
    ['orderType', type ? undefined : 'Please select Order Type'],
    ['quantity', isTooMany(draft, held) ? 'Insufficient Quantity' : undefined],
    ['price', type !== 'Limit' || amountOf(price)?.gt(0) ? undefined : 'Please enter Price'],
  ];
}

const atMarket = environment === ENVIRONMENT_TYPES.DEVELOPMENT ? 'M' : 'MKT';

export const saleOf = ({ type, quantity, price, afterMarket }: SaleDraft, { symbol }: Holding) =>
  own(endpoints.buyOrSellHolding, (data) => textOf(fieldsOf(data).nOrdNo), {
    nsetradingsymbol: symbol,
    amo: afterMarket ? 'YES' : 'NO',
    orderType: type === 'Limit' ? 'L' : atMarket,
    price: (type === 'Limit' && plainDigits(price)) || '0',
    quantity: plainDigits(quantity),
    transactionType: 'S',
  });

const chargeNames = [
  ['Brokerage', 'brokerage'],
  ['SEBI Turnover Fees', 'sebi_charges'],
  ['Exchange turnover fees', 'transn_charges'],
  ['Stamp duty', 'stamp_charges'],
  ['Transactions tax (stt)', 'stt'],
  ['GST', 'i_gst'],
] as const;

const chargesOf = (fields: Fields) => ({
  total: amountOf(textOf(fields.net_amount)),
  parts: chargeNames.map(([label, name]) => ({ label, amount: amountOf(textOf(fields[name])) })),
});

/** What a limit order would cost; nothing to ask before there is a price for it. */
export function chargesFor({ type, quantity, price }: SaleDraft, { symbol }: Holding) {
  if (type !== 'Limit' || !amountOf(quantity)?.gt(0) || !amountOf(price)?.gt(0)) return undefined;
  return own(endpoints.buyOrSellHoldingCharges, (data) => chargesOf(fieldsOf(fieldsOf(data).data)), {
    nsetradingsymbol: symbol,
    price: plainDigits(price),
    orderType: 'L',
    transactionType: 'S',
    quantity: plainDigits(quantity),
  });
}
