import { AmountField } from '@/components/AmountField';
import { AnswerChoice } from '@/components/AnswerChoice';
import { FormChoice } from '@/components/Choice';
import { DateField } from '@/components/DateField';
import { TickBox } from '@/components/TickBox';
import { transactionModes } from '@/config/tables/orders';
import { useAnswer } from '@/session/answers';
import { useToday } from '@/session/useToday';
import { getFolioName, newFolio } from '@/utils/folios';

import type { Exchange, Purchase } from '../exchanges/exchange';

import type { PurchaseDraft } from './draft';

interface Props<Name extends keyof PurchaseDraft = keyof PurchaseDraft> {
  draft: Pick<PurchaseDraft, Name>;
  change: (part: Partial<Pick<PurchaseDraft, Name>>) => void;
}

export const ModeField = ({ draft, change }: Props<'mode'>) => (
  <FormChoice
    title="Transaction Mode"
    placeholderText="Transaction Mode"
    options={transactionModes}
    textOf={({ label }) => label}
    chosen={draft.mode}
    onChoose={(mode) => change({ mode })}
  />
);

/** A new folio, or one that the member has with the fund house already. */
export function FolioField({
  draft,
  change,
  exchange,
  purchase,
}: Props<'folioNo'> & { exchange: Exchange; purchase: Purchase }) {
  const folios = useAnswer(exchange.foliosWith(purchase.scheme.amcCode, purchase.member));
  return (
    <AnswerChoice
      title="Select Folio"
      placeholderText="Select Folio"
      asked={{ ...folios, answer: [newFolio, ...(folios.answer ?? [])] }}
      what="The member’s own folios"
      textOf={getFolioName}
      chosen={draft.folioNo}
      onChoose={(folioNo) => change({ folioNo })}
    />
  );
}

interface OrderAmountProps extends Props {
  header: string;
  /** The limits, in the field's own words. */
  limits: string;
}

export const OrderAmountField = ({ draft, change, header, limits }: OrderAmountProps) => (
  <AmountField
    header={header}
    placeHolder={header}
    value={draft.amount}
    onChangeText={(amount) => change({ amount })}
    showBottomText
    bottomText={limits}
  />
);

/** Lets the platform place the order on a later day. */
export function LaterFields({ draft, change, header }: Props & { header: string }) {
  const today = useToday();
  return (
    <>
      <TickBox
        text="Future Order"
        isTicked={draft.isForLater}
        onChange={(isForLater) => change({ isForLater, orderDay: undefined })}
      />
      {draft.isForLater && (
        <DateField
          header={header}
          day={draft.orderDay ?? today}
          minimumDate={today}
          onDateChange={(orderDay) => change({ orderDay })}
        />
      )}
    </>
  );
}
