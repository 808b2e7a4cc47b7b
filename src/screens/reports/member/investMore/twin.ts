import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { FieldCheck } from '@/components/faults';
import type { Fault } from '@/components/messages';
import type { TwinName } from '@/config/tables/exchanges';
import { getArnIDforAPI } from '@/session/sessionStore';
import { holdingModeFault } from '@/shared/invest/holdingModes';
import { limitFault } from '@/shared/invest/limits';
import { amountOf, plainDigits } from '@/utils/money';
import { asTexts, fieldsOf, listOf, messageOf, textOf, textsIn, type Fields } from '@/utils/fields';

import type { FolioRecord } from '../folios';

import type { Placed } from './direct';

const unreachable = 'Problem in communicating with server';

/** A code under which the exchange takes the member's orders. */
export interface ClientCode {
  code: string;
  memberId: string;
  holding: string;
  line: string;
}

const codeOf =
  (exchange: TwinName) =>
  (row: Fields): ClientCode => {
    const [code, memberId] =
      exchange === 'ICEX' ? [row.IcexClinetCode, row.IcexMemberId] : [row.bseClinetCode, row.bseMemberId];
    const shown = asTexts({ code, memberId, holding: row.holding });
    return { ...shown, line: Object.values(shown).join('|') };
  };

export const clientCodes = (exchange: TwinName, memberId: string): Question<ClientCode[]> => ({
  url: API_URLS.getBSEClientCodes,
  form: { arnId: getArnIDforAPI(), clientId: memberId },
  read: ifSet(({ data }) => (Array.isArray(data) && data.length ? listOf(data, codeOf(exchange)) : undefined)),
  reason: (reply) => messageOf(reply) || 'Member list not found.',
  words: { lost: unreachable },
});

const schemeOf = (scheme: Fields) =>
  textsIn(scheme, [
    'additionalPurchaseAmountMultiple',
    'schemeType',
    'purchaseTransectionCode',
    'schemeName',
    'schemeCode',
  ]);

export type TwinScheme = ReturnType<typeof schemeOf>;

/** What the exchange asks of more money for a fund. */
export const twinScheme = (exchange: TwinName, pcode: string): Question<TwinScheme> => ({
  url: exchange === 'ICEX' ? API_URLS.icexInvest.getICEXSchemeDetails : API_URLS.getBSESchemeDetails,
  form: { pcode },
  read: ifSet(({ data }) => (data ? schemeOf(fieldsOf(data)) : undefined)),
  words: { lost: unreachable },
});

export interface TwinDraft {
  code?: ClientCode;
  amount: string;
}

export const codeFault = ({ holding }: ClientCode, { trMode }: FolioRecord): Fault =>
  holding ? holdingModeFault(holding, trMode) : "Client's mode of holding is not set properly.";

/** What is wrong with an order. The code may have been chosen for another folio, so its mode is looked at again. */
export function twinChecks(
  { code, amount }: TwinDraft,
  folio: FolioRecord,
  scheme: TwinScheme | undefined,
): FieldCheck[] {
  const rupees = amountOf(amount);
  const limits = { least: scheme?.additionalPurchaseAmountMultiple };
  return [
    ['client', code ? undefined : 'Please select client'],
    ['amount', rupees?.gt(0) ? undefined : 'Please correct number'],
    ['amount', limitFault(rupees, limits, { under: (least) => `Please enter amount greater than ${least}` })],
    ['scheme', scheme ? undefined : 'Problem in fetching scheme details.'],
    ['client', code && codeFault(code, folio)],
  ];
}

export const twinOrder = (
  exchange: TwinName,
  memberId: string,
  { folio }: FolioRecord,
  scheme: TwinScheme,
  { code, amount }: Required<TwinDraft>,
): Question<Placed> => ({
  url: exchange === 'ICEX' ? API_URLS.icexInvest.placeICEXAdditionalOrderFromReport : API_URLS.placeOrderFromReport,
  form: {
    arnId: getArnIDforAPI(),
    clientId: memberId,
    clientCode: code.code,
    bseMemberId: code.memberId,
    depositoryName: code.holding,
    schemeType: scheme.schemeType,
    minimumAmount: scheme.additionalPurchaseAmountMultiple,
    amount: plainDigits(amount),
    trType: scheme.purchaseTransectionCode,
    folio,
    schemeName: scheme.schemeName,
    schemeCodes: scheme.schemeCode,
    type: '1',
  },
  read: ifSet(({ msg, paymentLinkFlage, paymentLink }) => ({
    message: textOf(msg),
    page: paymentLinkFlage === 'Y' ? textOf(paymentLink) : '',
  })),
  words: { title: 'Message', lost: unreachable },
});
