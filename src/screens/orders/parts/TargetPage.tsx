import { useEffect, useRef, useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import close from '@/assets/images/common/close.svg';
import { CardShapes, Nothing, Unloaded } from '@/components/Answers';
import { FormCard } from '@/components/Card';
import { CustomTextInput } from '@/components/CustomTextInput';
import { FormScroll } from '@/components/FormScroll';
import { Page } from '@/components/Page';
import type { Member } from '@/shared/invest/members';
import { pageMargin, space } from '@/theme/layout';

import type { Exchange } from '../exchanges/exchange';

import { useCartButton } from './cart';
import { HitRow } from './HitRow';
import { WordOfSuccess } from './OrderPage';
import type { AddToCart } from './useAddToCart';
import type { TargetSearch } from './useTargetSearch';

interface Props {
  title: string;
  exchange: Exchange;
  member: Member;
  order: AddToCart;
  search: TargetSearch<unknown>;
  /** What is to move. */
  source: ReactNode;
  /** Stands above the field, where targets are sought for one kind of move. */
  kind?: ReactNode;
  /** The order itself. It shows as long as there is a scheme to move into. */
  children: ReactNode;
}

/** The page of an order form that begins with the search for a target scheme. */
export function TargetPage({ title, exchange, member, order, search, source, kind, children }: Props) {
  const list = useRef<FlatList>(null);
  const [fieldTop, setFieldTop] = useState(0);
  const cart = useCartButton(exchange, member);
  const { text, type, clear, hits, choose, isChosen, target } = search;
  const found = isChosen ? undefined : hits.answer;

  const shown = found ?? (isChosen ? target : undefined);
  useEffect(() => {
    // What was found, or chosen, stands under the field, and not under the keyboard.
    if (shown) list.current?.scrollToOffset({ offset: fieldTop });
  }, [shown, fieldTop]);

  return (
    <Page title={title} isBusy={order.isSending} {...cart}>
      <FlatList
        ref={list}
        renderScrollComponent={(props) => <FormScroll {...props} />}
        contentContainerStyle={styles.page}
        data={found?.hits}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <HitRow schemeName={item.schemeName} onPress={() => choose(item)} />}
        ListHeaderComponent={
          <View style={styles.head}>
            {source}
            <FormCard onLayout={({ nativeEvent }) => setFieldTop(nativeEvent.layout.y)}>
              {kind}
              <CustomTextInput
                header="Search Target Scheme"
                placeHolder="Search Target Scheme"
                value={text}
                onChangeText={type}
                showRightView={text !== ''}
                isLoading={hits.isAsking}
                rightImage={close}
                rightLabel="Clear"
                rightAction={clear}
              />
            </FormCard>
            {isChosen && !target && <CardShapes count={1} />}
            <View style={isChosen && target ? styles.form : styles.hidden}>{children}</View>
          </View>
        }
        ListEmptyComponent={
          <>
            {found && <Nothing text={found.message || 'No schemes found.'} />}
            {!isChosen && hits.isMissing && <Unloaded what="The schemes" asked={hits} />}
          </>
        }
      />
      <WordOfSuccess order={order} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: pageMargin },
  head: { gap: space.l, paddingBottom: space.m },
  form: { gap: space.l },
  hidden: { display: 'none' },
});
