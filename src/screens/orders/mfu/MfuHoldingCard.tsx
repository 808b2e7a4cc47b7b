import type { ReactNode } from 'react';

import { Figures } from '@/components/Figures';
import type { MfuHolding } from '@/shared/invest/mfuSchemes';
import { FolioLine, SchemeCard } from '@/shared/invest/SchemeCard';
import { returnFigures, unitFigures } from '@/shared/invest/schemes';

interface Props {
  holding: MfuHolding;
  action?: { text: string; onPress: () => void };
  /** Stands under the card's action. */
  children?: ReactNode;
}

/** What a member holds of a scheme. */
export const MfuHoldingCard = ({ holding, action, children }: Props) => (
  <SchemeCard scheme={holding} kind="whole" action={action} below={children}>
    <FolioLine scheme={holding} />
    <Figures of={unitFigures(holding)} />
    <Figures of={returnFigures(holding)} />
  </SchemeCard>
);
