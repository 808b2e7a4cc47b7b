import { isOpenable } from './openable';

/**
 * Partners' pages name Android's apps as its browsers want it: the address in pieces, and another one for phones without
 * the app. Apart from browsers nobody can open that, so here are the addresses meant, the best first.
 */
export function waysTo(address: string): string[] {
  const [, place, extras] = /^intent:(.*)#Intent;(.*)$/is.exec(address.trim()) ?? [];
  if (extras === undefined) return [address];
  const valueOf = (name: string) =>
    extras
      .split(';')
      .find((field) => field.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = valueOf('scheme');
  const app = valueOf('package');
  const ways = [
    scheme && `${scheme}:${place}`,
    decodeURIComponent(valueOf('S.browser_fallback_url') ?? ''),
    app && `market://details?id=${app}`,
  ];
  return ways.filter(isOpenable);
}
