import { useEffect, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList, Unloaded } from '@/components/Answers';
import { Text } from '@/components/Text';
import { useSteady } from '@/components/useSteady';
import type { Answered } from '@/session/answers';
import { space } from '@/theme/layout';

import { recallOrders, settlingNotice, useIsSettling } from '../exchanges/heldOrders';

interface Props<Item> {
  asked: Answered<unknown>;
  items: readonly Item[] | undefined;
  keyOf: (item: Item) => string;
  none: string;
  what: string;
  /** Under which name these orders are held back. */
  held: string;
  /** Stands above the list. */
  notice?: string | ReactElement;
  /** Nothing goes out while the list is locked. */
  draw: (item: Item, isLocked: boolean) => ReactNode;
}

/**
 * Orders that can still be sent. What goes out is what stands there: the list has to be the platform's latest, and
 * nothing can be tapped just after it has moved.
 */
export function OrderList<Item>({ asked, items, keyOf, held, notice, draw, ...list }: Props<Item>) {
  useEffect(() => void recallOrders(held), [held]);
  const isSettling = useIsSettling(held);
  const above = notice || (isSettling && settlingNotice);
  const isOld = items !== undefined && !asked.isCurrent && !asked.isAsking;
  const isSteady = useSteady(items && JSON.stringify([items, !!above, isOld]));
  const isLocked = !asked.isCurrent || isSettling || !isSteady;
  return (
    <View style={[styles.whole, !isSteady && styles.untouchable]}>
      {!!above && (
        <Text look="body" role="status" style={styles.notice}>
          {above}
        </Text>
      )}
      <AnswerList
        {...list}
        asked={asked}
        items={items}
        keyExtractor={keyOf}
        ListHeaderComponent={isOld ? <Unloaded what={list.what} asked={asked} /> : undefined}
        renderItem={({ item }) => <>{draw(item, isLocked)}</>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  notice: { padding: space.m, textAlign: 'center' },
});
