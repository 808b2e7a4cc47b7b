type Place = { name: string; depth: number; index: number };
type Change = (value: unknown, place: Place) => unknown;

const isContainer = (value: unknown): value is object => typeof value === 'object' && value !== null;

const ofAnotherType = (value: unknown, { index }: Place) => {
  if (Array.isArray(value)) return index % 2 ? 'a text' : { a: 'record' };
  if (isContainer(value)) return index % 2 ? 'a text' : ['a list'];
  if (typeof value === 'string') return index % 2 ? 7 : { a: 'record' };
  return index % 2 ? 'a text' : ['a list'];
};

/** Rebuilds a reply from its leaves up; what becomes undefined is missing in the end. */
function rebuild(value: unknown, change: Change, depth = 0): unknown {
  if (!isContainer(value)) return value;
  const changed = Object.entries(value).map(([name, part], index) => {
    const place = { name, depth, index };
    return [name, change(rebuild(part, change, depth + 1), place)] as const;
  });
  return Array.isArray(value) ? changed.map(([, part]) => part) : Object.fromEntries(changed);
}

// Without the platform's yes, nobody would look at what comes with it.
const isAnswer = ({ name, depth }: Place) => depth === 0 && name === 'status';

const eachValue =
  (change: Change): Change =>
  (value, place) =>
    isContainer(value) || isAnswer(place) ? value : change(value, place);

/** A few of each list's entries stay, so that its other entries are met as well. */
const eachPart =
  (isMeant: (depth: number) => boolean, change: Change): Change =>
  (value, place) =>
    isContainer(value) && isMeant(place.depth) && !(/^\d+$/.test(place.name) && place.index % 3 === 0)
      ? change(value, place)
      : value;

const halfAndHalf = eachValue((value, place) => (place.index % 2 ? ofAnotherType(value, place) : null));

/** Null or another type, by the place of a part or the size of what is in it. */
const nullOrOther: Change = (value, place) =>
  (place.index + Object.keys(value as object).length) % 2 ? null : ofAnotherType(value, place);

/** Together they meet each field as one that is missing, and as one that is null or of another type. */
const spoilers = {
  'values that are missing': eachValue(() => undefined),
  'some values null, the others of another type': halfAndHalf,
  'data that is null or of another type': eachPart((depth) => depth === 0, nullOrOther),
  'records and lists that are null or of another type': eachPart((depth) => depth > 0, nullOrOther),
  'no word of whether it is accepted': (value, place) => (isAnswer(place) ? undefined : value),
} satisfies Record<string, Change>;

export type Spoiler = keyof typeof spoilers;

export const allSpoilers = Object.keys(spoilers) as Spoiler[];

/** A reply as a platform with a fault might send it. */
export const spoil = (body: string, spoiler: Spoiler) => JSON.stringify(rebuild(JSON.parse(body), spoilers[spoiler]));
