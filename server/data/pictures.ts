const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const logo = (mark: string, name: string, colour: string) =>
  svg(
    360,
    120,
    `${mark}<text x="112" y="72" font-family="Figtree, Helvetica, Arial, sans-serif" font-size="34" font-weight="600" fill="${colour}">${name}</text>`,
  );

export const pictures: Record<string, string> = {
  'kaveri-logo.svg': logo(
    '<path d="M24 78c14-30 26-30 34-12s18 14 30-18" fill="none" stroke="#0f5c5c" stroke-width="9" stroke-linecap="round"/><circle cx="74" cy="32" r="8" fill="#b8651b"/>',
    'Kaveri Wealth',
    '#0f5c5c',
  ),
  'ombra-logo.svg': logo(
    '<circle cx="58" cy="60" r="32" fill="#a65929"/><path d="M58 28a32 32 0 0 1 0 64a44 44 0 0 0 0-64z" fill="#7d3d16"/>',
    'Ombra',
    '#7d3d16',
  ),
};
