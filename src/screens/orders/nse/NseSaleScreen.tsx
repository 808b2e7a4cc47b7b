import { useState } from 'react';

import { FormCard } from '@/components/Card';
import { FormChoice } from '@/components/Choice';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import type { FieldCheck } from '@/components/faults';
import { useAnswer } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { MemberCard } from '@/shared/invest/MemberCard';
import { getfrequencyData } from '@/utils/schemeChoices';

import { nse } from '../exchanges/nse';
import { saleTerms, noTerms } from '../exchanges/nseExits';
import { withBank } from '../exchanges/nseOrder';
import { splitList } from '../exchanges/sip';
import { HoldingCard } from '../holdings/HoldingCard';
import { OrderForm } from '../parts/OrderForm';
import { OrderPage } from '../parts/OrderPage';
import { Advance } from '../parts/PlanDates';
import { noQuantity } from '../parts/quantity';
import { QuantityField } from '../parts/QuantityField';
import { useAddToCart } from '../parts/useAddToCart';
import { useLast } from '../parts/useLast';

import { planOf, redemptionFault, redemptionLine, swpLine, swpChecks } from './exit';
import { PlanPeriod } from './PlanPeriod';
import { ReInvestField } from './ReInvestField';
import { usePlanChoice } from './usePlanChoice';

const { sale } = nse.exits;

/** Sells a holding through NSE, once or bit by bit, as the holding allows it. */
export function NseSaleScreen() {
  const { holding, member } = useParams('SellAddToCartNSE');
  const order = useAddToCart(nse, member);
  const ways = [
    ...(holding.mayRedeem ? (['Redemption'] as const) : []),
    ...(holding.mayWithdraw ? (['SWP'] as const) : []),
  ];
  const [way, setWay] = useState(ways.at(0));
  const isPlan = way === 'SWP';
  const asked = useAnswer(way && saleTerms(holding, isPlan ? 'swp' : 'redemption'));
  // A reply without the code leaves the one that is known.
  const productCode = useLast(asked.answer?.productCode || undefined) ?? '';
  const terms = { ...(asked.answer ?? noTerms), productCode };

  const [redemption, setRedemption] = useState(noQuantity);
  const [withdrawal, setWithdrawal] = useState(noQuantity);
  const { choice, change } = usePlanChoice();

  const plan = planOf(choice, terms);
  const checks: FieldCheck[] = isPlan
    ? swpChecks(withdrawal, plan, holding, terms)
    : [['amount', redemptionFault(redemption, holding, terms)]];
  const addToCart = () => {
    const exit = { holding, member, quantity: isPlan ? withdrawal : redemption };
    const line = isPlan ? swpLine(exit, plan, terms) : redemptionLine(exit, terms);
    order.add({ line, complete: withBank(line), event: sale.event });
  };
  const quantityField = { holding, leastAmount: terms.leastAmount };
  return (
    <OrderPage title={sale.title} exchange={nse} member={member} order={order}>
      <MemberCard member={member} onPress={() => void AppNavigator.navigate(sale.list)} />
      <HoldingCard holding={holding} />
      <FormCard>
        <OrderForm
          // Nobody but the exchange knows under which code the holding is sold, so a refusal holds the order back too.
          needs={[{ ...asked, isRefused: false }]}
          checks={checks}
          onAdd={addToCart}
        >
          <ChoiceButtons title="Sell Type" options={ways} textOf={String} chosen={way} onChoose={setWay} />
          {isPlan && asked.answer && (
            <>
              <FormChoice
                name="day"
                title="SWP Date"
                placeholderText="SWP Date"
                options={splitList(terms.days)}
                textOf={String}
                chosen={plan.day}
                onChoose={(day) => change({ day })}
              />
              <ReInvestField
                reinvestTag={terms.reinvestTag}
                chosen={choice.reInvest}
                onChoose={(reInvest) => change({ reInvest })}
              />
              <FormChoice
                name="frequency"
                title="Select SWP Frequency"
                placeholderText="Select SWP Frequency"
                options={Object.keys(getfrequencyData(terms.frequency))}
                textOf={String}
                chosen={plan.frequency}
                onChoose={(frequency) => change({ frequency })}
              />
            </>
          )}
          {isPlan ? (
            <>
              <QuantityField {...quantityField} what="SWP" quantity={withdrawal} onChange={setWithdrawal} isPlan />
              <Advance text="More Options">
                <PlanPeriod plan={choice} change={change} />
              </Advance>
            </>
          ) : (
            <QuantityField {...quantityField} what="Redemption" quantity={redemption} onChange={setRedemption} />
          )}
        </OrderForm>
      </FormCard>
    </OrderPage>
  );
}
