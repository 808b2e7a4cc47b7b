import { useAppState } from '@/session/appState';

/**
 * Styles with the brand's colours, as a hook. They are built anew when the distributor's look arrives, and the views
 * that use them redraw at once.
 */
export function brandStyles<Styles>(build: () => Styles) {
  let styles: Styles;
  let builtFor: unknown;
  return function useBrandStyles() {
    const brandColors = useAppState((state) => state.brandColors);
    if (brandColors !== builtFor) styles = build();
    builtFor = brandColors;
    return styles;
  };
}
