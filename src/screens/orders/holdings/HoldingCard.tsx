import { Figures } from '@/components/Figures';
import { unitFigures, type Scheme } from '@/shared/invest/schemes';
import { SchemeCard } from '@/shared/invest/SchemeCard';

interface Props {
  holding: Scheme;
  action?: { text: string; onPress: () => void };
}

/** What a member holds of a scheme, and how much of it is free to go. */
export const HoldingCard = ({ holding, action }: Props) => (
  <SchemeCard scheme={holding} holdingNature={holding.holdingNature} folioNo={holding.folioNo} action={action}>
    <Figures of={unitFigures(holding)} />
  </SchemeCard>
);
