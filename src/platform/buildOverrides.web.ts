import type { BuildOverrides } from './buildOverrides';

/**
 * Tests set `__BUILD__`; a person puts `?brand=<name>`, `?loginScreen=<name>`, `?dashboardScreen=<name>` or
 * `?catalogue` behind the address; the server has a brand of its own.
 */
export function buildOverrides(): BuildOverrides {
  if (typeof document === 'undefined') return globalThis.__BUILD__ ?? {};
  const served = document.querySelector<HTMLMetaElement>('meta[name="build-brand"]')?.content;
  const asked = new URLSearchParams(window.location.search);
  const brand = asked.get('brand') ?? served;
  const settings = ['loginScreen', 'dashboardScreen', 'catalogue'].flatMap((name) => {
    const value = asked.get(name);
    return value === null ? [] : [[name, value]];
  });
  return { ...(brand && { brand }), ...Object.fromEntries(settings), ...globalThis.__BUILD__ };
}
