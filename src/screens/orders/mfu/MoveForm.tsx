/*
 * Fills in how a holding moves into a target already chosen: at once as a switch, or by
 * instalments as an STP. The draft belongs to the parent; this form reads it and reports changes,
 * and keeps just the way for itself. The way selects the limits, the fields, the checks and the
 * kind of cart line. The middle button hands control back to the parent, which then takes this
 * form away and shows the list of targets.
 */
import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up';
import { useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomImageButton } from '@/components/buttons';
import { FormCard } from '@/components/Card';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import type { FieldCheck } from '@/components/faults';
import { Figures } from '@/components/Figures';
import { mfuTransactionTypes } from '@/config/tables/mfu';
import { useAnswer } from '@/session/answers';
import { useToday } from '@/session/useToday';
import type { MfuClient } from '@/shared/invest/mfuClients';
import { mfuThresholds } from '@/shared/invest/mfuLimits';
import type { MfuHolding, MfuScheme } from '@/shared/invest/mfuSchemes';
import { SchemeCard } from '@/shared/invest/SchemeCard';
import { returnFigures } from '@/shared/invest/schemes';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { space } from '@/theme/layout';
import { getFolioNameForMFU } from '@/utils/folios';

import { OrderForm } from '../parts/OrderForm';
import { OrderFrame } from '../parts/OrderPage';
import { useMoveFolio } from '../parts/useMoveFolio';

import { mfuCartButton } from './cartButton';
import { useFolios } from './FolioField';
import { stpLine, switchLine } from './lines';
import { holdingsOf } from './lists';
import { noPlan, planOf, type PlanChoice, planChecks } from './plan';
import { PlanFields } from './PlanFields';
import { noQuantity, mfuQuantityFault, type MfuQuantity } from './quantity';
import { QuantityFields } from './QuantityFields';
import { isSame, type MoveWays } from './target';
import { useMfuOrder, useOwner } from './useMfuOrder';

/**
 * Both this table and the next are keyed by the ways that a target can offer, so a further way
 * needs an entry in each.
 */
const titles = { switch: 'Switch', stp: 'STP' };
/**
 * The codes are those of the outgoing side, in keeping with the limits, which are asked for the
 * holding and not for the target.
 */
const codes = { switch: mfuTransactionTypes.switchOut, stp: mfuTransactionTypes.stpOut };

/** What the investor has filled in. It stays when another target is chosen. */
export interface MoveDraft {
  /**
   * The folio wished for. The one that goes into the order is what `useMoveFolio` makes of it.
   */
  folio: string;
  /**
   * For a switch; an STP uses `amount` and `plan` instead. All are kept side by side, so trying
   * the other way loses nothing.
   */
  quantity: MfuQuantity;
  /** Of each instalment. */
  amount: string;
  /**
   * The investor's picks alone. The plan itself is derived from them and the limits at each
   * render.
   */
  plan: PlanChoice;
}

/**
 * Starts on the holding's own folio, with the rest left blank.
 */
export const firstDraft = ({ folioNo }: MfuHolding): MoveDraft => ({
  folio: folioNo,
  quantity: noQuantity,
  amount: '',
  plan: noPlan,
});

interface Props {
  draft: MoveDraft;
  /**
   * Takes a function, not a value, so that a change can build on the latest draft, as the plan
   * fields do. What it returns is merged, so fields left out keep their values.
   */
  change: (change: (draft: MoveDraft) => Partial<MoveDraft>) => void;
  client: MfuClient;
  holding: MfuHolding;
  /**
   * `ways` lists what this pair of holding and target permits, and its first entry is where the
   * form starts. `option` has to travel with the scheme, since the search that knew it is no
   * longer on show.
   */
  target: { scheme: MfuScheme; ways: MoveWays; option: string };
  /** Back to the choice of a target. */
  onClear: () => void;
}

