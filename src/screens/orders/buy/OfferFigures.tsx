import { Figures } from '@/components/Figures';
import type { Scheme } from '@/shared/invest/schemes';

/** What a new fund is, what it takes, and until when. */
export const OfferFigures = ({ scheme }: { scheme: Scheme }) => (
  <>
    <Figures
      of={[
        { label: 'Scheme Type', value: scheme.schemeType },
        { label: 'Min. Investment', value: scheme.additionalPurchaseMinimumAmount },
      ]}
    />
    <Figures
      of={[
        { label: 'Launch Date', value: scheme.startDate },
        { label: 'Close Date', value: scheme.endDate },
      ]}
    />
  </>
);
