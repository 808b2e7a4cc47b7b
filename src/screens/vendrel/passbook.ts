import { numberOf, textOf, type Fields } from '@/utils/fields';
import { rupeesOf } from '@/utils/money';

export const entryOf = ({ trans_type, amount, payment_status, insert_time }: Fields) => ({
  trans_type: textOf(trans_type),
  amount: textOf(amount),
  payment_status: numberOf(payment_status),
  insert_time: textOf(insert_time),
});

export type PassbookEntry = ReturnType<typeof entryOf>;

/** What a row of the passbook says. Only a redemption takes money out, and only 1 means that it was paid. */
export function passbookRow({ trans_type, amount, payment_status, insert_time }: PassbookEntry) {
  const isWithdrawal = trans_type === 'Redemption';
  const isPaid = payment_status === 1;
  return {
    isWithdrawal,
    isPaid,
    label: isWithdrawal ? 'Withdrawal' : 'Purchase',
    amount: rupeesOf(amount, '-'),
    status: isPaid ? 'Success' : 'Pending',
    time: insert_time,
  };
}
