import { memo } from 'react';

import { Figures } from '@/components/Figures';
import { SchemeCard } from '@/shared/invest/SchemeCard';
import { returnFigures, type SchemeFacts } from '@/shared/invest/schemes';

interface Props<Scheme> {
  scheme: Scheme;
  kind?: 'whole' | 'none';
  onInvest: (scheme: Scheme) => void;
}

const Row = <Scheme extends SchemeFacts>({ scheme, kind = 'whole', onInvest }: Props<Scheme>) => (
  <SchemeCard scheme={scheme} kind={kind} action={{ text: 'Invest', onPress: () => onInvest(scheme) }}>
    <Figures of={returnFigures(scheme)} />
  </SchemeCard>
);

/** One of very many schemes: it is drawn once, whatever is typed above the list. */
export const SchemeRow = memo(Row) as typeof Row;
