import { Details } from '@/components/Details';
import { TotalsCard, TotalsGrid } from '@/components/TotalsCard';
import { FittingText } from '@/platform/FittingText';
import { textLooks } from '@/theme/text';

import { Sample, Shelf } from './Shelf';

const value = { label: 'Current Value', value: '₹1,40,98,449' };
const change = { label: '1 Day Change', value: '▲ ₹12,345', tone: 'gain' } as const;
const invested = { label: 'Invested', value: '₹1,00,16,000' };
const gain = { label: 'Profit / Loss', value: '₹40,82,449', tone: 'gain' } as const;

export const Totals = () => (
  <Shelf>
    <Sample name="One figure leads">
      <TotalsCard headline={value} change={change} totals={[invested, { ...gain, onPress: () => {} }]} />
    </Sample>
    <Sample name="On its way, and unknown">
      <TotalsCard headline={{ label: value.label }} totals={[invested, { label: gain.label }]} isLoading />
      <TotalsCard headline={{ label: value.label }} totals={[invested, { label: gain.label }]} />
    </Sample>
    <Sample name="One leads quietly">
      <TotalsGrid rows={[[value], [invested, gain]]} />
    </Sample>
    <Sample name="As large as its room allows">
      <FittingText numberOfLines={1} style={textLooks.value}>
        ₹1,23,45,67,890.55 of ₹9,87,65,43,210.55
      </FittingText>
    </Sample>
    <Sample name="Line by line">
      <Details
        of={[
          ['Name', 'Meenakshi Subramaniam Venkataraghavan'],
          ['PAN', 'AFXPN4521K'],
          ['Nominee', undefined],
        ]}
      />
    </Sample>
  </Shelf>
);
