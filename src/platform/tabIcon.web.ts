/** Without an icon of its own the page would have the browser ask the server for one that is not there. */
export function showTabIcon(color: string) {
  const icon = document.createElement('link');
  icon.rel = 'icon';
  icon.href = `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><rect width="32" height="32" rx="8" fill="${color}"/>` +
      '<path d="M8 24v-5m8 5V14m8 10V8" stroke="#fff" stroke-width="4" stroke-linecap="round"/></svg>',
  )}`;
  document.head.append(icon);
}
