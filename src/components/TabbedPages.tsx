import Check from 'lucide-react-native/icons/check';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useDeferredValue, useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { arrowKeys } from '@/platform/arrowKeys';
import { colors } from '@/theme/colors';
import { ground } from '@/theme/ground';
import { space, useAppWidth } from '@/theme/layout';

import { allowsMotion } from './motion';
import { Pager } from './Pager';
import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

export interface TabbedPage {
  title: string;
  /** All pages stay mounted; one that is out of sight need not ask for anything yet. */
  page: (isShown: boolean) => ReactNode;
  /** A tick says that nothing is left to do there. */
  isDone?: boolean;
  /** It cannot be opened by its title. */
  isLocked?: boolean;
}

interface Props {
  label: string;
  pages: readonly TabbedPage[];
  index: number;
  onIndexChange: (index: number) => void;
  canSwipe?: boolean;
}

/** Pages under a strip of their titles. */
export function TabbedPages({ label, pages, index, onIndexChange, canSwipe = true }: Props) {
  const width = useAppWidth();
  const strip = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);
  // The browser measures late, and calls the function of an earlier drawing.
  const present = useRef(index);
  const [whole, setWhole] = useState(0);
  const [offset, setOffset] = useState(0);
  // The tap that opened the screen waits for the page in sight alone.
  const areOthersDrawn = useDeferredValue(true, false);
  useEffect(() => {
    present.current = index;
    // The title before the present one stays in sight, so that it is plain that there is more.
    strip.current?.scrollTo({ x: places.current[index - 1] ?? 0, animated: allowsMotion() });
  }, [index]);
  const measure = (place: number, x: number) => {
    places.current[place] = x;
    // Who opens the pages at a later one finds its title in sight.
    if (place === present.current - 1) strip.current?.scrollTo({ x, animated: false });
  };

  return (
    <View style={styles.whole}>
      <View style={styles.strip}>
        <ScrollView
          ref={strip}
          horizontal
          role="tablist"
          aria-label={label}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.titles, { minWidth: width }]}
          scrollEventThrottle={100}
          onContentSizeChange={setWhole}
          onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
          {...arrowKeys(pages.length)}
        >
          {pages.map(({ title, isDone, isLocked }, place) => {
            const isChosen = place === index;
            return (
              <Touchable
                key={title}
                role="tab"
                aria-selected={isChosen}
                aria-label={isDone ? `${title}, done` : undefined}
                disabled={isLocked && !isChosen}
                tabIndex={isChosen ? 0 : -1}
                onLayout={({ nativeEvent }) => measure(place, nativeEvent.layout.x)}
                onPress={() => !isChosen && onIndexChange(place)}
                style={styles.title}
              >
                {isDone && <Picture source={Check} style={styles.tick} tintColor={colors.laPalma} />}
                <Text look="name" tone={isChosen ? 'brand' : 'quiet'}>
                  {title}
                </Text>
                {isChosen && <View style={[styles.mark, { backgroundColor: colors.appPrimaryColor }]} />}
              </Touchable>
            );
          })}
        </ScrollView>
        {offset + width < whole - space.l && (
          <View style={styles.more} aria-hidden>
            <Picture source={ChevronRight} style={styles.tick} tintColor={colors.greyText} />
          </View>
        )}
      </View>
      <Pager
        index={index}
        onIndexChange={canSwipe ? onIndexChange : undefined}
        canSwipe={canSwipe}
        style={styles.whole}
      >
        {pages.map(({ title, page }, place) => (
          <View key={title} role="tabpanel" aria-label={title} style={styles.whole}>
            {(place === index || areOthersDrawn) && page(place === index)}
          </View>
        ))}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  strip: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: ground.line, backgroundColor: ground.color },
  titles: { paddingHorizontal: space.xs },
  title: {
    minHeight: 48,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    paddingHorizontal: space.m,
  },
  // Says that there are more titles, also where none is cut by the edge.
  more: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: ground.color,
    boxShadow: `-8px 0 8px ${ground.color}`,
  },
  tick: { width: 16, height: 16 },
  mark: { position: 'absolute', left: space.m, right: space.m, bottom: 0, height: 3, borderRadius: 2 },
});
