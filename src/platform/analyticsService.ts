export interface AnalyticsEvent {
  name: string;
  parameters: Record<string, unknown>;
}

/** The one place where an analytics service hangs in. None is chosen yet, so nothing leaves the phone. */
export const analyticsService = {
  async setEnabled(_isOn: boolean) {},
  async log(_name: string, _parameters: AnalyticsEvent['parameters']) {},
};
