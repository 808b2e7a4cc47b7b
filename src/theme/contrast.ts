import { colors, sixDigits } from './colors';

/** Where red, green and blue stand in #rrggbb. */
const [red, green, blue] = [1, 3, 5] as const;

const partOf = (colour: string, start: number) => Number.parseInt(sixDigits(colour).slice(start, start + 2), 16);

/** How light a colour is to the eye, from 0 to 1. */
function luminance(colour: string) {
  const light = (start: number) => {
    const part = partOf(colour, start) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * light(red) + 0.7152 * light(green) + 0.0722 * light(blue);
}

function contrast(one: string, other: string) {
  const both = [luminance(one), luminance(other)];
  return (Math.max(...both) + 0.05) / (Math.min(...both) + 0.05);
}

/** White, or black where white would not reach a contrast of 4.5 to 1: a distributor may choose a pale colour. */
export const textOn = (background: string) => (contrast(colors.white, background) < 4.5 ? colors.black : colors.white);

/** So much of a colour on a ground, as a colour of its own: what lies behind does not show through. */
export const tinted = (ground: string, colour: string, share: number) => {
  const parts = [red, green, blue].map((start) => {
    const under = partOf(ground, start);
    return Math.round(under + (partOf(colour, start) - under) * share);
  });
  return `#${parts.map((part) => part.toString(16).padStart(2, '0')).join('')}`;
};

/** A colour as ink on a ground: itself, or as much darker (on a dark ground, lighter) as it takes to be read. */
export function inkOn(ground: string, colour: string) {
  const end = textOn(ground);
  if (colour === colors.white) return end;
  let ink = colour;
  for (let share = 0.95; contrast(ink, ground) < 4.5 && share > 0; share -= 0.05) ink = tinted(end, colour, share);
  return ink;
}
