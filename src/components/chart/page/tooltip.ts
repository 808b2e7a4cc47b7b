/**
 * Builds the box that a chart's tooltip shows, an optional bold title above rows of name and
 * value, and holds the look that goes with it. Every text passes through `piece`, which sets it as
 * `textContent`. An empty title or a missing colour adds no element.
 */
export interface TooltipRow {
  name: string;
  value: string;
  /** Of the mark before the name. */
  color?: string;
}

function piece(text: string, style: Partial<CSSStyleDeclaration> = {}) {
  const element = document.createElement('span');
  element.textContent = text;
  Object.assign(element.style, style);
  return element;
}

const mark = (color: string) =>
  piece('', {
    display: 'inline-block',
    width: '8px',
    height: '8px',
    marginRight: '6px',
    borderRadius: '2px',
    backgroundColor: color,
  });

/** Built from elements, so that a name from the platform can never be markup. */
export function tooltipContent(title: string, rows: TooltipRow[]) {
  const box = document.createElement('div');
  if (title) box.append(piece(title, { fontWeight: '600' }));
  for (const { name, value, color } of rows) {
    const row = document.createElement('div');
    if (color) row.append(mark(color));
    row.append(piece(`${name}: `), piece(value, { fontWeight: '600' }));
    box.append(row);
  }
  return box;
}

/**
 * Spread into a chart's tooltip options, which add their own trigger and formatter. `confine`
 * keeps the box within the chart, and `white-space: normal` lets long names wrap.
 */
export const tooltipLook = {
  backgroundColor: '#ffffff',
  borderColor: '#dddedb',
  borderWidth: 1,
  padding: [6, 10],
  textStyle: { color: '#000000', fontSize: 12 },
  confine: true,
  transitionDuration: 0.2,
  extraCssText:
    'border-radius: 8px; box-shadow: 0 2px 8px #00000014; line-height: 18px; font-variant-numeric: tabular-nums; white-space: normal',
};
