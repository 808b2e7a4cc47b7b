import { ifOne, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { downSymbol, upSymbol } from '@/config/symbols';
import { listOf, numberOf, textOf } from '@/utils/fields';

export interface IndexQuote {
  indexName: string;
  figure: string;
  diff_amount: number;
  percentage?: number;
}

export const liveIndexes: Question<IndexQuote[]> = {
  url: API_URLS.liveIndexes,
  method: 'GET',
  read: ifOne(({ data }) =>
    listOf(data, ({ indexName, figure, diff_amount, percentage }) => ({
      indexName: textOf(indexName),
      figure: textOf(figure),
      diff_amount: numberOf(diff_amount) ?? NaN,
      percentage: numberOf(percentage),
    })).filter((quote) => quote.figure && !Number.isNaN(quote.diff_amount)),
  ),
  words: { refused: '', lost: '' },
};

/** A fall keeps its minus sign behind the arrow. */
export const changeText = ({ diff_amount: change, percentage }: IndexQuote) =>
  `${change >= 0 ? upSymbol : downSymbol}${change.toFixed(2)}${percentage === undefined ? '' : `(${percentage}%)`}`;

/** Two to a page. */
export const inPairs = <Item>(list: Item[]) =>
  list.flatMap((_, index) => (index % 2 ? [] : [list.slice(index, index + 2)]));
