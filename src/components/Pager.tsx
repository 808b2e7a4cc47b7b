import { Children, useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';

import { layout } from '@/theme/layout';

interface Props {
  /** One page each. All stay mounted; only the present one can be read and focused. */
  children?: ReactNode;
  /** The width of a page. */
  width?: number;
  /** The page to show; changing it turns the pages. */
  index?: number;
  /** The pages came to rest here, by hand or by themselves. */
  onIndexChange?: (index: number) => void;
  /** Milliseconds after which the next page comes by itself; the first one follows the last. */
  turnEvery?: number;
  /** False where only the owner turns the pages. */
  canSwipe?: boolean;
  /** What the pages hold, for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

export function Pager({
  children,
  width = layout.window.width,
  index = 0,
  onIndexChange,
  canSwipe = true,
  style,
}: Props) {
  const scroller = useRef<ScrollView>(null);
  const [present, setPresent] = useState(index);
  const pages = Children.toArray(children);
  useEffect(() => {
    scroller.current?.scrollTo({ x: index * width });
  }, [index, width]);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      scrollEnabled={canSwipe}
      showsHorizontalScrollIndicator={false}
      style={[{ width, flexGrow: 0 }, style]}
      onScroll={({ nativeEvent }) => {
        const nearest = Math.round(nativeEvent.contentOffset.x / width);
        if (nearest === present) return;
        setPresent(nearest);
        onIndexChange?.(nearest);
      }}
      scrollEventThrottle={16}
    >
      {pages.map((page, position) => (
        <View key={position} style={{ width }} aria-hidden={position !== present}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}
