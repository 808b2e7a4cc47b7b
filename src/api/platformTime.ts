let told = 0;

/** Takes note of a reply's `Date`. A browser hides it from pages that come from elsewhere. */
export function notePlatformTime(date: unknown) {
  told = Math.max(told, Date.parse(String(date)) || 0);
}

/** Now, unless the platform has been later already: a phone's clock may be slow. */
export const nowAtPlatform = () => Math.max(Date.now(), told);
