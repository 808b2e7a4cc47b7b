/** A browser knows only whether it is connected; "unknown" would count as offline. */
export function watchConnection(report: (state: { type?: string }) => void) {
  const tell = () => report({ type: navigator.onLine ? 'OTHER' : 'NONE' });
  tell();
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
