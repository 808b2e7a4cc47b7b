import type { BuildOverrides } from './buildOverrides';

declare global {
  var __BUILD__: BuildOverrides | undefined;
}

/** Tests set `__BUILD__`; a person puts `?brand=<name>` behind the address; the server has a brand of its own. */
export function buildOverrides(): BuildOverrides {
  if (typeof document === 'undefined') return globalThis.__BUILD__ ?? {};
  const served = document.querySelector<HTMLMetaElement>('meta[name="build-brand"]')?.content;
  const asked = new URLSearchParams(window.location.search).get('brand');
  const brand = asked ?? served;
  return { ...(brand && { brand }), ...globalThis.__BUILD__ };
}
