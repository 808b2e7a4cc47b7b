export interface Size {
  width: number;
  height: number;
}

export type Point = [x: number, y: number];

export interface Face {
  points: Point[];
  /** How much darker than the slice's own colour it is. */
  shade: number;
}

interface Ring {
  /** One number for each slice. */
  shares: number[];
  /** Degrees by which the ring leans back. */
  tilt: number;
  depth: number;
  hole: number;
  /** Room that the longest name takes. */
  nameWidth: number;
  /** The slice that stands a little outside the others, if any. */
  pulledOut: number;
}

const turn = 2 * Math.PI;
const step = turn / 120;
const gap = 12;
const lineHeight = 16;

/** Angles from one to another, clockwise from the top, close enough together to look round. */
function anglesBetween([from, to]: Arc) {
  const count = Math.max(1, Math.ceil((to - from) / step));
  return Array.from({ length: count + 1 }, (_, index) => from + ((to - from) * index) / count);
}

type Edge = [distance: number, below: number];
type Arc = [from: number, to: number];

const nearHalf: Arc[] = [[turn / 4, (3 * turn) / 4]];
const farHalf: Arc[] = [
  [0, turn / 4],
  [(3 * turn) / 4, turn],
];

const overlap = ([from, to]: Arc, half: Arc[]) =>
  half.map(([start, end]): Arc => [Math.max(from, start), Math.min(to, end)]).filter(([start, end]) => end > start);

/** Moves places apart until each has its room, without passing the bottom. */
export function spread(places: number[], room: number, bottom: number) {
  const moved = [...places];
  for (let i = 1; i < moved.length; i++) moved[i] = Math.max(moved[i]!, moved[i - 1]! + room);
  for (let i = moved.length - 1, limit = bottom; i >= 0; i--, limit = moved[i + 1]! - room) {
    moved[i] = Math.min(moved[i]!, limit);
  }
  return moved;
}

/** The faces of a ring that leans back, seen from the front, with a place for each slice's name around it. */
export function ringShape({ shares, tilt, depth, hole, nameWidth, pulledOut }: Ring, { width, height }: Size) {
  const lean = (tilt / 360) * turn;
  const flatness = Math.cos(lean);
  const wall = depth * Math.sin(lean);
  const besideNames = width / 2 - nameWidth - 2 * gap;
  const radius = Math.min(Math.max(besideNames, 0.2 * width), 0.3 * width, (height - wall) / 2 / flatness - 2 * gap);
  const [centreX, centreY] = [width / 2, height / 2];

  const at = (angle: number, distance: number, below = 0): Point => [
    centreX + distance * Math.sin(angle),
    centreY - wall / 2 - distance * Math.cos(angle) * flatness + below,
  ];
  const band = (arc: Arc, [one, other]: [Edge, Edge]) => [
    ...anglesBetween(arc).map((angle) => at(angle, ...one)),
    ...anglesBetween(arc)
      .reverse()
      .map((angle) => at(angle, ...other)),
  ];
  const [inner, outer] = [hole / 2, radius];
  const cut = (angle: number) => [at(angle, inner), at(angle, outer), at(angle, outer, wall), at(angle, inner, wall)];

  const total = shares.reduce((sum, share) => sum + share, 0);
  const count = shares.length;
  let end = 0;
  // A slice's cut sides are seen only where a gap has opened beside them.
  const isOpen = (index: number) => [index, index + 1].some((slice) => (slice + count) % count === pulledOut);
  const slices = shares.map((share, index) => {
    const from = end;
    end += (share / total) * turn;
    const arc: Arc = [from, end];
    const middle = (from + end) / 2;
    const cuts = arc.filter((_, side) => count > 1 && isOpen(index - 1 + side));
    // What lies farther from the eye comes first.
    const faces: Face[] = [
      ...overlap(arc, farHalf).map((part) => ({ points: band(part, [[inner, 0], [inner, wall]]), shade: 0.3 })), // prettier-ignore
      ...cuts.map((angle) => ({ points: cut(angle), shade: 0.2 })),
      ...overlap(arc, nearHalf).map((part) => ({ points: band(part, [[outer, 0], [outer, wall]]), shade: 0.2 })), // prettier-ignore
      { points: band(arc, [[outer, 0], [inner, 0]]), shade: 0 }, // prettier-ignore
    ];
    return { faces, outwards: [Math.sin(middle), -Math.cos(middle) * flatness] as Point, middle };
  });

  // Names stand on an oval around the ring, left and right of its middle.
  const ovalWidth = radius + gap;
  const ovalHeight = radius * flatness + wall / 2 + gap;
  const named = slices.map((slice) => ({
    ...slice,
    side: Math.sin(slice.middle) >= 0 ? 1 : -1,
    y: centreY - Math.cos(slice.middle) * ovalHeight,
  }));
  for (const side of [1, -1]) {
    const column = named.filter((name) => name.side === side).sort((a, b) => a.y - b.y);
    const room = shares.length > 10 ? lineHeight - 3 : lineHeight;
    const places = spread(column.map(({ y }) => y), room, height - lineHeight / 2); // prettier-ignore
    column.forEach((name, index) => (name.y = places[index] ?? name.y));
  }

  return named.map(({ faces, outwards, middle, side, y }) => {
    const distance = ovalWidth * Math.sqrt(Math.max(0, 1 - ((y - centreY) / ovalHeight) ** 2));
    const name: Point = [centreX + side * (distance + 2), y];
    const edge = at(middle, radius, Math.cos(middle) < 0 ? wall / 2 : 0);
    return { faces, outwards, side, name, leader: [edge, name], nameRoom: width / 2 - distance - 8 };
  });
}
