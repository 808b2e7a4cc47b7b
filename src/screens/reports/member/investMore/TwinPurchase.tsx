import { AmountField } from '@/components/AmountField';
import { passes, showAlert } from '@/components/messages';
import type { TwinName } from '@/config/tables/exchanges';
import { openURL } from '@/platform/openURL';
import { useAnswer } from '@/session/answers';
import { amountHint } from '@/shared/invest/limits';

import type { FolioRecord } from '../folios';

import { useDirectOrder } from './direct';
import { orderLog } from './evidence';
import { ClientField, PurchaseSheet } from './PurchaseSheet';
import { codeFault, twinChecks, twinOrder, twinScheme, type ClientCode, type TwinDraft } from './twin';

interface Props {
  exchange: TwinName;
  memberId: string;
  folio: FolioRecord;
  codes: ClientCode[];
  draft: TwinDraft;
  change: (part: Partial<TwinDraft>) => void;
  onClose: () => void;
}

/** More money for a folio through BSE or ICEX. */
export function TwinPurchase({ exchange, memberId, folio, codes, draft, change, onClose }: Props) {
  const scheme = useAnswer(twinScheme(exchange, folio.pcode));
  const asked = { folio, evidence: orderLog(exchange, memberId, folio), onClose };
  const [place, isPlacing] = useDirectOrder(asked, twinOrderPlaced);

  const checkout = () =>
    place(async () => twinOrder(exchange, memberId, folio, scheme.answer!, draft as Required<TwinDraft>));
  const choose = (code: ClientCode) => {
    if (passes(codeFault(code, folio))) change({ code });
  };
  const least = scheme.answer?.additionalPurchaseAmountMultiple;
  return (
    <PurchaseSheet
      folio={folio}
      schemeName={scheme.answer?.schemeName}
      isBusy={isPlacing}
      needs={[scheme]}
      checks={twinChecks(draft, folio, scheme.answer)}
      checkout={checkout}
      onClose={onClose}
    >
      <ClientField options={codes} chosen={draft.code} onChoose={choose} />
      <AmountField
        header="Amount"
        placeHolder="Enter Amount"
        value={draft.amount}
        onChangeText={(amount) => change({ amount })}
        showBottomText
        bottomText={amountHint(least)}
      />
    </PurchaseSheet>
  );
}

const twinOrderPlaced = ({ message, page }: { message: string; page: string }) => {
  if (page) void openURL(page);
  showAlert({ title: 'Success', message });
};
