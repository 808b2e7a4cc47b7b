import { useState } from 'react';

import { AmountField } from '@/components/AmountField';
import { FormCard } from '@/components/Card';
import { isSound } from '@/components/messages';
import { rupeeSymbol } from '@/config/symbols';
import { useParams } from '@/session/navigator';

import { AddButton } from '../parts/AddButton';
import { OrderFrame } from '../parts/OrderPage';

import { getScreenNumber } from './cart';
import { cartButton } from './cartButton';
import { offerLine } from './lines';
import { MfuMember } from './MfuMember';
import { OfferCard } from './OfferCard';
import { offerFault } from './offers';
import { useMfuOrder } from './useMfuOrder';

/** Buys units of a new fund, always into a new folio. */
export function MFUBuyNFOAddToCartScreen() {
  const { client, offer } = useParams('buyNFOAddToCart');
  const [amount, setAmount] = useState('');
  const order = useMfuOrder('NFO');

  const addToCart = () => {
    if (isSound(offerFault(amount, offer))) order.add(offerLine(client, offer, amount));
  };
  return (
    <OrderFrame title="Buy NFO" order={order} {...cartButton(getScreenNumber('NFO'))}>
      <MfuMember client={client} />
      <OfferCard offer={offer} />
      <FormCard>
        <AmountField
          header="Lumpsum Amount"
          placeHolder="Amount"
          value={amount}
          onChangeText={setAmount}
          showBottomText
          bottomText={`Min Amt: ${rupeeSymbol}${offer.minAmount}`}
        />
        <AddButton text="Add To Cart" onPress={addToCart} />
      </FormCard>
    </OrderFrame>
  );
}
