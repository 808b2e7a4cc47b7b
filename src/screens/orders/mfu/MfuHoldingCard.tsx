import type { ReactNode } from 'react';

import { asides, FigureRows } from '@/components/Figures';
import type { MfuHolding } from '@/shared/invest/mfuSchemes';
import { SchemeCard } from '@/shared/invest/SchemeCard';
import { returnFigures, unitFigures } from '@/shared/invest/schemes';

interface Props {
  holding: MfuHolding;
  action?: { text: string; onPress: () => void };
  /** Stands under the card's action. */
  children?: ReactNode;
}

/** What a member holds of a scheme. */
export const MfuHoldingCard = ({ holding, action, children }: Props) => (
  <SchemeCard scheme={holding} kind="whole" folioNo={holding.folioNo} action={action} below={children}>
    <FigureRows of={[unitFigures(holding), asides(returnFigures(holding))]} />
  </SchemeCard>
);
