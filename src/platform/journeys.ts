interface Screens {
  names: readonly string[];
  open: (name: any, params?: any) => unknown;
}

declare global {
  /** Every screen that is built. Journeys open one without the way that leads to it. */
  var __SCREENS__: Screens | undefined;
}

export function showScreensToJourneys(screens: Screens) {
  if (globalThis.__BUILD__) globalThis.__SCREENS__ = screens;
}
