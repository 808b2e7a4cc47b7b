import { isOmbra } from '@/config/build';
import { inTurn } from '@/utils/lists';

// prettier-ignore
export const ombraColorShades = [
  '#593016', '#733E1C', '#8D4B23', '#A65929', '#C0672F', '#D0773F', '#D68959', '#DC9B72',
  '#914e24', '#a25728', '#b3602c', '#c46930', '#cf743b', '#d3804c', '#d78c5d', '#db986e',
  '#dfa47f', '#e4b090', '#e8bca1', '#ecc8b2', '#f0d5c3', '#f4e1d4', '#f9ede5', '#fdf9f6',
] as const;

/** Colours the points by their place; from the 25th on they have none. */
export function setOmbraGraphColors<Point extends { color?: string }>(points: Point[] = []) {
  points.forEach((point, index) => {
    point.color = ombraColorShades[index];
  });
  return points;
}

const remembered = new Map<string, string>();

/** One key keeps its colour on every screen until the app ends. */
export function rememberColor(key: string, make: () => string) {
  const colour = remembered.get(key) ?? make();
  remembered.set(key, colour);
  return colour;
}

/** Deep greens and wine reds, which go with each other and carry white letters. */
const darkColors = ['#044', '#155', '#244', '#355', '#411', '#522', '#622'];

export const getDarkRandomColor = (key: number | string = 0) =>
  rememberColor(`dark/${key}`, () => inTurn(darkColors, Math.floor(Math.random() * darkColors.length)));

// prettier-ignore
const strongColors = [
  '#1f5fa8', '#9a4a1f', '#2e7d4f', '#7a4fa3', '#0f766e', '#a83a72', '#8a6100', '#4a5b9e', '#b0392b', '#556b2f',
  '#3f6577', '#6b4f3a',
];

const places = new Map<string, number>();

/** A member's or a kind's own colour, the same on every screen: strong enough for letters, and unlike the others. */
export function ownColor(key: string) {
  if (!places.has(key)) places.set(key, places.size);
  return inTurn(isOmbra ? ombraColorShades : strongColors, places.get(key)!);
}
