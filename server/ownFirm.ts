import { readFileSync } from 'node:fs';

import { schemeOf } from '../scripts/brands.cjs';
import { inkOf } from '../scripts/icon.cjs';

import type { Distributor } from './data/distributors';
import { logo, pictures } from './data/pictures';

export interface OwnBrand {
  arnID: string;
  arnNumber: string;
  appType: string;
  displayName: string;
  slug: string;
  colors: { primaryColor: string };
}

/** The middle of the brand’s drawing, as large as the sample firms’ signs. */
function sign(colour: string) {
  const drawing = readFileSync('src/assets/images/splash/logo.svg', 'utf8').replaceAll('currentColor', colour);
  const [, left, top, width, height] = drawing.match(/viewBox="(\S+) (\S+) (\S+) (\S+)"/)!.map(Number);
  const scale = 60 / height;
  const place = `translate(${42 - scale * (left + width / 2)} ${30 - scale * top}) scale(${scale})`;
  return `<g transform="${place}">${drawing.replace(/^[^]*?<svg[^>]*>|<\/svg>\s*$/g, '')}</g>`;
}

/** The sample firm as whoever has this brand: under its name, also in what it says and links to, and with its logo. */
export function ownFirm(sample: Distributor, { displayName, slug, colors }: OwnBrand): Distributor {
  if (sample.firm === displayName) return sample;
  const spellings = (name: string, slug: string) => [name, slug, schemeOf({ slug })];
  const theirs = spellings(sample.firm, sample.firm.toLowerCase().replaceAll(' ', '-'));
  const own = spellings(displayName, slug);
  const rename = (text: string) => text.replace(new RegExp(theirs.join('|'), 'g'), (name) => own[theirs.indexOf(name)]);
  const firm: Distributor = JSON.parse(JSON.stringify(sample), (_, value) =>
    typeof value === 'string' ? rename(value) : value,
  );
  const colour = inkOf(colors.primaryColor);
  const picture = `${slug}-logo.svg`;
  pictures[picture] = logo(sign(colour), displayName, colour);
  return { ...firm, logo: picture };
}
