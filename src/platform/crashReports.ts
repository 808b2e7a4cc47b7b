export const setCrashReportsEnabled = (_isOn: boolean) => {};
