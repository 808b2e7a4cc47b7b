import { useState } from 'react';

import { AmountField } from '@/components/AmountField';
import { FormChoice } from '@/components/Choice';
import { passes, showToast } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { waitSignedIn } from '@/session/actions';
import { amountHint } from '@/shared/invest/limits';
import { PaymentFields } from '@/shared/invest/PaymentFields';
import type { Payment } from '@/shared/invest/payment';
import { getReInvestmentData } from '@/utils/schemeChoices';

import type { FolioRecord } from '../folios';

import { useDirectOrder, type Placed } from './direct';
import { orderLog } from './evidence';
import { nseChecks, nseOrder, reInvestCode, type NseDraft, type NseProduct } from './nse';
import { ClientField, PurchaseSheet } from './PurchaseSheet';

interface Props {
  memberId: string;
  folio: FolioRecord;
  product: NseProduct;
  draft: NseDraft;
  change: (part: Partial<NseDraft>) => void;
  onClose: () => void;
}

/** More money for a folio through NSE, which is told how it is paid. */
export function NsePurchase({ memberId, folio, product, draft, change, onClose }: Props) {
  const { scheme, accounts } = product;
  const [amount, setAmount] = useState('');
  const asked = { folio, evidence: orderLog('NSE', memberId, folio), onClose };
  const [place, isPlacing] = useDirectOrder(asked, async ({ message, page }: Placed, { close }) => {
    if (page) void openURL(page);
    close();
    if (await waitSignedIn(0.3)) showToast(message);
  });
  // Of an account, its number alone outlives another fund's reply.
  const account = accounts.find(({ line }) => line === draft.account?.line);
  const present = { ...draft, account };

  const checkout = () => place(async () => nseOrder(memberId, folio, product, present, amount));
  const changePayment = (part: Partial<Payment>) => {
    if (passes(account ? undefined : 'Please choose client first.')) change({ payment: { ...draft.payment, ...part } });
  };
  return (
    <PurchaseSheet
      folio={folio}
      schemeName={scheme.schemeName}
      isBusy={isPlacing}
      checks={nseChecks(product, present, amount)}
      checkout={checkout}
      onClose={onClose}
    >
      <ClientField options={accounts} chosen={account} onChoose={(chosen) => change({ account: chosen })} />
      <FormChoice
        name="reInvest"
        title="Select ReInvest"
        placeholderText="Select ReInvest"
        options={Object.keys(getReInvestmentData(scheme.reinvestTag))}
        textOf={(label) => label}
        chosen={reInvestCode(product, draft) && draft.reInvest}
        onChoose={(reInvest) => change({ reInvest })}
      />
      <AmountField
        header="Amount"
        placeHolder="Enter Amount"
        value={amount}
        onChangeText={setAmount}
        showBottomText
        bottomText={amountHint(scheme.minimumAmount)}
      />
      <PaymentFields payment={draft.payment} change={changePayment} iin={account?.iin ?? ''} />
    </PurchaseSheet>
  );
}
