/*
 * Takes an order for one new fund offer. The typed amount is the screen's own state: `offerFault`
 * judges it against the offer, `offerLine` turns it into a cart line together with the member, and
 * `order.add` sends that line on. Client and offer arrive as route parameters, so both must be
 * chosen before this screen opens.
 */
import { useState } from 'react';

import { AmountField } from '@/components/AmountField';
import { FormCard } from '@/components/Card';
import { useParams } from '@/session/navigator';
import { rupeesOf } from '@/utils/money';

import { OrderForm } from '../parts/OrderForm';
import { OrderFrame } from '../parts/OrderPage';

import { getScreenNumber } from './cart';
import { mfuCartButton } from './cartButton';
import { offerLine } from './lines';
import { MfuMember } from './MfuMember';
import { OfferCard } from './OfferCard';
import { offerFault } from './offers';
import { useMfuOrder } from './useMfuOrder';

/** Buys units of a new fund, always into a new folio. */
export function MfuOfferScreen() {
  const { client, offer } = useParams('buyNFOAddToCart');
  // Kept as the text in the field, so the check and the cart line both work from what was typed.
  const [amount, setAmount] = useState('');
  const order = useMfuOrder('NFO');

  // The cart button is given the number that belongs to 'NFO', the same key under which the order
  // is placed, so the two must change together.
  return (
    <OrderFrame title="Buy NFO" order={order} {...mfuCartButton(getScreenNumber('NFO'))}>
      <MfuMember client={client} />
      <OfferCard offer={offer} />
      <FormCard>
        <OrderForm
          text="Add To Cart"
          checks={[['amount', offerFault(amount, offer)]]}
          onAdd={() => order.add(offerLine(client, offer, amount))}
        >
          <AmountField
            header="Lumpsum Amount"
            placeHolder="Amount"
            value={amount}
            onChangeText={setAmount}
            showBottomText
            bottomText={`Min Amt: ${rupeesOf(offer.minAmount)}`}
          />
        </OrderForm>
      </FormCard>
    </OrderFrame>
  );
}
