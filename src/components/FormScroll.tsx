import { createContext, useCallback, useContext, useRef, type Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps, type View } from 'react-native';

import { allowsMotion } from './motion';

const Reveal = createContext<(view: View | null) => void>(() => {});

/** Brings a part of the form into sight. */
export const useReveal = () => useContext(Reveal);

/** A field's own height, and some air above it. */
const roomAbove = 120;

/** The toolkit's types leave out what its scrolling views can do. */
const contentOf = (scroll: ScrollView) => (scroll as unknown as { getInnerViewRef: () => View }).getInnerViewRef();

/** Scrolls a form, and keeps the field that is being typed in above the keyboard. */
export function FormScroll({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const scroll = useRef<ScrollView>(null);
  const hold = useCallback(
    (view: ScrollView | null) => {
      scroll.current = view;
      if (typeof ref === 'function') ref(view);
      else if (ref) ref.current = view;
    },
    [ref],
  );
  const reveal = useCallback((view: View | null) => {
    const area = scroll.current;
    if (!area) return;
    view?.measureLayout(contentOf(area), (_, y) =>
      area.scrollTo({ y: Math.max(0, y - roomAbove), animated: allowsMotion() }),
    );
  }, []);
  return (
    <Reveal value={reveal}>
      <ScrollView
        ref={hold}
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
