import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList, Unloaded } from '@/components/Answers';
import { Text } from '@/components/Text';
import { useSteady } from '@/components/useSteady';
import type { Answered } from '@/session/answers';
import { space } from '@/theme/layout';

interface Props<Item> {
  asked: Answered<unknown>;
  items: readonly Item[] | undefined;
  keyOf: (item: Item) => string;
  none: string;
  what: string;
  /** Stands above the list. */
  notice?: string | ReactElement;
  /** Nothing goes out while the list is locked. */
  draw: (item: Item, isLocked: boolean) => ReactNode;
}

/**
 * Orders that can still be sent. What goes out is what stands there: the list has to be the platform's latest, and
 * nothing can be tapped just after it has moved.
 */
export function OrderList<Item>({ asked, items, keyOf, notice, draw, ...list }: Props<Item>) {
  const isOld = items !== undefined && !asked.isCurrent && !asked.isAsking;
  // Of a list that was empty nobody knows what has come into it since.
  const known = items?.length || asked.isCurrent ? items : undefined;
  const isSteady = useSteady(known && JSON.stringify([known, !!notice, isOld]));
  const isLocked = !asked.isCurrent || !isSteady;
  return (
    <View style={[styles.whole, !isSteady && styles.untouchable]}>
      {!!notice && (
        <Text look="body" role="status" style={styles.notice}>
          {notice}
        </Text>
      )}
      <AnswerList
        {...list}
        asked={{ ...asked, isMissing: asked.isMissing || isOld }}
        items={known}
        keyExtractor={keyOf}
        ListHeaderComponent={isOld && known ? <Unloaded what={list.what} asked={asked} /> : undefined}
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
