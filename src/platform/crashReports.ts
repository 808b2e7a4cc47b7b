/** The one place where a service for crash reports hangs in. None is chosen yet, so nothing leaves the phone. */
export const setCrashReportsEnabled = (_isOn: boolean) => {};
