interface Screens {
  names: readonly string[];
  open: (name: any, params?: any) => unknown;
  /** Goes back to the home screen, with nothing known of what the platform has told. False where there is none. */
  beginAnew: () => boolean;
}

declare global {
  /** Every screen. Journeys open one without the way that leads to it. */
  var __SCREENS__: Screens | undefined;
}

export const isPlayed = Boolean(globalThis.__BUILD__);

/**
 * A journey may look at a message only seconds after it came, when its machine is busy. One that should be gone must not
 * pass as that by going away by itself. So there it stays longer than any journey waits.
 */
export const patience = isPlayed ? 60 : 1;

export function showScreensToJourneys(screens: Screens) {
  if (isPlayed) globalThis.__SCREENS__ = screens;
}
