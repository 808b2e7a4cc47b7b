import { transactionModes } from '@/config/tables/orders';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { getFormattedDate, today, type Day } from '@/utils/dates';
import { newFolio } from '@/utils/folios';
import { plainDigits } from '@/utils/money';

import type { Purchase } from '../exchanges/exchange';

/** What the investor has chosen for a purchase, however often it is to happen. */
export interface PurchaseDraft {
  mode: (typeof transactionModes)[number];
  folioNo: string;
  amount: string;
  /** What NSE is to do with dividends. */
  reInvest?: string;
  isForLater: boolean;
  /** The day picked for a later order; without one it is today's. */
  orderDay?: Day;
}

export const firstDraft = ({ scheme, isFrom }: Purchase): PurchaseDraft => ({
  mode: transactionModes[0],
  folioNo: (isFrom === 'existing' && scheme.folioNo) || newFolio,
  amount: '',
  isForLater: false,
});

export const isNewFolio = ({ folioNo }: PurchaseDraft) => folioNo === newFolio;

/** An order for today goes out now, at whatever hour. */
export const isForLaterDay = ({ orderDay = today() }: Pick<PurchaseDraft, 'orderDay'>) => orderDay > today();

/** Whose order a cart line is. */
export const ownerOf = ({ clientId, clientCode, memberId }: Member) => ({
  type: '1',
  arnId: getArnIDforAPI(),
  clientId,
  bseClientCode: clientCode,
  bseMemberId: memberId,
});

/** What the lines of a purchase, a SIP and a new fund offer have in common, in its order. */
export const purchaseFields = ({ scheme, member }: Purchase, draft: PurchaseDraft, schemeName = scheme.schemeName) => ({
  ...ownerOf(member),
  folioNo: isNewFolio(draft) ? '' : draft.folioNo,
  buySellType: isNewFolio(draft) ? 'FRESH' : 'ADDITIONAL',
  schemeType: scheme.schemeType,
  schemeCodes: scheme.schemeCodes,
  orderDate: getFormattedDate(draft.orderDay ?? today()),
  schemeName,
  dpTxn: draft.mode.value,
});

export const lumpsumLine = (purchase: Purchase, draft: PurchaseDraft) => ({
  ...purchaseFields(purchase, draft),
  section: 'purchase',
  amount: plainDigits(draft.amount),
});

export const offerLine = (purchase: Purchase, draft: PurchaseDraft, schemeName: string) => ({
  ...purchaseFields(purchase, draft, schemeName),
  section: 'nfo',
  amount: plainDigits(draft.amount),
});
