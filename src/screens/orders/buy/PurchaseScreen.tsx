import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Nothing } from '@/components/Answers';
import { FormCard } from '@/components/Card';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import { Figures } from '@/components/Figures';
import { AppNavigator, useParams } from '@/session/navigator';
import { useToday } from '@/session/useToday';
import { MemberCard } from '@/shared/invest/MemberCard';
import { SchemeCard } from '@/shared/invest/SchemeCard';
import { returnFigures } from '@/shared/invest/schemes';
import { stillFrom } from '@/utils/dates';

import type { Exchange } from '../exchanges/exchange';
import { OrderPage } from '../parts/OrderPage';
import { useAddToCart } from '../parts/useAddToCart';

import { firstDraft, type PurchaseDraft } from './draft';
import type { PlanProps } from './plan';

interface Props {
  exchange: Exchange;
  Lumpsum: ComponentType<PlanProps>;
  /** Each exchange plans in its own way. */
  SIP: ComponentType<PlanProps>;
}

/** Buys a scheme for a member, once or by instalments. */
export function PurchaseScreen({ exchange, Lumpsum, SIP }: Props) {
  const purchase = useParams(exchange.routes.purchase);
  const { scheme, member, isFrom } = purchase;
  const order = useAddToCart(exchange, member);
  const [chosenDraft, setDraft] = useState(() => firstDraft(purchase));
  const draft = { ...chosenDraft, orderDay: stillFrom(useToday(), chosenDraft.orderDay) };
  const change = (part: Partial<PurchaseDraft>) => setDraft((present) => ({ ...present, ...part }));

  const plans = { Lumpsum: scheme.allowsPurchase && Lumpsum, SIP: scheme.allowsSIP && SIP };
  const offered = (['Lumpsum', 'SIP'] as const).filter((name) => plans[name]);
  const [chosen, setChosen] = useState(offered[0]);
  // What was filled in on one side waits there while the other one shows.
  const [opened, setOpened] = useState(offered.slice(0, 1));
  const [taps, setTaps] = useState(0);
  const choose = (name: (typeof offered)[number]) => {
    setChosen(name);
    setTaps(taps + 1);
    setOpened([...new Set([...opened, name])]);
    if (name === 'SIP') change({ orderDay: undefined });
  };

  const changeMember = () => {
    if (isFrom === 'recommendedFunds') AppNavigator.goBack();
    else void AppNavigator.navigate(exchange.routes.member);
  };
  return (
    <OrderPage title="Purchase and SIP" exchange={exchange} member={member} order={order}>
      <MemberCard member={member} onPress={changeMember} />
      <SchemeCard scheme={scheme} folioNo={isFrom === 'existing' ? scheme.folioNo : undefined}>
        <Figures of={returnFigures(scheme)} />
      </SchemeCard>
      {!chosen && <Nothing text="This scheme takes no orders at present." />}
      {chosen && (
        <FormCard>
          <ChoiceButtons title="Investment Type" options={offered} textOf={String} chosen={chosen} onChoose={choose} />
          {opened.map((name) => {
            const Plan = plans[name] as ComponentType<PlanProps>;
            return (
              <View key={name} style={name !== chosen && styles.hidden}>
                <Plan {...{ exchange, purchase, draft, change, order, taps }} />
              </View>
            );
          })}
        </FormCard>
      )}
    </OrderPage>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
