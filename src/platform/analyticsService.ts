export interface AnalyticsEvent {
  name: string;
  parameters: Record<string, unknown>;
}

declare global {
  /** What was logged, for journeys to read. */
  var __ANALYTICS__: AnalyticsEvent[] | undefined;
}

/** The one place where an analytics service hangs in. None is chosen yet, so nothing leaves the phone. */
export const analyticsService = {
  async setEnabled(_isOn: boolean) {},
  async log(name: string, parameters: AnalyticsEvent['parameters']) {
    if (globalThis.__BUILD__) (globalThis.__ANALYTICS__ ??= []).push({ name, parameters });
  },
};
