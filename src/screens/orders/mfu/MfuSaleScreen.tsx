/*
 * Takes an order to sell from one holding, either as a redemption or in instalments as an SWP. The
 * way decides which limits are asked for, which fields and checks apply and which kind of cart
 * line is built. The bank account is common to both ways and is demanded just where the member's
 * accounts are known and not empty. What was typed for one way stays in state while the other is
 * shown.
 */
import { useState } from 'react';

import { FormCard } from '@/components/Card';
import { FormChoice } from '@/components/Choice';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import type { FieldCheck } from '@/components/faults';
import { mfuTransactionTypes } from '@/config/tables/mfu';
import { useAnswer } from '@/session/answers';
import { useParams } from '@/session/navigator';
import { useToday } from '@/session/useToday';
import { mfuThresholds } from '@/shared/invest/mfuLimits';

import { missing } from '../parts/checks';
import { OrderForm } from '../parts/OrderForm';
import { OrderFrame } from '../parts/OrderPage';

import { mfuCartButton } from './cartButton';
import { MfuHoldingCard } from './MfuHoldingCard';
import { redemptionLine, swpLine } from './lines';
import { bankAccounts, type MfuBankAccount } from './lists';
import { MfuMember } from './MfuMember';
import { noPlan, planOf, planChecks } from './plan';
import { PlanFields } from './PlanFields';
import { noQuantity, mfuQuantityFault } from './quantity';
import { QuantityFields } from './QuantityFields';
import { useMfuOrder, useOwner } from './useMfuOrder';

/**
 * Each `type` serves three times: as the holding's flag, as the key for the transaction type and
 * as the type of the order. Renaming one breaks all of these.
 */
const ways = [
  { type: 'redemption', title: 'Redeem' },
  { type: 'swp', title: 'SWP' },
] as const;

/** Sells a holding, once or by instalments. */
export function MfuSaleScreen() {
  const { client, holding } = useParams('MFURedemptionAddToCart');
  const offered = ways.filter(({ type }) => holding[type] === 'Y');
  // Starts on the first way that the holding permits. The fallback keeps `way` defined, so the
  // lines below can read `way.type` without a check.
  const [way, setWay] = useState(offered[0] ?? ways[0]);
  const [bank, setBank] = useState<MfuBankAccount>();
  // A redemption is measured by `quantity`, an SWP instalment by `amount`. As they are kept apart,
  // changing the way does not carry a figure from one to the other.
  const [quantity, setQuantity] = useState(noQuantity);
  const [amount, setAmount] = useState('');
  const [choice, setChoice] = useState(noPlan);

  const order = useMfuOrder(way.type);
  const { owner, arn } = useOwner(client);
  const banks = useAnswer(bankAccounts(client));
  // The limits follow the way: changing from Redeem to SWP asks for another set, and the form
  // waits for it through `needs`.
  const limits = useAnswer(mfuThresholds(holding, mfuTransactionTypes[way.type]));
  // Worked out even for a redemption, since the hook that gives today's date must run on each
  // render; the result is then unused.
  const plan = planOf(limits.answer, choice, useToday());
  const isPlan = way.type === 'swp';
  const [row] = limits.answer ?? [];

  // With two accounts and none chosen the first check fails. With an empty list, or no answer yet,
  // it passes, for there is nothing to choose from; waiting for the answer is left to `needs`. The
  // names 'account' and 'amount' tie a fault to its field.
  const checks: FieldCheck[] = [
    ['account', missing(bank || !banks.answer?.length, 'Please select bank')],
    ...(isPlan ? planChecks(plan, amount, 'SWP') : [['amount', mfuQuantityFault(quantity, holding, row)] as const]),
  ];
  // `bank` may be undefined here, namely when the member has no listed account. The plan and
  // amount go into an SWP line, the quantity into a redemption line.
  const addToCart = () => {
    const sale = { owner, holding, bank };
    order.add(isPlan ? swpLine(sale, plan, amount) : redemptionLine(sale, quantity));
  };
  // The holding came as a route parameter and is not renewed by this; it covers the three answers
  // that the form needs.
  const refresh = () => [arn, banks, limits].forEach(({ askAgain }) => void askAgain());
  return (
    <OrderFrame title="Redemption Cart" order={order} onRefresh={refresh} {...mfuCartButton()}>
      <MfuMember client={client} />
      <MfuHoldingCard holding={holding} />
      <FormCard>
        <OrderForm
          // As long as nobody knows whether the money needs an account, nothing goes out.
          needs={[arn, limits, { ...banks, isRefused: false }]}
          checks={checks}
          onAdd={addToCart}
        >
          <ChoiceButtons
            title="Investment Type"
            options={offered}
            textOf={({ title }) => title}
            chosen={way}
            onChoose={setWay}
          />
          {!!banks.answer?.length && (
            <FormChoice
              name="account"
              title="Select Bank"
              placeholderText="Select Bank"
              options={banks.answer}
              textOf={({ accountNo, bankName }) => `${accountNo} (${bankName})`}
              chosen={bank}
              onChoose={setBank}
            />
          )}
          {isPlan ? (
            <PlanFields
              kind="SWP"
              limits={limits}
              plan={plan}
              onPlan={setChoice}
              amount={amount}
              onAmount={setAmount}
            />
          ) : (
            <QuantityFields quantity={quantity} onQuantity={setQuantity} holding={holding} row={row} />
          )}
        </OrderForm>
      </FormCard>
    </OrderFrame>
  );
}
