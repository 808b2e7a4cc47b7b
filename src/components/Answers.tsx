import CloudOff from 'lucide-react-native/icons/cloud-off';
import Inbox from 'lucide-react-native/icons/inbox';
import { memo, type ReactElement, type ReactNode, type Ref } from 'react';
import {
  FlatList,
  ScrollView,
  StyleSheet,
  View,
  type FlatListProps,
  type ListRenderItemInfo,
  type ScrollViewProps,
} from 'react-native';

import type { Asked } from '@/session/answers';
import { colors } from '@/theme/colors';
import { pageMargin, space } from '@/theme/layout';

import { CustomButton } from './buttons';
import { Card } from './Card';
import { Picture, type PictureSource } from './Picture';
import { refreshView } from './refreshView';
import { ShimmerView } from './shimmer';
import { Text } from './Text';

type Asking = Omit<Asked<unknown>, 'answer'>;

const Sign = ({ picture }: { picture: PictureSource }) => (
  <View style={styles.sign}>
    <Picture source={picture} tintColor={colors.greyText} style={styles.signPicture} />
  </View>
);

/** What could not be loaded is said, with another try; it must not look like "there is none". */
export const Unloaded = ({ what = 'This', asked }: { what?: string; asked: { askAgain: () => unknown } }) => (
  <View style={styles.notice} role="status">
    <Sign picture={CloudOff} />
    <Text look="body" tone="quiet" isCentered>
      {what} could not be loaded.
    </Text>
    <CustomButton look="quiet" text="Try Again" onPress={() => void asked.askAgain()} />
  </View>
);

const lines = ['55%', '90%', '70%'] as const;

/** Stands where cards are going to be. */
export const CardShapes = ({ count = 5 }) => (
  <View style={styles.shapes} aria-hidden>
    {Array.from({ length: count }, (_, index) => (
      <Card key={index}>
        {lines.map((width) => (
          <View key={width} style={[styles.line, { width }]}>
            <ShimmerView />
          </View>
        ))}
      </Card>
    ))}
  </View>
);

interface ListProps<Item> extends Omit<FlatListProps<Item>, 'data' | 'refreshControl' | 'ListEmptyComponent'> {
  /** How asking for the items goes. */
  asked: Asking;
  items: readonly Item[] | undefined;
  /** Said when there is none; a view may lead on. */
  none: string | ReactElement;
  /** What the list holds, as the start of a sentence: "Your transactions". */
  what?: string;
  /** Stands in the list's place until the first answer. */
  shapes?: ReactElement;
}

/** Part of a row, unlike a style's gap: where its window begins between two rows, a list draws all from the first. */
const RowGap = memo(function RowGap() {
  return <View style={styles.gap} />;
});

interface RowProps extends ListRenderItemInfo<any> {
  draw: (info: ListRenderItemInfo<any>) => ReactNode;
}

/** Scrolling draws the list anew at every step; a row is drawn anew only when its screen is. */
const Row = memo(function Row({ draw, ...info }: RowProps) {
  return draw(info);
});

/** A list of answers, which draws only what is seen: pulled down it asks anew. */
export function AnswerList<Item>({ asked, items, none, what, shapes, renderItem, ...list }: ListProps<Item>) {
  const nothing = () => {
    if (asked.isMissing) return <Unloaded what={what} asked={asked} />;
    if (!items) return shapes ?? <CardShapes />;
    return typeof none === 'string' ? <Nothing text={none} /> : none;
  };
  return (
    <FlatList
      data={items as Item[] | undefined}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={8}
      // One at a time, so that a quick finger never waits on an inexpensive phone.
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      style={styles.whole}
      contentContainerStyle={styles.rows}
      ListHeaderComponentStyle={styles.header}
      ItemSeparatorComponent={RowGap}
      ListFooterComponentStyle={styles.footer}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      {...list}
      renderItem={(info) => <Row {...info} draw={renderItem as RowProps['draw']} />}
      ListEmptyComponent={nothing()}
      refreshControl={refreshView({ refreshing: asked.isPulled, onRefresh: asked.pull })}
    />
  );
}

interface NothingProps {
  text: string;
  picture?: PictureSource;
  /** What leads on. */
  children?: ReactNode;
}

export const Nothing = ({ text, picture = Inbox, children }: NothingProps) => (
  <View style={styles.notice}>
    <Sign picture={picture} />
    <Text look="body" tone="quiet" isCentered>
      {text}
    </Text>
    {children}
  </View>
);

interface ScrollProps<Answer> extends Omit<ScrollViewProps, 'children' | 'refreshControl'> {
  ref?: Ref<ScrollView>;
  asked: Asked<Answer>;
  what?: string;
  shapes?: ReactElement;
  /** Stands above the answer, whether there is one or not: the choices that it belongs to. */
  header?: ReactNode;
  children: (answer: Answer) => ReactNode;
}

/** A page made of one answer: pulled down it asks anew. */
export const AnswerScroll = <Answer,>({ asked, what, shapes, header, children, ...scroll }: ScrollProps<Answer>) => (
  <ScrollView
    style={styles.whole}
    contentContainerStyle={styles.page}
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    {...scroll}
    refreshControl={refreshView({ refreshing: asked.isPulled, onRefresh: asked.pull })}
  >
    {header}
    {asked.answer !== undefined && children(asked.answer)}
    {asked.answer === undefined &&
      (asked.isMissing ? <Unloaded what={what} asked={asked} /> : (shapes ?? <CardShapes />))}
  </ScrollView>
);

const styles = StyleSheet.create({
  whole: { flex: 1 },
  page: { flexGrow: 1, padding: pageMargin, gap: space.m },
  rows: { flexGrow: 1, padding: pageMargin },
  header: { marginBottom: space.m },
  gap: { height: space.m },
  footer: { marginTop: space.m },
  shapes: { gap: space.m },
  line: { height: 14 },
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.m, padding: space.xl },
  sign: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: '#0000000C',
  },
  signPicture: { width: 28, height: 28 },
});
