/*
 * Puts a chart into one sentence, slice by slice for a ring and category by category for the
 * others.
 */
import { spokenAmount } from './amounts';
import type { Chart } from './charts';

const spokenFigure = (figure: number | null, unit?: '%') =>
  unit && figure !== null ? `${figure} per cent` : spokenAmount(figure);

/** What a chart shows, for who cannot see it. */
export function chartWords(title: string, chart: Chart) {
  const figures =
    chart.kind === 'ring'
      ? chart.slices.map(({ name, y, words }) => `${name} ${words ?? spokenAmount(y)}`)
      : chart.categories.map((category, index) => {
          // A series shorter than the categories is left out where it has ended, while a null is
          // still spoken.
          const amounts = chart.series.flatMap(({ name, data }) => {
            const amount = data[index];
            return amount === undefined ? [] : `${name} ${spokenFigure(amount, chart.unit)}`;
          });
          return `${category}: ${amounts.join(', ')}`;
        });
  // Without slices or categories the joined text is empty, and 'No figures yet' takes its place.
  return `${title}. ${figures.join('; ') || 'No figures yet'}.`;
}
