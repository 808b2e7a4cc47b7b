import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { FieldCheck } from '@/components/faults';
import { dividentOptionForCart, mfuTransactionTypes } from '@/config/tables/mfu';
import { getArnIDforAPI } from '@/session/sessionStore';
import { limitFault } from '@/shared/invest/limits';
import type { MfuClient } from '@/shared/invest/mfuClients';
import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import { mfuReply, type MfuPlaced } from '@/shared/invest/mfuPlacing';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';
import { amountOf, plainDigits, roundedRupees } from '@/utils/money';

import type { FolioRecord } from '../folios';

const schemeOf = ({ mfu_pcode, mfu_amc, div_opt, schemeName, amcLogoMobile }: Fields) => ({
  schemeCode: textOf(mfu_pcode),
  fundCode: textOf(mfu_amc),
  dividend: dividentOptionForCart[textOf(div_opt)],
  schemeName: textOf(schemeName),
  logo: textOf(amcLogoMobile),
});

export type MfuReportScheme = ReturnType<typeof schemeOf>;

/** The fund as MFU knows it. */
export const mfuScheme = (memberId: string, pcode: string): Question<MfuReportScheme> => ({
  url: API_URLS.mfu.schemeDetails,
  form: { arnId: getArnIDforAPI(), clientId: memberId, pcode },
  read: ifSet(({ data }) => (data ? schemeOf(fieldsOf(data)) : undefined)),
  words: { refused: 'Problem in fetching scheme details.' },
});

export interface MfuDraft {
  client?: MfuClient;
  amount: string;
}

export function mfuChecks(
  { client, amount }: MfuDraft,
  scheme: MfuReportScheme | undefined,
  limits: MfuThreshold | undefined,
): FieldCheck[] {
  const rupees = amountOf(amount);
  const limitWords = {
    under: (least: string) => `Minimum amount should be ${roundedRupees(least)}`,
    over: (most: string) => `Max. investment amount should be less than ${roundedRupees(most)}`,
  };
  return [
    ['scheme', scheme && limits ? undefined : 'Problem in fetching scheme details.'],
    ['client', client ? undefined : 'Please select a client.'],
    ['amount', rupees?.gt(0) ? undefined : 'Please enter valid amount'],
    ['amount', limitFault(rupees, { least: limits?.minAmount, most: limits?.maxAmount }, limitWords)],
  ];
}

const unused = Object.fromEntries(
  [
    'category_id',
    'euin_no',
    'mandate_id',
    'min_max_installment',
    'multiple_amt',
    'sip_end_date',
    'sip_frequency',
    'sip_installment',
    'no_of_installment',
    'sip_start_date',
    'sip_type',
    'branch',
    'broker',
  ].map((name) => [name, '']),
);

export const mfuOrder = (
  { folio }: FolioRecord,
  scheme: MfuReportScheme,
  { client, amount }: Required<MfuDraft>,
  arn: string | undefined,
  ip: string,
): Question<MfuPlaced> => ({
  url: API_URLS.mfu.additionalCheckout,
  json: {
    arn_id: getArnIDforAPI(),
    arn_no: arn,
    client_id: client.clientId,
    can: client.can,
    amc: scheme.fundCode,
    scheme_code: scheme.schemeCode,
    divident_option: scheme.dividend,
    investment_type: 'lumpsum',
    txn_type: mfuTransactionTypes.additionalPurchase,
    scheme_name: scheme.schemeName,
    amc_logo: scheme.logo,
    deskType: 'client',
    trans_type: 'purchase',
    orderSource: 'mobile',
    folio_number: folio,
    amount: plainDigits(amount),
    ip,
    ...unused,
  },
  ...mfuReply,
  words: { title: 'Message' },
});
