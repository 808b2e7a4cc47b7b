import { useState } from 'react';

import { AnswerChoice } from '@/components/AnswerChoice';
import { FormCard } from '@/components/Card';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import type { FieldCheck } from '@/components/faults';
import { transactionModes } from '@/config/tables/orders';
import { useAnswer } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { MemberCard } from '@/shared/invest/MemberCard';

import { ModeField } from '../buy/fields';
import type { TwinExchange } from '../exchanges/exchange';
import { exitLimits, noLimits } from '../exchanges/exits';
import { HoldingCard } from '../holdings/HoldingCard';
import { askForMissing } from '../parts/askForMissing';
import { missing } from '../parts/checks';
import { countFault } from '../parts/exitPlan';
import { ExitPlanFields } from '../parts/ExitPlanFields';
import { OrderForm } from '../parts/OrderForm';
import { OrderPage } from '../parts/OrderPage';
import { noQuantity, quantityFault } from '../parts/quantity';
import { QuantityField } from '../parts/QuantityField';
import { useAddToCart } from '../parts/useAddToCart';
import { useExitPlan } from '../parts/useExitPlan';
import { useLast } from '../parts/useLast';

import { redemptionLine, swpLine } from './saleLine';

const ways = [
  { title: 'Redemption', section: 'redemption' },
  { title: 'SWP', section: 'swp' },
] as const;

const firstDraft = { mode: transactionModes[0], account: '', redemption: noQuantity, swp: noQuantity };

/** Sells a holding, once or bit by bit. */
export function SaleScreen({ exchange }: { exchange: TwinExchange }) {
  const { exits, sales } = exchange;
  const { sale } = exits;
  const { holding, member } = useParams(sale.form);
  const order = useAddToCart(exchange, member);
  const [way, setWay] = useState<(typeof ways)[number]>(ways[0]);
  const [draft, setDraft] = useState(firstDraft);
  const change = (part: Partial<typeof firstDraft>) => setDraft({ ...draft, ...part });

  const accounts = useAnswer(sales.accounts?.(member));
  const asked = useAnswer(exitLimits(holding, way.section));
  // They are the same holding's, so those of the other way serve as long as there are no own ones.
  const limits = useLast(asked.answer) ?? noLimits;
  const isPlan = way.section === 'swp';
  const form = useExitPlan({ asks: isPlan, keepsStart: sales.keepsStart });

  const { mode, account } = draft;
  const quantity = draft[way.section];
  const amount = (
    <QuantityField
      what={way.title}
      quantity={quantity}
      onChange={(next) => change({ [way.section]: next })}
      holding={holding}
      leastAmount={limits.leastAmount}
      isPlan={isPlan}
    />
  );

  const checks: FieldCheck[] = [
    ['account', sales.accounts && missing(account, 'Please select your Bank Account Number')],
    ['amount', quantityFault(quantity, holding, limits)],
    ['count', isPlan ? countFault(form.plan.count) : undefined],
  ];
  const addToCart = () => {
    const sold = { holding, member, limits, mode, account: sales.accounts && account, quantity };
    order.add({ line: isPlan ? swpLine(sold, form.plan) : redemptionLine(sold), event: sale.event });
  };
  return (
    <OrderPage title={sale.title} exchange={exchange} member={member} order={order}>
      <MemberCard member={member} onPress={() => void AppNavigator.navigate(sale.list)} />
      <HoldingCard holding={holding} />
      <FormCard>
        <OrderForm needs={[accounts, asked, form.end]} checks={checks} onAdd={addToCart}>
          <ChoiceButtons
            title="Investment Type"
            options={ways}
            textOf={({ title }) => title}
            chosen={way}
            onChoose={(next) => {
              if (next === way) askForMissing(asked, accounts);
              setWay(next);
            }}
          />
          <ModeField draft={draft} change={change} />
          {sales.accounts && (
            <AnswerChoice
              name="account"
              title="Select Bank Account No."
              placeholderText="Select Bank Account No."
              asked={accounts}
              what="The bank accounts"
              textOf={String}
              chosen={account || undefined}
              onChoose={(next) => change({ account: next })}
            />
          )}
          {isPlan ? (
            <ExitPlanFields form={form} kind="SWP" countHeader="No. of Withdrawal">
              {amount}
            </ExitPlanFields>
          ) : (
            amount
          )}
        </OrderForm>
      </FormCard>
    </OrderPage>
  );
}
