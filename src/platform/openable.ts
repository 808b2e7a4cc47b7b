const refused = [
  /^(javascript|vbscript|data|file|filesystem|content|blob|about|view-source):/i,
  // Signs somebody in to this very app. Others' pages may call a field the same.
  /^(?!https?:).*loginData=/is,
];

/**
 * Addresses reach the app in replies, notifications and partners' pages: never one that runs or carries content of its
 * own, reads the phone's files, or changes who is signed in. All others are for other apps, payment apps among them.
 */
export const isOpenable = (address?: string | null): address is string => {
  const text = address?.trim() ?? '';
  return /^[a-z][a-z0-9+.-]*:/i.test(text) && !refused.some((kind) => kind.test(text));
};
