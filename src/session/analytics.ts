export const setAnalyticsEventsCollectionEnabled = async () => {};
export const logScreenViewEvent = async (_: { screen_name: string; screen_class: string }) => {};
