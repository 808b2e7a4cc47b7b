import type { Fault } from '@/components/messages';

/** What a scheme's name says of its earnings, if anything. Before "Fund" such words may belong to the name itself. */
function optionIn(schemeName: string) {
  const ending = schemeName.split(/\bfund\b/i).at(-1) ?? '';
  if (/growth/i.test(ending)) return 'growth';
  return /idcw|dividend/i.test(ending) ? 'dividend' : undefined;
}

/** Beyond the option nothing is compared: an exchange may spell a fund in its own way. */
export function optionFault(held: string, bought: string): Fault {
  const [own, other] = [held, bought].map(optionIn);
  if (!own || !other || own === other) return undefined;
  return `This folio has the ${own} option, but the exchange would buy the ${other} option. Please contact your distributor.`;
}
