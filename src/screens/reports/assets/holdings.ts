/*
 * Builds the request for a member's holdings in one class of assets and turns the reply into
 * figures ready to draw. An AssetDetail steers both: it names the summary and list fields of the
 * reply and says which cells go into the header, lines, rows and foot. Header and holding cells
 * all end in figureOf, which formats a value and picks its tone. Until a reply comes, knownHeader
 * fills the same header layout with values already at hand.
 */
import { Big } from 'big.js';

import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { FigureProps } from '@/components/Figures';
import { commonError } from '@/components/messages';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { MemberId } from '@/shared/family/members';
import { toneOf, type TextTone } from '@/theme/text';
import { convertAmountToComma, percent } from '@/utils/amounts';
import { getFormattedDateForReverseSpecificString } from '@/utils/dates';
import { fieldsOf, listIn, messageOf, numberOf, textOf, type Fields } from '@/utils/fields';
import { rupeesOf } from '@/utils/money';

import type { AssetDetail, Cell, Format } from './details';

/** To the paisa; halves go away from zero. */
function numberText(value: unknown, write: (digits: string) => string) {
  // Big works on the number's decimal digits, so 1.005 becomes 1.01, where the number's own
  // toFixed would give 1.00. A value that is no number gives an empty text and is never passed to
  // write.
  const number = numberOf(value);
  return number === undefined ? '' : write(new Big(number).toFixed(2, Big.roundHalfUp));
}

/**
 * The two signs and date pass on the text as it came, and rate leaves it untouched; money, plain
 * and percent round to two decimals first.
 */
const formats: Record<Format, (value: unknown) => string> = {
  '₹': (value) => rupeesOf(textOf(value)),
  '%': (value) => percent(textOf(value)),
  date: (value) => getFormattedDateForReverseSpecificString(textOf(value)),
  rate: textOf,
  money: (value) => numberText(value, (digits) => rupeesOf(convertAmountToComma(digits))),
  plain: (value) => numberText(value, rupeesOf),
  percent: (value) => numberText(value, (digits) => `${digits}%`),
};

/** A field may have one of two names. */
const valueOf = (record: Fields, field: string) =>
  field
    .split('|')
    .map((name) => record[name])
    .find((value) => textOf(value));

/**
 * Zero counts as a loss, and so does a value that is no number.
 */
const riseOf = (value: unknown): TextTone => ((numberOf(value) ?? 0) > 0 ? 'gain' : 'loss');

/**
 * The field name is skipped because the caller has already looked the value up. A rise is judged
 * by the raw value, other tones by the finished text; an empty text gets no tone.
 */
function figureOf([label, , format, tone]: Cell, value: unknown): FigureProps {
  const text = format ? formats[format](value) : textOf(value);
  if (!tone || !text) return { label, value: text };
  return { label, value: text, tone: tone === 'rise' ? riseOf(value) : toneOf(text) };
}

/** The totals of a class. */
const headerOf = ({ header }: AssetDetail, summary: Fields) =>
  header.map((row) => row.map((cell) => figureOf(cell, valueOf(summary, cell[1]))));

/** Before there is an answer: what the wealth report's row said, and nothing of the rest. */
export function knownHeader({ header }: AssetDetail, known: readonly string[] = []): FigureProps[][] {
  // Copied because shift empties the array, and the caller's is readonly. Values are dealt out row
  // by row: two values for rows of two cells and one leave the third cell undefined.
  const values = [...known];
  return header.map((row) => row.map(([label]) => ({ label, value: values.shift() })));
}

/**
 * Takes the detail first, so that what it returns can be given to listIn as the reader of one
 * record. Cells here use their field name whole; only the header tries names parted by '|'.
 */
const holdingOf =
  ({ lines, rows, foot = [] }: AssetDetail) =>
  (holding: Fields) => {
    const figuresOf = (cells: Cell[]) => cells.map((cell) => figureOf(cell, holding[cell[1]]));
    return {
      lines: lines.map(([label, field]) => ({ label, value: textOf(holding[field]) })),
      rows: rows.map(figuresOf),
      foot: figuresOf(foot),
    };
  };

export type Holding = ReturnType<ReturnType<typeof holdingOf>>;

export interface Holdings {
  header: FigureProps[][];
  holdings: Holding[];
}

/**
 * Both kinds of form send the same fields; only the order of advisor and user_id differs.
 */
const all = { advisor: 'all' };

/** What a member has of one class of assets. */
export function holdingsOf(detail: AssetDetail, user_id: MemberId): Question<Holdings> {
  // A detail without a type of its own is asked for by its title.
  const { title, type = title, isPartner, isOneRecord, summaryKey, listKey, timeout } = detail;
  return {
    url: API_URLS.wealthReportDetails,
    form: {
      agent_id: getArnIDforAPI(),
      ...(isPartner ? { ...all, user_id } : { user_id, ...all }),
      branch: 'all',
      view: '1',
      type,
    },
    timeout,
    read: ifSet(({ [summaryKey]: summary, [listKey]: list }) => {
      // A single record is wrapped so that it reads like a list of one. If listIn gives nothing,
      // neither does read; an empty list still counts as an answer and keeps its header.
      const holdings = listIn(isOneRecord ? [fieldsOf(list)] : list, holdingOf(detail));
      return holdings && { header: headerOf(detail, fieldsOf(summary)), holdings };
    }),
    // The service's own message comes first; the fixed words stand in when it is empty.
    reason: (reply) => messageOf(reply) || 'Error in fetching data.',
    words: { lost: 'There is a problem in getting Wealth Report.', offline: commonError },
  };
}
