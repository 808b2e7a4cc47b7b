import { cloneElement, useEffect, useEffectEvent, useRef, type ReactElement, type ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type RefreshControlProps } from 'react-native';

import { watchPull } from './watchPull';

/** How far below the list's edge the spinner stands while the list is loading, and must be pulled to load it. */
const outside = 60;

function place(spinner: HTMLElement, distance: number, transition = 'transform 200ms ease-out') {
  spinner.style.transition = transition;
  spinner.style.transform = `translateY(${distance}px)`;
}

/**
 * The toolkit's browser half draws a list's `refreshControl` around the list and does nothing else. Here a spinner
 * follows the finger or the mouse, and comes out when the keyboard reaches it.
 */
export function PullToRefresh({
  refreshing,
  onRefresh,
  tintColor,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const spinner = useRef<HTMLElement>(null);
  const refresh = useEffectEvent(() => onRefresh?.());
  const rest = () => place(spinner.current!, refreshing ? outside : 0);

  useEffect(() => {
    const shown = spinner.current!;
    place(shown, refreshing ? outside : 0);
    if (refreshing) return undefined;
    return watchPull(shown.parentElement!.parentElement!, {
      onMove: (distance) => place(shown, Math.min(distance / 2, 1.5 * outside), 'none'),
      onEnd: (distance) => {
        place(shown, 0);
        if (distance / 2 >= outside) refresh();
      },
    });
  }, [refreshing]);

  const list = children as ReactElement<{ children?: ReactNode }>;
  return cloneElement(
    list,
    {},
    <View style={styles.edge}>
      <Pressable
        ref={spinner as never}
        role="button"
        aria-label="Refresh"
        aria-busy={refreshing}
        style={styles.spinner}
        onPress={() => onRefresh?.()}
        onFocus={() => spinner.current!.matches(':focus-visible') && place(spinner.current!, outside)}
        onBlur={rest}
      >
        <ActivityIndicator aria-hidden animating={refreshing} hidesWhenStopped={false} color={tintColor} />
      </Pressable>
    </View>,
    list.props.children,
  );
}

const styles = StyleSheet.create({
  edge: { position: 'sticky' as 'absolute', top: 0, height: 0, zIndex: 10, alignItems: 'center' },
  spinner: {
    position: 'absolute',
    top: -48,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#ffffff',
    boxShadow: '0 2px 8px #00000033',
  },
});
