import type { ScrollViewProps } from 'react-native';

/**
 * Keeps what is being looked at in its place while the first of a ScrollView's two parts grows or shrinks above it.
 */
export const useKeptPlace = (): { scroll: ScrollViewProps; above: object } => ({
  scroll: { maintainVisibleContentPosition: { minIndexForVisible: 1 } },
  above: {},
});
