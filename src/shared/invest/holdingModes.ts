import { ifOne, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { Fault } from '@/components/messages';
import { knownAnswer, fetchAnswer } from '@/session/answers';
import { fieldsOf } from '@/utils/fields';

/** The codes that mean the same mode of holding. */
const builtIn = {
  singleHoldingNature: ['Single', 'SI', 'SINGLY', 'S', 'single'],
  jointHoldingNature: ['JO', 'Joint', 'J', 'JOINTLY', 'join', 'joint'],
  anyoneSurvivorHoldingNature: [
    'AS',
    'Anyone or Survivor',
    'EITHER OR SURVIVOR',
    'E',
    'anyone or survivor',
    'survivor',
    'ES',
  ],
};

type HoldingModes = typeof builtIn;

const names = Object.keys(builtIn) as (keyof HoldingModes)[];

/** The sets as the platform has them; one that it leaves out or sends empty is missing. */
const holdingModes = (): Question<Partial<HoldingModes>> => ({
  url: API_URLS.bseInvest.mohMaster,
  method: 'GET',
  read: ifOne(({ data }) => {
    const sets = names.map((name) => [name, Object.keys(fieldsOf(fieldsOf(data)[name]))] as const);
    return Object.fromEntries(sets.filter(([, codes]) => codes.length > 0));
  }),
  words: { refused: '', lost: '' },
});

/** Asks in the background until all sets have come. */
export async function fetchBSEMOHMaster() {
  const known = knownAnswer(holdingModes());
  if (!known || names.some((name) => !known[name])) await fetchAnswer(holdingModes());
}

/**
 * An exchange takes money into a holding, and out of it, only under a code of the same mode of holding. A mode that
 * nobody knows is left to the exchange.
 */
export function holdingModeFault(moh: string, holdingNature: string): Fault {
  const sets = { ...builtIn, ...knownAnswer(holdingModes()) };
  const own = Object.values(sets).find((codes) => codes.includes(moh));
  if (!own || own.includes(holdingNature)) return undefined;
  return {
    title: 'Message',
    alert:
      `Client is created with "${moh}" Mode of holding which is not matching to Scheme's holding nature,\n` +
      'please select another holding or register in other holding',
  };
}
