import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { FieldCheck } from '@/components/faults';
import { getArnIDforAPI } from '@/session/sessionStore';
import { limitFault } from '@/shared/invest/limits';
import { paymentChecks, paymentFields, type Payment } from '@/shared/invest/payment';
import { fieldsOf, listOf, messageOf, textOf, textsIn, type Fields } from '@/utils/fields';
import { amountOf, plainDigits } from '@/utils/money';
import { getReInvestmentData } from '@/utils/schemeChoices';

import type { FolioRecord } from '../folios';

import type { Placed } from './direct';

const bankOf = (bank: Fields) => textsIn(bank, ['bankAcNo', 'bankCode', 'investorName', 'dpId', 'ifscCode']);

/** An investor number of the member, and the bank account that belongs to it. */
export interface NseAccount {
  appId: string;
  iin: string;
  line: string;
  bank: ReturnType<typeof bankOf>;
}

const accountOf =
  (banks: Fields) =>
  (row: Fields): NseAccount => {
    const { app_id: appId, iin, hoding_nature: holding } = textsIn(row, ['app_id', 'iin', 'hoding_nature']);
    return { appId, iin, line: [appId, iin, holding].join('|'), bank: bankOf(fieldsOf(banks[iin])) };
  };

const schemeOf = (scheme: Fields) =>
  textsIn(scheme, ['reinvestTag', 'minimumAmount', 'amcCode', 'schemeCode', 'schemeName']);

export interface NseProduct {
  scheme: ReturnType<typeof schemeOf>;
  accounts: NseAccount[];
}

/** What NSE asks of more money for a fund, and for whom it takes it. */
export const nseProduct = (memberId: string, pcode: string): Question<NseProduct> => ({
  url: API_URLS.getNSESchemeDetailsAndClientInfo,
  form: { arnId: getArnIDforAPI(), clientId: memberId, productCode: pcode },
  read: ifSet(({ data }) => {
    const { schemeInfo, nseclientlist, IINInfo } = fieldsOf(data);
    return data
      ? { scheme: schemeOf(fieldsOf(schemeInfo)), accounts: listOf(nseclientlist, accountOf(fieldsOf(IINInfo))) }
      : undefined;
  }),
  reason: (reply) => messageOf(reply) || 'Member list not found.',
});

export interface NseDraft {
  account?: NseAccount;
  reInvest?: string;
  payment: Payment;
}

/** What was chosen for the last fund may be none of this one's choices. */
export const reInvestCode = ({ scheme }: NseProduct, { reInvest = '' }: NseDraft): string | undefined =>
  getReInvestmentData(scheme.reinvestTag)[reInvest];

export function nseChecks(product: NseProduct, draft: NseDraft, amount: string): FieldCheck[] {
  const rupees = amountOf(amount);
  const limits = { least: product.scheme.minimumAmount };
  const noBank = 'No bank account is known for this client. Please contact your distributor.';
  return [
    ...paymentChecks(draft.payment, draft.account?.iin ?? ''),
    ['client', draft.account ? undefined : 'Please choose client.'],
    ['reInvest', reInvestCode(product, draft) ? undefined : 'Please choose ReInvest mode.'],
    ['amount', rupees?.gt(0) ? undefined : 'Please enter valid amount.'],
    ['amount', limitFault(rupees, limits, { under: (least) => `Please enter amount greater than ${least}` })],
    ['client', draft.account?.bank.bankAcNo ? undefined : noBank],
  ];
}

export function nseOrder(
  memberId: string,
  { folio }: FolioRecord,
  product: NseProduct,
  draft: NseDraft,
  amount: string,
): Question<Placed> {
  const { appId, iin, bank } = draft.account!;
  const { scheme } = product;
  return {
    url: API_URLS.placeNSEAdditionalPurchase,
    form: {
      ...paymentFields(draft.payment, iin, 'payment_mode'),
      arnId: getArnIDforAPI(),
      clientId: memberId,
      appId,
      iin,
      purchase_amount: plainDigits(amount),
      reinvest_tag: reInvestCode(product, draft) ?? '',
      nseSchemeAmc: scheme.amcCode,
      nseSchemeCode: scheme.schemeCode,
      nseSchemeName: scheme.schemeName,
      nseBankAC: bank.bankAcNo,
      nseBankCode: bank.bankCode,
      nseBankHolderName: bank.investorName,
      nseDPId: bank.dpId,
      nseIFSC: bank.ifscCode,
      nseFolio: folio,
    },
    read: ifSet(({ msg, paymentLink }) => ({ message: textOf(msg), page: textOf(paymentLink) })),
  };
}
