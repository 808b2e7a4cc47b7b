import { createContext, useCallback, useContext, useRef } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps, type View } from 'react-native';

import { allowsMotion } from './motion';

/** A line of text with its label, and some air above it. */
const usualRoom = 120;

const Reveal = createContext<(view: View | null, roomAbove?: number) => void>(() => {});

/** Brings a part of the form into sight, with what stands right above it. */
export const useReveal = () => useContext(Reveal);

/** The toolkit's types leave out what its scrolling views can do. */
const contentOf = (scroll: ScrollView) => (scroll as unknown as { getInnerViewRef: () => View }).getInnerViewRef();

/** Scrolls a form, and keeps the field that is being typed in above the keyboard. */
export function FormScroll(props: ScrollViewProps) {
  const scroll = useRef<ScrollView>(null);
  const reveal = useCallback((view: View | null, roomAbove = usualRoom) => {
    const area = scroll.current;
    if (!area) return;
    view?.measureLayout(contentOf(area), (_, y) =>
      area.scrollTo({ y: Math.max(0, y - roomAbove), animated: allowsMotion() }),
    );
  }, []);
  return (
    <Reveal value={reveal}>
      <ScrollView
        ref={scroll}
        style={styles.area}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...props}
      />
    </Reveal>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
