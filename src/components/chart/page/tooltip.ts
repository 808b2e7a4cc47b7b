export interface TooltipRow {
  name: string;
  value: string;
  color?: string;
}

function piece(text: string, weight = 400, color = '') {
  const element = document.createElement('span');
  element.textContent = text;
  Object.assign(element.style, { fontWeight: weight, color });
  return element;
}

/** Built from elements, so that a name from the platform can never be markup. */
export function tooltipContent(title: string, rows: TooltipRow[]) {
  const box = document.createElement('div');
  if (title) box.append(piece(title, 600));
  for (const { name, value, color } of rows) {
    const row = document.createElement('div');
    row.append(piece(`${name}: `, 400, color), piece(value, 600));
    box.append(row);
  }
  return box;
}

export const tooltipLook = {
  backgroundColor: '#1d2a38',
  borderWidth: 0,
  padding: [8, 12],
  textStyle: { color: '#FFFFFF', fontSize: 12 },
  confine: true,
  transitionDuration: 0.2,
  extraCssText: 'border-radius: 8px; line-height: 18px; font-variant-numeric: tabular-nums; white-space: normal',
};
