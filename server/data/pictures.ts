/*
 * Draws the pictures of the app as SVG text, filed under the names by which goals, offers,
 * notifications, instructions and banners refer to them. Small helpers set the size, the colours
 * and the line style, and each entry adds only its own shapes. Logos and banners contain text and
 * so carry the font inside them, while icons and house marks have none and stay small. Everything
 * is put together once, when the module loads, so the helpers that are constants must stand above
 * the table that calls them.
 */
import { readFileSync } from 'node:fs';

import { escapeHTML } from '../html';

/**
 * Read at import, before any picture is made. The path counts from the directory in which the
 * process was started, not from this module, and if the font is not there the import itself fails.
 * Base64 lets the bytes sit in a data URL, at the price of a third more length, in each picture
 * that has text.
 */
const letters = readFileSync('node_modules/@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf', 'base64');

/** A picture in a page knows no letters but its own. */
const ownFont = `<style>@font-face{font-family:Figtree;src:url(data:font/ttf;base64,${letters})}</style>`;

/**
 * The viewBox has the same measures as the picture, so one unit of a drawing is one pixel at
 * natural size and everything scales together at others. The namespace is needed for a browser to
 * accept the text as an image of its own. Content goes in as markup, so plain text has to be
 * escaped before it gets here, as logo does.
 */
const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

// A phone has the app's letters under the name of their weight.
const font = 'font-family="Figtree, Figtree-Bold" font-weight="700"';

/** A sign, 84 wide, and the name beside it: in the middle, and as small as a long name needs. */
export function logo(mark: string, name: string, colour: string) {
  // Up to 14 letters keep the full size of 34; from 15 on the size shrinks as the name grows, so
  // 20 letters get 24. An empty name divides by zero, which gives Infinity, and the smaller value
  // 34 is taken.
  const size = Math.min(34, 480 / name.length);
  // Takes a letter to be 0.56 of the font size wide on average, and halves what the name leaves of
  // the 266 units right of x = 94. Thirteen letters at 34 need about 247.5, so sign and name move
  // 9.24 to the right; five letters move 85.4. A name that had to shrink comes to 268.8, more than
  // there is, and the lower bound of 4 keeps the sign off the edge.
  const left = Math.max(4, (266 - 0.56 * size * name.length) / 2);
  // The baseline lies a third of the font size below the middle line at 60, so that the letters
  // look centred beside the sign at each size: 34 gives about 71.3. The name is escaped only here,
  // after its length was used, because an ampersand becomes several characters in the markup but
  // is still one letter on the screen.
  return svg(
    360,
    120,
    `${ownFont}<g transform="translate(${left} 0)">${mark}` +
      `<text x="94" y="${60 + size / 3}" ${font} font-size="${size}" fill="${colour}">${escapeHTML(name)}</text></g>`,
  );
}

/** A picture of lines in one ink, with one warm accent. */
const icon = (lines: string, accent = '') =>
  svg(
    96,
    96,
    `<g fill="#e0a458">${accent}</g>` +
      `<g fill="none" stroke="#334e68" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">${lines}</g>`,
  );

/**
 * Columns 14 wide with gaps of 8, all standing on y = 78. Heights 26, 44 and 60 give columns at x
 * = 18, 40 and 62 with their tops at 52, 34 and 18. A fourth would start at 84 and run past the
 * edge of a 96-wide icon. The accents of category-mid-cap and tool-growth repeat the place of one
 * column by hand, so they have to change with these numbers.
 */
const bars = (...heights: number[]) =>
  heights
    .map((height, index) => `<rect x="${18 + index * 22}" y="${78 - height}" width="14" height="${height}" rx="3"/>`)
    .join('');

/** A fund house's mark: a square that a phone shows small. */
const house = (colour: string, mark: string) =>
  svg(
    96,
    96,
    `<rect width="96" height="96" rx="20" fill="${colour}"/><g fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round">${mark}</g>`,
  );

