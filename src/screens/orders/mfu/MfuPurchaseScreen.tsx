/*
 * Takes an order to buy one scheme, as a lumpsum or as a SIP. The chosen way and folio decide
 * which limits are asked for; the limits, the investor's choices and today's date make the plan;
 * the checks and the cart line are then built from these on each render. Where the scheme permits
 * neither way, a notice stands in place of the form.
 */
import { useState } from 'react';

import { AmountField } from '@/components/AmountField';
import { Nothing } from '@/components/Answers';
import { FormCard } from '@/components/Card';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import { Figures } from '@/components/Figures';
import { useAnswer } from '@/session/answers';
import { useParams } from '@/session/navigator';
import { useToday } from '@/session/useToday';
import { amountHint } from '@/shared/invest/limits';
import { mfuThresholds } from '@/shared/invest/mfuLimits';
import { SchemeCard } from '@/shared/invest/SchemeCard';
import { returnFigures } from '@/shared/invest/schemes';
import { newFolioInMFU } from '@/utils/folios';

import { OrderForm } from '../parts/OrderForm';
import { OrderFrame } from '../parts/OrderPage';

import { mfuCartButton } from './cartButton';
import { FolioField, useFolios } from './FolioField';
import { getTransactionType, purchaseLine } from './lines';
import { MfuMember } from './MfuMember';
import { noPlan, planOf, planChecks } from './plan';
import { PlanFields } from './PlanFields';
import { lumpsumFault } from './quantity';
import { useMfuOrder, useOwner } from './useMfuOrder';

/**
 * `flag` names the field of the scheme that permits the way, and it differs from `type` for a
 * lumpsum: that one is permitted by `purchase`. The order here is also the order of preference.
 */
const ways = [
  { type: 'lumpsum', title: 'Lumpsum', flag: 'purchase' },
  { type: 'sip', title: 'SIP', flag: 'sip' },
] as const;

/** Buys a scheme for a member, once or by instalments. */
export function MfuPurchaseScreen() {
  const { client, scheme, folioNo } = useParams('MFUAddToCart');
  // Only an exact 'Y' opens a way. A scheme with `purchase` 'N' and `sip` 'Y' leaves one entry, so
  // the screen starts on SIP.
  const offered = ways.filter(({ flag }) => scheme[flag] === 'Y');
  // Undefined when nothing is offered, which the lines below have to allow for.
  const [way, setWay] = useState(offered.at(0));
  // A folio handed over by the caller is the first choice; without one the order starts on a new
  // folio.
  const [folio, setFolio] = useState(folioNo ?? newFolioInMFU);
  // Both ways share this amount, so a figure typed for a lumpsum is still there after changing to
  // SIP, where it counts for the instalment.
  const [amount, setAmount] = useState('');
  const [choice, setChoice] = useState(noPlan);

  // A hook cannot be skipped, so without a way it gets the lumpsum type; nothing can be added
  // then, as the form is not shown.
  const order = useMfuOrder(way?.type ?? ways[0].type);
  const { owner, arn } = useOwner(client);
  const folios = useFolios(client, scheme);
  // The transaction type depends on the folio too, so choosing another folio can bring other
  // limits. Without a way there is no question to ask.
  const limits = useAnswer(way && mfuThresholds(scheme, getTransactionType(way.type, folio)));
  const isPlan = way?.type === 'sip';
  // A lumpsum is measured against the first row of limits, while a plan gets all of them. Until
  // they arrive `row` is undefined.
  const [row] = limits.answer ?? [];
  // `choice` holds what the investor picked; the plan is derived anew from it, so it follows when
  // the limits or the day change.
  const plan = planOf(limits.answer, choice, useToday());

  // The plan goes along for a SIP alone. Left undefined, it keeps a plan chosen earlier out of a
  // lumpsum order.
  const addToCart = () => order.add(purchaseLine({ owner, scheme, folio, amount, plan: isPlan ? plan : undefined }));
  const refresh = () => [arn, folios, limits].forEach(({ askAgain }) => void askAgain());
  return (
    <OrderFrame title="Purchase and SIP" order={order} onRefresh={refresh} {...mfuCartButton()}>
      <MfuMember client={client} />
      <SchemeCard scheme={scheme} kind="whole" folioNo={folioNo}>
        <Figures of={returnFigures(scheme)} />
      </SchemeCard>
      {!way && <Nothing text="This scheme takes no orders at present." />}
      {way && (
        <FormCard>
          <OrderForm
            needs={[arn, limits]}
            checks={isPlan ? planChecks(plan, amount, 'SIP') : [['amount', lumpsumFault(amount, row)]]}
            onAdd={addToCart}
          >
            <ChoiceButtons
              title="Investment Type"
              options={offered}
              textOf={({ title }) => title}
              chosen={way}
              onChoose={setWay}
            />
            <FolioField folios={folios} folio={folio} onChoose={setFolio} />
            {isPlan ? (
              <PlanFields
                kind="SIP"
                limits={limits}
                plan={plan}
                onPlan={setChoice}
                amount={amount}
                onAmount={setAmount}
              />
            ) : (
              <AmountField
                header="Lumpsum Amount"
                placeHolder="Lumpsum Amount"
                value={amount}
                onChangeText={setAmount}
                showBottomText
                bottomText={amountHint(row?.minAmount)}
              />
            )}
          </OrderForm>
        </FormCard>
      )}
    </OrderFrame>
  );
}
