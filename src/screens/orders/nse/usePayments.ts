import { useState } from 'react';

import { stillWrong, tellFault, type ToldFault } from '@/components/faults';
import { firstPayment, paymentChecks, type Payment } from '@/shared/invest/payment';

import type { NseClient } from '../exchanges/nseCart';

interface Typed {
  payment: Payment;
  cardIds: readonly string[];
}

const purchasesOf = ({ sections }: NseClient) =>
  sections.filter(({ isPurchase }) => isPurchase).flatMap(({ lines }) => lines.map(({ cardId }) => cardId));

type TypedByClient = Readonly<Record<string, Typed>>;

const paymentIn = (typed: TypedByClient, client: NseClient) => {
  const own = typed[client.key];
  return own && purchasesOf(client).some((cardId) => own.cardIds.includes(cardId)) ? own.payment : firstPayment;
};

/**
 * How each client pays, wherever the card stands in the list. A cheque pays once: what was typed goes with the orders
 * for which it was typed.
 */
export function usePayments() {
  const [typed, setTyped] = useState<TypedByClient>({});
  const paymentOf = (client: NseClient) => paymentIn(typed, client);
  const pay = (client: NseClient, part: Partial<Payment>) =>
    setTyped((now) => ({
      ...now,
      [client.key]: { payment: { ...paymentIn(now, client), ...part }, cardIds: purchasesOf(client) },
    }));
  const checksOf = (client: NseClient) => paymentChecks(paymentOf(client), client.clientCode);
  const [told, setTold] = useState<{ key: string; fault: ToldFault | undefined }>();
  return {
    paymentOf,
    pay,
    /** What is wrong with the client's payment, once it has been told. */
    faultOf: (client: NseClient) => (told?.key === client.key ? stillWrong(told.fault, checksOf(client)) : undefined),
    /** Tells what is wrong with it; true when nothing is. */
    pass(client: NseClient) {
      const fault = tellFault(checksOf(client));
      setTold({ key: client.key, fault });
      return !fault;
    },
  };
}