/**
 * The order of the parts is the order of painting: the ground first, then the drawing, then the
 * words on top. SVG does not wrap text, so the caller splits it into two lines, with baselines at
 * 104 and 168. Both start at x = 48 and go in as markup without escaping, so an ampersand in them
 * must be written as an entity.
 */
const banner = (ground: string, ink: string, lines: [string, string], drawing: string) =>
  svg(
    720,
    429,
    `${ownFont}<rect width="720" height="432" fill="${ground}"/>${drawing}` +
      `<text x="48" y="104" ${font} font-size="54" fill="${ink}">${lines[0]}` +
      `<tspan x="48" dy="64">${lines[1]}</tspan></text>`,
  );

/**
 * Five rising columns, 46 wide and 66 apart, from x = 344 to 654. They have no fill of their own
 * and take it from the group around them, which lets the banner and the announcement use the same
 * shapes in different colours. The circle in banner-step-up sits at x = 631, the middle of the
 * last column (608 + 23), and has to move with it.
 */
const steps = [60, 96, 138, 186, 240]
  .map((height, index) => `<rect x="${344 + index * 66}" y="${432 - height}" width="46" height="${height}" rx="8"/>`)
  .join('');

// prettier-ignore
export const pictures: Record<string, string> = {
  'kaveri-logo.svg': logo('<path d="M10 78c14-30 26-30 34-12s18 14 30-18" fill="none" stroke="#0f5c5c" stroke-width="9" stroke-linecap="round"/><circle cx="60" cy="32" r="8" fill="#b8651b"/>', 'Kaveri Wealth', '#0f5c5c'),
  'ombra-logo.svg': logo('<circle cx="42" cy="60" r="32" fill="#a65929"/><path d="M42 28a32 32 0 0 1 0 64a44 44 0 0 0 0-64z" fill="#7d3d16"/>', 'Ombra', '#7d3d16'),

  'category-large-cap.svg': icon('<path d="M26 80V30l22-14 22 14v50M16 80h64M40 80V62h16v18"/>', '<circle cx="48" cy="42" r="7"/>'),
  'category-flexi-cap.svg': icon('<circle cx="38" cy="48" r="22"/><circle cx="58" cy="48" r="22"/>', '<path d="M48 28a22 22 0 0 1 0 40a22 22 0 0 1 0-40z"/>'),
  'category-mid-cap.svg': icon(bars(26, 44, 60), '<rect x="40" y="34" width="14" height="44" rx="3"/>'),
  'category-small-cap.svg': icon('<path d="M48 80V44M48 56c-18 0-24-10-24-22 16 0 24 8 24 22zM48 46c0-14 8-24 26-24 0 16-10 24-26 24zM28 80h40"/>', '<path d="M48 46c0-14 8-24 26-24 0 16-10 24-26 24z"/>'),
  'category-tax-saver.svg': icon('<path d="M48 14l28 10v22c0 18-12 30-28 36-16-6-28-18-28-36V24z"/><path d="M36 48l9 9 17-18"/>', '<path d="M48 14l28 10v22c0 18-12 30-28 36z" opacity=".45"/>'),
  'category-hybrid.svg': icon('<circle cx="48" cy="48" r="30"/><path d="M48 18v60"/>', '<path d="M48 18a30 30 0 0 1 0 60z"/>'),
  'category-index.svg': icon('<path d="M16 18v62h64M28 62l14-18 12 10 22-28"/>', '<circle cx="76" cy="26" r="8"/>'),
  'category-short-duration.svg': icon('<circle cx="48" cy="52" r="28"/><path d="M48 36v16l10 8M40 14h16"/>', '<path d="M48 24a28 28 0 0 1 28 28H48z"/>'),

  'house-sahyadri.svg': house('#3d5a80', '<path d="M18 70l22-36 12 18 8-12 18 30z"/>'),
  'house-triveni.svg': house('#1b7f79', '<path d="M20 28c14 10 28 10 56 0M20 48c14 10 28 10 56 0M20 68c14 10 28 10 56 0"/>'),
  'house-palash.svg': house('#c8553d', '<path d="M48 76V46M48 46c-16 0-24-10-24-22 14 0 24 8 24 22zM48 46c16 0 24-10 24-22-14 0-24 8-24 22z"/>'),
  'house-neelgiri.svg': house('#4a4e9e', '<path d="M16 66c10-30 22-30 32 0 10-30 22-30 32 0"/>'),

  'goal-retirement.svg': icon('<path d="M20 46a28 28 0 0 1 56 0zM48 46v28a8 8 0 0 0 16 0M48 18v-4"/>', '<path d="M34 46a14 26 0 0 1 28 0z"/>'),
  'goal-education.svg': icon('<path d="M12 38l36-16 36 16-36 16zM28 46v18c10 10 30 10 40 0V46M84 38v22"/>', '<path d="M12 38l36-16 36 16-36 16z"/>'),
  'goal-house.svg': icon('<path d="M16 46l32-28 32 28M24 40v38h48V40M42 78V58h12v20"/>', '<rect x="42" y="58" width="12" height="20"/>'),

  'tool-growth.svg': icon(`${bars(18, 32, 50)}<path d="M18 40l22-14 14 6 24-20"/>`, '<rect x="62" y="28" width="14" height="50" rx="3"/>'),
  'tool-coins.svg': icon('<ellipse cx="48" cy="30" rx="26" ry="10"/><path d="M22 30v36c0 6 12 10 26 10s26-4 26-10V30M22 48c0 6 12 10 26 10s26-4 26-10"/>', '<ellipse cx="48" cy="30" rx="26" ry="10"/>'),
  'tool-star.svg': icon('<path d="M48 16l10 21 23 3-17 16 4 23-20-11-20 11 4-23-17-16 23-3z"/>', '<circle cx="48" cy="50" r="9"/>'),
  'tool-rings.svg': icon('<circle cx="36" cy="56" r="21"/><circle cx="60" cy="56" r="21"/>', '<path d="M50 20h20l-10 15z"/>'),
  'tool-car.svg': icon('<path d="M14 62V48l12-4 10-16h26l12 16 10 4v14zM36 44h36"/><circle cx="32" cy="66" r="8"/><circle cx="66" cy="66" r="8"/>', '<circle cx="32" cy="66" r="8"/><circle cx="66" cy="66" r="8"/>'),
  'tool-sun.svg': icon('<circle cx="48" cy="48" r="15"/><path d="M48 14v10M48 72v10M14 48h10M72 48h10M24 24l7 7M65 65l7 7M72 24l-7 7M31 65l-7 7"/>', '<circle cx="48" cy="48" r="15"/>'),
  'tool-loan.svg': icon('<rect x="24" y="14" width="48" height="68" rx="8"/><path d="M36 48h4M56 48h4M36 64h4M56 64h4"/>', '<rect x="33" y="24" width="30" height="12" rx="3"/>'),
  'tool-payout.svg': icon('<path d="M16 30h64v34H16zM48 72v12M38 76l10 10 10-10"/>', '<circle cx="48" cy="47" r="9"/>'),
  'tool-search.svg': icon('<circle cx="42" cy="42" r="24"/><path d="M60 60l20 20"/>', '<circle cx="42" cy="42" r="9"/>'),

  'banner-step-up.svg': banner('#e3f0ee', '#0f5c5c', ['Raise your SIP', 'by 10% a year'], `<g fill="#0f5c5c">${steps}</g><circle cx="631" cy="150" r="26" fill="#d98a3d"/>`),
  'banner-nominee.svg': banner('#fbeee1', '#7a3f0c', ['Is your nominee', 'still right?'], '<g fill="#b8651b"><circle cx="500" cy="250" r="44"/><path d="M416 432a84 100 0 0 1 168 0z"/></g><g fill="#e0a458"><circle cx="616" cy="296" r="32"/><path d="M554 432a62 78 0 0 1 124 0z"/></g>'),
  'banner-quiet-plan.svg': banner('#f6ece5', '#7d3d16', ['A quiet plan', 'for loud markets'], '<path d="M0 360q90-60 180 0t180 0 180 0 180 0v72H0z" fill="#a65929"/><path d="M0 392q90-40 180 0t180 0 180 0 180 0v40H0z" fill="#7d3d16"/><circle cx="610" cy="190" r="52" fill="#d9a27c"/>'),
  'banner-lending.svg': banner('#eaf0f7', '#26466d', ['Lend a little', 'to many people'], '<g fill="#7f97b8"><circle cx="450" cy="330" r="30"/><circle cx="560" cy="270" r="30"/><circle cx="650" cy="352" r="30"/></g><g fill="none" stroke="#26466d" stroke-width="8" stroke-linecap="round"><path d="M262 330L418 330M270 306L532 276M270 352L620 360"/></g><circle cx="216" cy="330" r="58" fill="#e0a458"/><text x="216" y="352" text-anchor="middle" '+font+' font-size="60" fill="#fff">₹</text>'),
  'offer-manufacturing.svg': banner('#26324a', '#ffffff', ['Triveni', 'Manufacturing Fund'], '<path d="M60 432V300l90-60v60l90-60v60l90-60v192z" fill="#e0a458"/><path d="M350 432V250h50v182zM420 432V200h40v232z" fill="#7f97b8"/><circle cx="600" cy="330" r="62" fill="none" stroke="#7f97b8" stroke-width="26" stroke-dasharray="30 19"/><circle cx="600" cy="330" r="44" fill="none" stroke="#7f97b8" stroke-width="18"/>'),
  'offer-target.svg': banner('#e8efe0', '#3d5a1e', ['Sahyadri', 'Target 2031 Fund'], '<g fill="none" stroke="#3d5a1e" stroke-width="22"><circle cx="570" cy="300" r="94"/><circle cx="570" cy="300" r="48"/></g><circle cx="570" cy="300" r="14" fill="#c0672f"/><path d="M0 432l120-90 100 60 130-120 110 150z" fill="#a9c088"/>'),
  'announcement-step-up.svg': svg(720, 429, `<rect width="720" height="432" fill="#dfe9f3"/><g transform="translate(-150 -60)" fill="#334e68">${steps}</g><path d="M170 300C300 290 430 230 540 96" fill="none" stroke="#e0a458" stroke-width="12" stroke-linecap="round"/>`),

  'instruction-mail.svg': icon('<path d="M12 24h72v48H12zM12 24l36 28 36-28"/>', '<circle cx="78" cy="24" r="11"/>'),
  'instruction-confirm.svg': icon('<path d="M22 12h52v72H22zM34 30h28M34 42h28"/>', '<rect x="32" y="56" width="32" height="14" rx="7"/>'),
  'instruction-done.svg': icon('<circle cx="48" cy="48" r="32"/><path d="M32 49l12 12 22-26"/>', '<circle cx="48" cy="48" r="26" opacity=".45"/>'),

  'social-video.svg': icon('<circle cx="48" cy="48" r="32"/>', '<path d="M40 34l24 14-24 14z"/>'),
  'social-photos.svg': icon('<path d="M14 22h68v52H14zM14 66l20-20 14 14 12-10 22 20"/>', '<circle cx="62" cy="36" r="7"/>'),
  'social-messages.svg': icon('<path d="M18 24h60v42H44L28 80V66H18z"/>', '<circle cx="36" cy="45" r="5"/><circle cx="48" cy="45" r="5"/><circle cx="60" cy="45" r="5"/>'),
  'social-network.svg': icon('<path d="M30 34l32-8M30 40l30 26"/><circle cx="72" cy="24" r="10"/><circle cx="68" cy="72" r="10"/>', '<circle cx="22" cy="36" r="12"/>'),
};
