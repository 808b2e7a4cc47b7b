interface Screens {
  names: readonly string[];
  open: (name: any, params?: any) => unknown;
  /** Goes back to the home screen, with nothing known of what the platform has told. */
  beginAnew: () => unknown;
}

declare global {
  /** Every screen that is built. Journeys open one without the way that leads to it. */
  var __SCREENS__: Screens | undefined;
}

export function showScreensToJourneys(screens: Screens) {
  if (globalThis.__BUILD__) globalThis.__SCREENS__ = screens;
}
