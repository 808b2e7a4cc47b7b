/**
 * Addresses reach the app in replies, notifications and partners' pages: never one that runs or carries content of its
 * own, or reads the phone's files. All others are for other apps, payment apps among them.
 */
export const isOpenable = (address?: string | null): address is string =>
  /^[a-z][a-z0-9+.-]*:/i.test(address?.trim() ?? '') &&
  !/^(javascript|vbscript|data|file|filesystem|content|blob|about|view-source):/i.test(address!.trim());
