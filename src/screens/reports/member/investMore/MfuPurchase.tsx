import { useState } from 'react';

import { sendQuestion } from '@/api/questions';
import { AmountField } from '@/components/AmountField';
import { showAlert, showFailure } from '@/components/messages';
import { mfuTransactionTypes } from '@/config/tables/mfu';
import { openURL } from '@/platform/openURL';
import { useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { amountHint } from '@/shared/invest/limits';
import type { MfuClient } from '@/shared/invest/mfuClients';
import { defaultArn, mfuThresholds } from '@/shared/invest/mfuLimits';
import { phoneAddress, type MfuPlaced } from '@/shared/invest/mfuPlacing';

import type { FolioRecord } from '../folios';

import { useDirectOrder } from './direct';
import { orderLog } from './evidence';
import { mfuChecks, mfuOrder, mfuScheme, type MfuDraft } from './mfu';
import { ClientField, PurchaseSheet } from './PurchaseSheet';

interface Props {
  memberId: string;
  folio: FolioRecord;
  accounts: MfuClient[];
  onClose: () => void;
}

/** More money for a folio through MFU. */
export function MfuPurchase({ memberId, folio, accounts, onClose }: Props) {
  const [draft, setDraft] = useState<MfuDraft>({ amount: '' });
  const change = (part: Partial<MfuDraft>) => setDraft((now) => ({ ...now, ...part }));
  const scheme = useAnswer(mfuScheme(memberId, folio.pcode));
  const thresholds = useAnswer(scheme.answer && mfuThresholds(scheme.answer, mfuTransactionTypes.additionalPurchase));
  const asked = { folio, evidence: orderLog('MFU', memberId, folio), onClose };
  const [place, isPlacing] = useDirectOrder(
    asked,
    async ({ message, lineError, page }: MfuPlaced, { isInFront, close }) => {
      if (lineError || message) showAlert({ title: 'Message', message: lineError || message });
      if (!page) return;
      void openURL(page);
      close();
      if (isInFront()) await AppNavigator.navigate('MFUTransactionLogs');
    },
  );
  const limits = thresholds.answer?.[0];

  const checkout = () =>
    place(async () => {
      const [ip, arn] = await Promise.all([phoneAddress(), sendQuestion(defaultArn())]);
      if (arn.end === 'lost') showFailure(arn);
      if (!ip || arn.end === 'lost' || arn.end === 'gone') return undefined;
      const arnNo = arn.end === 'accepted' ? arn.answer : undefined;
      return mfuOrder(folio, scheme.answer!, draft as Required<MfuDraft>, arnNo, ip);
    });
  return (
    <PurchaseSheet
      folio={folio}
      schemeName={scheme.answer?.schemeName}
      isBusy={isPlacing}
      needs={[scheme, thresholds]}
      checks={mfuChecks(draft, scheme.answer, limits)}
      checkout={checkout}
      onClose={onClose}
    >
      <ClientField options={accounts} chosen={draft.client} onChoose={(client) => change({ client })} />
      {scheme.answer && (
        <AmountField
          header="Lumpsum Amount"
          placeHolder="Lumpsum Amount"
          value={draft.amount}
          onChangeText={(amount) => change({ amount })}
          showBottomText
          bottomText={amountHint(limits?.minAmount)}
        />
      )}
    </PurchaseSheet>
  );
}
