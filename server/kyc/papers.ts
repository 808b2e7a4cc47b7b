import type { Client } from '../data/people';
import { escapeHTML } from '../html';

import { readingOf } from './readings';

const svg = (content: string, width = 856, height = 540) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="sans-serif">${content}</svg>`;

const face = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})"><rect width="100" height="120" fill="#dbe4ec"/>
  <circle cx="50" cy="48" r="24" fill="#c68863"/><path d="M26 46a24 24 0 0 1 48 0q-24-14-48 0" fill="#2b2b33"/>
  <path d="M10 120q4-38 40-38t40 38z" fill="#486581"/></g>`;

const hand = (name: string, x: number, y: number, size: number) =>
  `<text x="${x}" y="${y}" font-family="cursive" font-style="italic" font-size="${size}" fill="#12233f">${escapeHTML(name)}</text>`;

/** A card as wide as all such cards, with what is read from it. */
const card =
  (title: string, type: string, colour: string) =>
  (client: Client): string => {
    const lines = Object.entries(readingOf(type, client)).filter(([, value]) => typeof value === 'string');
    const rows = lines.map(
      ([name, value], index) =>
        `<text x="300" y="${170 + index * 52}" font-size="17" fill="#52606d">${name}</text>` +
        `<text x="300" y="${192 + index * 52}" font-size="24" fill="#1f2933">${escapeHTML(String(value))}</text>`,
    );
    return svg(
      `<rect width="856" height="540" fill="${colour}"/><text x="40" y="76" font-size="34" fill="#1f2933">${title}</text>
      <text x="40" y="112" font-size="18" fill="#52606d">SAMPLE, NOT VALID</text>${face(50, 160, 200)}${rows.join('')}`,
    );
  };

/** Papers for trying the app, of each sample person. */
export const samplePapers: Record<string, (client: Client) => string> = {
  pan: card('Income tax: PAN card', 'individualPan', '#cfe3ee'),
  aadhaar: card('Aadhaar', 'aadhaar', '#f6efe2'),
  passport: card('Passport', 'passport', '#d5dcec'),
  licence: card('Driving licence', 'drivingLicence', '#e6e3f1'),
  voter: card('Voter identity card', 'voterid', '#e4efe0'),
  signature: ({ name }) => svg(`<rect width="856" height="300" fill="#fff"/>${hand(name, 90, 180, 84)}`, 856, 300),
  face: () => svg(face(0, 0, 600), 600, 720),
  cheque: ({ name }) =>
    svg(
      `<rect width="856" height="380" fill="#eef4ee"/><text x="40" y="60" font-size="26">Kaveri Nagar Vikas Bank</text>
      <text x="40" y="150" font-size="20">Pay</text><path d="M90 152h720M90 212h720" stroke="#7b8794"/>
      ${hand(name, 520, 320, 36)}<path d="M200 370L660 20" stroke="#c81e1e" stroke-width="4"/><text x="330" y="240" font-size="40" fill="#c81e1e">CANCELLED</text>`,
      856,
      380,
    ),
};
