/*
 * Loads the live index quotes, drops the unreadable ones and prepares the rest for display.
 * inPairs cuts a list of five into pages of 2, 2 and 1.
 */
import { METHOD_TYPE } from '@/api/api';
import { getHeaders } from '@/api/headers';
import { Refusal, ask } from '@/api/queries';
import { API_URLS } from '@/api/urls';
import { downSymbol, upSymbol } from '@/config/symbols';
import type { InvestorRecord } from '@/session/investorRecord';
import { listOf } from '@/utils/lists';

export interface IndexQuote {
  indexName: string;
  figure: string;
  diff_amount: number;
  percentage: number;
}

/** One unreadable quote must not take the home screen down. */
const isReadable = ({ figure, diff_amount }: IndexQuote) =>
  typeof figure === 'string' && typeof diff_amount === 'number';

export const liveIndexes: InvestorRecord<IndexQuote[]> = {
  name: ['liveIndexes'],
  async load() {
    const { data: reply } = await ask({ url: API_URLS.liveIndexes, method: METHOD_TYPE.GET, headers: getHeaders() });
    // Only the number 1 counts as success. Throwing keeps a refusal from looking like an empty
    // list of quotes.
    if (reply.status !== 1) throw new Refusal();
    // The type argument checks nothing at run time; the filter does, because changeText calls
    // toFixed on diff_amount and would throw on a text.
    return listOf<IndexQuote>(reply.data).filter(isReadable);
  },
};

/** A fall keeps its minus sign behind the arrow. */
export const changeText = ({ diff_amount: change, percentage }: IndexQuote) =>
  `${change >= 0 ? upSymbol : downSymbol}${change.toFixed(2)}(${percentage}%)`;

/** Two to a page. */
export const inPairs = <Item>(list: Item[]) =>
  list.flatMap((_, index) => (index % 2 ? [] : [list.slice(index, index + 2)]));
