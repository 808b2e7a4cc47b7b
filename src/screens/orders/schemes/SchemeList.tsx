import type { ComponentProps, ReactElement } from 'react';

import { AnswerList } from '@/components/Answers';
import { asides, FigureRows } from '@/components/Figures';
import type { Asked } from '@/session/answers';
import { SchemeCard } from '@/shared/invest/SchemeCard';
import { returnFigures, unitFigures, type Scheme } from '@/shared/invest/schemes';

interface Props extends Pick<ComponentProps<typeof AnswerList>, 'none'> {
  asked: Asked<Scheme[]>;
  /** Shows what the member holds of each scheme. */
  areHeld?: boolean;
  head: ReactElement;
  onBuy: (scheme: Scheme) => void;
}

/** Schemes to buy. */
export const SchemeList = ({ asked, areHeld = false, head, onBuy, none }: Props) => (
  <AnswerList
    asked={asked}
    items={asked.answer}
    none={none}
    what="The schemes"
    ListHeaderComponent={head}
    renderItem={({ item: scheme }) => (
      <SchemeCard
        scheme={scheme}
        holdingNature={areHeld ? scheme.holdingNature : undefined}
        folioNo={areHeld ? scheme.folioNo : undefined}
        action={{ text: 'Buy', onPress: () => onBuy(scheme) }}
      >
        <FigureRows of={areHeld ? [unitFigures(scheme), asides(returnFigures(scheme))] : [returnFigures(scheme)]} />
      </SchemeCard>
    )}
  />
);
