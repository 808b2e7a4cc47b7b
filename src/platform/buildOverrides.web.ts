import type { BuildOverrides } from './buildOverrides';

/**
 * Tests set `__BUILD__`; a person puts `?brand=<name>` behind the address, or `?catalogue`; the server has a brand
 * of its own.
 */
export function buildOverrides(): BuildOverrides {
  if (typeof document === 'undefined') return globalThis.__BUILD__ ?? {};
  const served = document.querySelector<HTMLMetaElement>('meta[name="build-brand"]')?.content;
  const asked = new URLSearchParams(window.location.search);
  const brand = asked.get('brand') ?? served;
  return { ...(brand && { brand }), catalogue: asked.get('catalogue') ?? undefined, ...globalThis.__BUILD__ };
}
