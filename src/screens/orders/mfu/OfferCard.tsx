import { Figures } from '@/components/Figures';
import { SchemeCard } from '@/shared/invest/SchemeCard';
import { rupeesOf } from '@/utils/money';

import type { MfuOffer } from './offers';

/** A fund that can be bought for the first time. */
export const OfferCard = ({ offer, onBuy }: { offer: MfuOffer; onBuy?: () => void }) => (
  <SchemeCard scheme={offer} isNewOffer action={onBuy && { text: 'Buy NFO', onPress: onBuy }}>
    <Figures
      of={[
        { label: 'Scheme Type', value: offer.schemeType },
        { label: 'Min Amt', value: rupeesOf(offer.minAmount) },
      ]}
    />
    <Figures
      of={[
        { label: 'Start Date', value: offer.startDate },
        { label: 'End Date', value: offer.endDate },
      ]}
    />
  </SchemeCard>
);