/** How much of a holding moves into the chosen scheme, at once or by instalments. */
export function MoveForm({ client, holding, target, draft, change, onClear, children }: PropsWithChildren<Props>) {
  const styles = useStyles();
  // Read once, when the form appears. That suffices because the target changes only by way of
  // `onClear`, which removes the form; the next target gets a fresh one and starts on its own
  // first way.
  const [way, setWay] = useState(target.ways[0]);
  const { quantity, amount } = draft;

  const order = useMfuOrder(way);
  const { owner, arn } = useOwner(client);
  // The folios are looked up by the holding, whose fund house the target shares.
  const folios = useFolios(client, holding);
  // The limits are those of the scheme that the money leaves.
  const limits = useAnswer(mfuThresholds(holding, codes[way]));
  // Follows `way` through the limits: a change from Switch to STP brings other limits, and the
  // plan is made again from the same choice.
  const plan = planOf(limits.answer, draft.plan, useToday());
  // A switch is checked against the first row; until the limits arrive there is none.
  const [row] = limits.answer ?? [];
  // The hook gets the drafted folio as `chosen` and gives back both the folio to order with and
  // the field to show. The cart line must use the returned `folio` and not `draft.folio`, or it
  // could differ from what the hook settled on.
  const { folio, field } = useMoveFolio({
    holding,
    holdings: holdingsOf(client),
    isSame,
    folios,
    nameOf: getFolioNameForMFU,
    chosen: draft.folio,
    choose: (next) => change(() => ({ folio: next })),
  });

  const isPlan = way === 'stp';
  // An STP is checked by its plan and instalment, a switch by the quantity against the holding and
  // the limits. Fields of the way not shown are left out, so a fault in them cannot block the
  // order.
  const checks: FieldCheck[] = isPlan
    ? planChecks(plan, amount, 'STP')
    : [['amount', mfuQuantityFault(quantity, holding, row)]];
  // Both kinds of line share the same description of the move; they differ in what measures it: a
  // quantity for a switch, plan and instalment for an STP.
  const addToCart = () => {
    const move = { owner, holding, target: target.scheme, option: target.option, folio };
    order.add(isPlan ? stpLine(move, plan, amount) : switchLine(move, quantity));
  };
  // Renews what this form asked for itself. Holding and target come from the parent and stay as
  // they are.
  const refresh = () => [arn, folios, limits].forEach(({ askAgain }) => void askAgain());
  return (
    <OrderFrame title="Switch & STP" order={order} onRefresh={refresh} {...mfuCartButton()}>
      {children}
      <View style={styles.divider}>
        <View style={styles.rule} />
        <CustomImageButton
          label="Change the target scheme"
          image={ArrowDownUp}
          imageStyle={styles.arrows}
          containerStyle={styles.circle}
          onPress={onClear}
        />
        <View style={styles.rule} />
      </View>
      <SchemeCard scheme={target.scheme} kind="whole">
        <Figures of={returnFigures(target.scheme)} />
      </SchemeCard>
      <FormCard>
        <OrderForm needs={[arn, limits]} checks={checks} onAdd={addToCart}>
          <ChoiceButtons
            title="Investment Type"
            options={target.ways}
            textOf={(entry) => titles[entry]}
            chosen={way}
            onChoose={setWay}
          />
          {field}
          {isPlan ? (
            <PlanFields
              kind="STP"
              limits={limits}
              plan={plan}
              onPlan={(next) => change((present) => ({ plan: next(present.plan) }))}
              amount={amount}
              onAmount={(next) => change(() => ({ amount: next }))}
            />
          ) : (
            <QuantityFields
              quantity={quantity}
              onQuantity={(next) => change(() => ({ quantity: next }))}
              holding={holding}
              row={row}
            />
          )}
        </OrderForm>
      </FormCard>
    </OrderFrame>
  );
}

/**
 * The styles are made inside a function, as they depend on the brand's colour, and the arrows take
 * whichever tint `textOn` gives for that ground. The radius of 22 is half of 44, which makes the
 * button round.
 */
const useStyles = brandStyles(() =>
  StyleSheet.create({
    divider: { flexDirection: 'row', alignItems: 'center', gap: space.m },
    rule: { flex: 1, height: 1, backgroundColor: ground.line },
    circle: { width: 44, height: 44, borderRadius: 22, backgroundColor: colors.appPrimaryColor },
    arrows: { width: 20, height: 20, tintColor: textOn(colors.appPrimaryColor) },
  }),
);
