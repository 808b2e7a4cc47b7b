import { colors } from './colors';

/** How light a colour of six digits is to the eye, from 0 to 1. */
function luminance(colour: string) {
  const [red, green, blue] = [1, 3, 5].map((start) => {
    const part = Number.parseInt(colour.slice(start, start + 2), 16) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** White, or black where white would not reach a contrast of 4.5 to 1: a distributor may choose a pale colour. */
export const textOn = (background: string) =>
  1.05 / (luminance(background) + 0.05) < 4.5 ? colors.black : colors.white;
