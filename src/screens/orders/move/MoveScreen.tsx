import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormCard } from '@/components/Card';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import { Figures } from '@/components/Figures';
import { transactionModes } from '@/config/tables/orders';
import { useAnswer } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { MemberCard } from '@/shared/invest/MemberCard';
import { returnFigures } from '@/shared/invest/schemes';
import { SchemeCard } from '@/shared/invest/SchemeCard';

import { exitLimits, noLimits, targetsNamed } from '../exchanges/exits';
import type { TwinExchange } from '../exchanges/exchange';
import { HoldingCard } from '../holdings/HoldingCard';
import { TargetPage } from '../parts/TargetPage';
import { useAddToCart } from '../parts/useAddToCart';
import { useLast } from '../parts/useLast';
import { useTargetSearch } from '../parts/useTargetSearch';

import { Switch } from './Switch';
import type { TransferProps } from './transfer';

interface Props {
  exchange: TwinExchange;
  /** Each exchange plans transfers in its own way. */
  Transfer: ComponentType<TransferProps>;
}

/** Moves a holding into another scheme of its fund house, at once or bit by bit. */
export function MoveScreen({ exchange, Transfer }: Props) {
  const { exits, moves } = exchange;
  const { kinds, isKindFirst } = moves;
  const held = useParams(exits.move.form);
  const { holding, member } = held;
  const order = useAddToCart(exchange, member);
  const [kind, setKind] = useState(kinds[0]);
  const [mode, setMode] = useState(transactionModes[0]);

  const soughtFor = isKindFirst ? kind.lookup : kinds[0].lookup;
  const source = useAnswer(exitLimits(holding, soughtFor));
  const search = useTargetSearch((text) =>
    targetsNamed(text, held, soughtFor, isKindFirst ? { section: soughtFor } : {}),
  );
  // What was filled in waits here while another target is sought.
  const target = useLast(search.target);
  const limits = useAnswer(search.target && exitLimits(search.target, kind.lookup));
  const sourceCodes = useLast(source.answer)?.schemeCodes ?? '';

  // … and while the other kind of move shows.
  const [opened, setOpened] = useState([kind]);
  const choose = (next: typeof kind) => {
    setKind(next);
    setOpened([...new Set([...opened, next])]);
    if (isKindFirst) search.startAnew();
  };
  const kindButtons = (
    <ChoiceButtons
      title="Transfer Type"
      options={kinds}
      textOf={({ title }) => title}
      chosen={kind}
      onChoose={choose}
    />
  );
  return (
    <TargetPage
      title={exits.move.title}
      exchange={exchange}
      member={member}
      order={order}
      search={search}
      source={
        <>
          <MemberCard member={member} onPress={() => void AppNavigator.navigate(exits.move.list)} />
          <HoldingCard holding={holding} />
        </>
      }
      kind={isKindFirst && kindButtons}
    >
      {target && (
        <>
          <SchemeCard scheme={target}>
            <Figures of={returnFigures(target)} />
          </SchemeCard>
          <FormCard>
            {!isKindFirst && kindButtons}
            {opened.map((entry) => {
              const Side = entry === kinds[0] ? Switch : Transfer;
              return (
                <View key={entry.section} style={entry !== kind && styles.hidden}>
                  <Side
                    exchange={exchange}
                    move={{ holding, member, target, mode, sourceCodes, limits: limits.answer ?? noLimits }}
                    section={entry.section}
                    event={exits.move.event}
                    order={order}
                    changeMode={(part) => part.mode && setMode(part.mode)}
                    asked={[source, limits]}
                  />
                </View>
              );
            })}
          </FormCard>
        </>
      )}
    </TargetPage>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
