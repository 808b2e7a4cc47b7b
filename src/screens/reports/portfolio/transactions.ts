import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { allTransactionTypes, inFlowTransactionTypes, outFlowTransactionTypes } from '@/config/tables/transactionTypes';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { MemberId } from '@/shared/family/members';
import { textOf, type Fields } from '@/utils/fields';

import { memberList } from './memberList';

const transactionOf = ({ fundName, folioNumber, transaction_date, transaction_type, amount }: Fields) => ({
  fundName: textOf(fundName),
  folioNumber: textOf(folioNumber),
  transaction_date: textOf(transaction_date),
  transaction_type: textOf(transaction_type),
  amount: textOf(amount),
});

export type FlowTransaction = ReturnType<typeof transactionOf>;

export const transactionsOf = (user_id: MemberId, transaction_flow_status: string): Question<FlowTransaction[]> => ({
  url: API_URLS.transactions,
  form: { agent_id: getArnIDforAPI(), user_id, transaction_flow_status, view: '1' },
  read: memberList(transactionOf),
  words: { lost: 'There is a problem in getting Transactions', offline: '' },
});

/** The types that a flow may hold. */
export const getTransactionTypes = (flow: string) =>
  ({ 1: inFlowTransactionTypes, 2: outFlowTransactionTypes })[flow] ?? allTransactionTypes;

export const everyType = 'All';

export const ofType = (transactions: FlowTransaction[], type: string) =>
  type === everyType ? transactions : transactions.filter(({ transaction_type }) => transaction_type === type);
