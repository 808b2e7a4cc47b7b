const escapeText = (text: string) =>
  text
    .replace(/[\\()]/g, '\\$&')
    .replaceAll('₹', 'Rs ')
    .replace(/[^\x20-\x7e]/g, '?');

/** A document of one page: its title, and rows of texts under it. */
export function pdf(title: string, rows: string[][]) {
  const at = (x: number, y: number, size: number, text: string) =>
    `BT /F1 ${size} Tf ${x} ${y} Td (${escapeText(text)}) Tj ET`;
  const page = [
    at(50, 780, 18, title),
    ...rows.flatMap((row, line) => row.map((text, column) => at(50 + 170 * column, 740 - 20 * line, 11, text))),
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const end = file.length;
  const count = objects.length + 1;
  file += `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}`;
  return Buffer.from(`${file}trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${end}\n%%EOF\n`, 'latin1');
}
