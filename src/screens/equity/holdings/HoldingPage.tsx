import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AnswerScroll, Nothing } from '@/components/Answers';
import { FormScroll } from '@/components/FormScroll';
import { Page } from '@/components/Page';
import { useAnswer } from '@/session/answers';
import { pageMargin, space } from '@/theme/layout';

import { holdingNamed, myHoldings, type Holding } from './holdings';

interface Props {
  title: string;
  id: string;
  children: (holding: Holding) => ReactNode;
}

/** A page about the shares of one company, as the list knows them. */
export function HoldingPage({ title, id, children }: Props) {
  const holdings = useAnswer(myHoldings(), { kept: 'once' });
  const present = holdingNamed(id, holdings.answer);
  // Once the last share is sold, the page stays until the investor has read what became of the order.
  const [last, setLast] = useState(present);
  if (present && present !== last) setLast(present);
  const holding = present ?? (last?.id === id ? last : undefined);
  return (
    <Page title={title}>
      {holding ? (
        <FormScroll contentContainerStyle={styles.page}>{children(holding)}</FormScroll>
      ) : (
        <AnswerScroll asked={holdings} what="This holding">
          {() => <Nothing text="You no longer hold these shares." />}
        </AnswerScroll>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: space.l, padding: pageMargin } });
