import { useState } from 'react';

import { Nothing } from '@/components/Answers';
import { FormCard } from '@/components/Card';
import { FormChoice } from '@/components/Choice';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import type { FieldCheck } from '@/components/faults';
import type { ParamsOf } from '@/session/routes';
import { getfrequencyData } from '@/utils/schemeChoices';

import { nse } from '../exchanges/nse';
import type { NseTarget } from '../exchanges/nseExits';
import { withBank } from '../exchanges/nseOrder';
import { splitList } from '../exchanges/sip';
import { OrderForm } from '../parts/OrderForm';
import { Advance } from '../parts/PlanDates';
import { noQuantity, quantityFault } from '../parts/quantity';
import { QuantityField } from '../parts/QuantityField';
import type { AddToCart } from '../parts/useAddToCart';

import { chosenOf } from './choices';
import { planOf, stpLine, switchLine, stpChecks } from './exit';
import { PlanPeriod } from './PlanPeriod';
import { ReInvestField } from './ReInvestField';
import { usePlanChoice } from './usePlanChoice';

interface Props extends ParamsOf<'TransferAddToCardNSE'> {
  target: NseTarget;
  order: AddToCart;
}

/** How much moves into a target, at once or bit by bit, as the target allows it. */
export function NseMoveForm({ holding, member, target, order }: Props) {
  const ways = [...(target.allowsSwitch ? ['Switch'] : []), ...(target.allowsSTP ? ['STP'] : [])];
  const [chosenWay, setWay] = useState('');
  const way = chosenOf(ways, chosenWay);
  const isPlan = way === 'STP';

  const [once, setOnce] = useState(noQuantity);
  const [eachTime, setEachTime] = useState(noQuantity);
  const { choice, change } = usePlanChoice();
  const plan = planOf(choice, target);

  const checks: FieldCheck[] = isPlan
    ? stpChecks(eachTime, plan, holding, target)
    : [['amount', quantityFault(once, holding, target)]];
  const addToCart = () => {
    const line = isPlan
      ? stpLine({ holding, member, quantity: eachTime }, target, plan)
      : switchLine({ holding, member, quantity: once }, target, choice.reInvest);
    order.add({ line, complete: withBank(line), event: nse.exits.move.event });
  };
  if (!way) return <Nothing text="Nothing can be moved into this scheme at present." />;
  return (
    <FormCard>
      <OrderForm checks={checks} onAdd={addToCart}>
        <ChoiceButtons title="Transfer Type" options={ways} textOf={String} chosen={way} onChoose={setWay} />
        <ReInvestField
          reinvestTag={target.reinvestTag}
          chosen={choice.reInvest}
          onChoose={(reInvest) => change({ reInvest })}
        />
        <QuantityField
          what={way}
          quantity={isPlan ? eachTime : once}
          onChange={isPlan ? setEachTime : setOnce}
          holding={holding}
          leastAmount={target.leastAmount}
        />
        {isPlan && (
          <>
            <FormChoice
              name="day"
              title="STP Date"
              placeholderText="Select STP date"
              options={splitList(target.days)}
              textOf={String}
              chosen={plan.day}
              onChoose={(day) => change({ day })}
            />
            <Advance fields={['frequency', 'start', 'end']}>
              <FormChoice
                name="frequency"
                title="Select STP Frequency"
                placeholderText="Select STP Frequency"
                options={Object.keys(getfrequencyData(target.frequency))}
                textOf={String}
                chosen={plan.frequency}
                onChoose={(frequency) => change({ frequency })}
              />
              <PlanPeriod plan={choice} change={change} />
            </Advance>
          </>
        )}
      </OrderForm>
    </FormCard>
  );
}
