import { rupeeSymbol } from '@/config/symbols';

export interface PassbookEntry {
  trans_type?: string;
  amount?: string | number;
  payment_status?: number;
  insert_time?: string;
}

/** What a row of the passbook says. Only a redemption takes money out, and only 1 means that it was paid. */
export function passbookRow({ trans_type, amount, payment_status, insert_time }: PassbookEntry) {
  const isWithdrawal = trans_type === 'Redemption';
  const isPaid = payment_status === 1;
  return {
    isWithdrawal,
    isPaid,
    label: isWithdrawal ? 'Withdrawal' : 'Purchase',
    amount: `${rupeeSymbol}${amount ?? ''}`,
    status: isPaid ? 'Success' : 'Pending',
    time: insert_time,
  };
}
