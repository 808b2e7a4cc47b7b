import { dividentOptionForCart, mfuTransactionTypes } from '@/config/tables/mfu';
import { mfuSIPTypes } from '@/config/tables/orders';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { MfuClient } from '@/shared/invest/mfuClients';
import type { MfuTransactionCode } from '@/shared/invest/mfuLimits';
import type { MfuHolding, MfuScheme } from '@/shared/invest/mfuSchemes';
import { getFormattedDateForKYC } from '@/utils/dates';
import { newFolioInMFU } from '@/utils/folios';
import { plainCount, plainDigits } from '@/utils/money';

import type { MfuBankAccount } from './lists';
import type { MfuOffer } from './offers';
import type { Plan } from './plan';
import { plainVolumeOf, type MfuQuantity } from './quantity';

/**
 * Lines of the cart as MFU reads them, field by field in its order. What is undefined is left out.
 */
export type MfuCartLine = Readonly<Record<string, string | number | undefined>> & { investment_type: string };

/** For whom an order is, and under which of the distributor's numbers. */
export interface Owner {
  client: MfuClient;
  arnNo: string | undefined;
}

const ownerFields = ({ client, arnNo }: Owner) => ({
  arn_id: getArnIDforAPI(),
  arn_no: arnNo || undefined,
  client_id: client.clientId,
  can: client.can,
});

const schemeFields = ({ fundCode, schemeCode }: Pick<MfuScheme, 'fundCode' | 'schemeCode'>) => ({
  amc: fundCode,
  scheme_code: schemeCode,
});

const empty = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, ''])) as Record<Name, ''>;

const datesOf = ({ start, end }: Plan) => ({
  sip_start_date: getFormattedDateForKYC(start),
  sip_end_date: getFormattedDateForKYC(end),
});

/** The code by which MFU knows a purchase: into a new folio, into a held one, or by instalments. */
export const getTransactionType = (type: 'lumpsum' | 'sip', folio: string): MfuTransactionCode => {
  if (type === 'sip') return mfuTransactionTypes.sip;
  return folio === newFolioInMFU ? mfuTransactionTypes.lumpsum : mfuTransactionTypes.additionalPurchase;
};

interface Purchase {
  owner: Owner;
  scheme: MfuScheme;
  folio: string;
  /** As it was typed. */
  amount: string;
  /** By instalments. */
  plan?: Plan;
}

export function purchaseLine({ owner, scheme, folio, amount, plan }: Purchase): MfuCartLine {
  const type = plan ? 'sip' : 'lumpsum';
  return {
    ...ownerFields(owner),
    ...schemeFields(scheme),
    divident_option: scheme.dividend,
    investment_type: type,
    txn_type: getTransactionType(type, folio),
    scheme_name: scheme.schemeName,
    amc_logo: scheme.logo,
    trans_type: plan ? 'sip' : 'purchase',
    ...empty('category_id', 'euin_no', 'mandate_id', 'min_max_installment', 'multiple_amt'),
    ...empty('sip_end_date', 'sip_frequency', 'sip_installment', 'no_of_installment', 'sip_start_date', 'sip_type'),
    ...(plan && { ...instalmentsOf(plan), sip_type: mfuSIPTypes[0] }),
    folio_number: folio,
    purchase_amt: plainDigits(amount),
  };
}

const instalmentsOf = (plan: Plan) => ({
  sip_frequency: plan.row!.frequency,
  sip_installment: plan.day,
  no_of_installment: plainCount(plan.count),
  ...datesOf(plan),
});

export const offerLine = (client: MfuClient, offer: MfuOffer, amount: string): MfuCartLine => ({
  ...ownerFields({ client, arnNo: client.arnNo }),
  ...schemeFields(offer),
  investment_type: 'NFO',
  txn_type: offer.transactionCode,
  scheme_name: offer.schemeName,
  amc_logo: offer.logo,
  trans_type: 'purchase',
  folio_number: newFolioInMFU,
  purchase_amt: plainDigits(amount),
  divident_option: offer.dividend,
});

type Type = 'redemption' | 'swp' | 'switch' | 'stp';

/** What all orders out of a holding begin with. */
const holdingFields = (owner: Owner, holding: MfuHolding, type: Type) => ({
  ...ownerFields(owner),
  ...schemeFields(holding),
  scheme_name: holding.schemeName,
  investment_type: type,
  txn_type: mfuTransactionTypes.redemption,
  amc_logo: holding.logo,
});

const fixed = 'F';
const notes = () => empty('key', 'min_amt', 'max_amt', 'min_units');

interface Sale {
  owner: Owner;
  holding: MfuHolding;
  /** Where the money goes; none when the member has no account with MFU. */
  bank: MfuBankAccount | undefined;
}

const bankFields = ({ bank }: Sale) => ({
  invAccNo: bank?.accountNo,
  micrNo: bank?.micrCode,
  ifscCode: bank?.ifscCode,
  payoutType: bank ? 'Y' : 'N',
});

export const redemptionLine = (sale: Sale, quantity: MfuQuantity): MfuCartLine => ({
  ...holdingFields(sale.owner, sale.holding, 'redemption'),
  ...bankFields(sale),
  folio_number: sale.holding.folioNo,
  txnVolumeType: quantity.kind.value,
  txnVolume: plainVolumeOf(quantity, sale.holding),
  trans_type: 'redemption',
  ...notes(),
  scheme_investment_category: 'redeem',
  ...empty('branch', 'advisor', 'euin_no'),
});

export const swpLine = (sale: Sale, plan: Plan, amount: string): MfuCartLine => ({
  ...holdingFields(sale.owner, sale.holding, 'swp'),
  ...bankFields(sale),
  folio_number: sale.holding.folioNo,
  txnVolumeType: fixed,
  txnVolume: '',
  trans_type: 'swp',
  ...notes(),
  ...empty('scheme_investment_category', 'branch', 'advisor', 'euin_no'),
  purchase_amt: plainDigits(amount),
  ...instalmentsOf(plan),
});

interface Move {
  owner: Owner;
  holding: MfuHolding;
  target: MfuScheme;
  /** The dividend option under which the target was found. */
  option: string;
  folio: string;
}

const moveFields = ({ option, target }: Move) => ({
  divident_option: dividentOptionForCart[option],
  tarSchemeCode: target.schemeCode,
  target_scheme_name: target.schemeName,
  category_id: '',
  ...notes(),
  ...empty('scheme_investment_category', 'branch', 'advisor', 'euin_no'),
});

export const switchLine = (move: Move, quantity: MfuQuantity): MfuCartLine => ({
  ...holdingFields(move.owner, move.holding, 'switch'),
  folio_number: move.folio,
  txnVolumeType: quantity.kind.value,
  txnVolume: plainVolumeOf(quantity, move.holding),
  trans_type: 'switch',
  ...moveFields(move),
});

export const stpLine = (move: Move, plan: Plan, amount: string): MfuCartLine => ({
  ...holdingFields(move.owner, move.holding, 'stp'),
  folio_number: move.folio,
  txnVolumeType: fixed,
  txnVolume: plainDigits(amount),
  trans_type: 'stp',
  ...moveFields(move),
  ...instalmentsOf(plan),
  txnVolumeType_stp: fixed,
  txnVolume_stp: plainDigits(amount),
});
