import { useAppState } from '@/session/appState';

/**
 * Styles with the brand's colours, as a hook. They are built anew when the distributor's look arrives, and the views
 * that use them redraw at once.
 */
export function brandStyles<Styles>(build: () => Styles) {
  let styles: Styles;
  let builtFor: number | undefined;
  return function useBrandStyles() {
    const look = useAppState((state) => state.looks);
    if (look !== builtFor) styles = build();
    builtFor = look;
    return styles;
  };
}
