import { ifOne, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { mfuTransactionTypes } from '@/config/tables/mfu';
import { getArnIDforAPI } from '@/session/sessionStore';
import { fieldsOf, listIn, textOf, type Fields } from '@/utils/fields';
import { removeSeparator } from '@/utils/mfuOrders';

import type { MfuScheme } from './mfuSchemes';

export type MfuTransactionCode = (typeof mfuTransactionTypes)[keyof typeof mfuTransactionTypes];

/** What MFU asks of an order. Limits stay as they came; one that is missing limits nothing. */
export interface MfuThreshold {
  minAmount: string;
  maxAmount: string;
  minUnits: string;
  /** For plans: a row for each frequency. */
  frequency: string;
  /** "S" for the scheme's own days of the month, "A" for any date. */
  option: string;
  days: string[];
  minCount: string;
  maxCount: string;
  /** All instalments together. */
  minTotal: string;
}

const thresholdOf = (row: Fields): MfuThreshold => ({
  minAmount: textOf(row.min_amt),
  maxAmount: textOf(row.max_amt),
  minUnits: textOf(row.min_units),
  frequency: textOf(row.sys_freq),
  option: textOf(row.sys_freq_opt),
  days: removeSeparator(textOf(row.sys_dates)).filter(Boolean),
  minCount: textOf(row.min_inst),
  maxCount: textOf(row.max_inst),
  minTotal: textOf(row.min_cum_amt),
});

export const mfuThresholds = (
  { schemeCode, fundCode }: Pick<MfuScheme, 'schemeCode' | 'fundCode'>,
  txn_type: MfuTransactionCode,
): Question<MfuThreshold[]> => ({
  url: API_URLS.mfu.getMFUThreshold,
  json: { scheme_code: schemeCode, fund_code: fundCode, txn_type },
  read: ifOne(({ data }) => listIn(data, thresholdOf)),
});

/** The number under which the distributor's orders go to MFU. */
export const defaultArn = (): Question<string> => ({
  url: API_URLS.mfu.getArnNumber,
  json: { arn_id: getArnIDforAPI() },
  read: ifOne(({ data }) => textOf(fieldsOf(data).arn_no) || undefined),
});
