import { useState } from 'react';

import { Card } from '@/components/Card';
import { Expander } from '@/components/Expander';
import { colors } from '@/theme/colors';

import { SectionTitle } from './SectionTitle';
import { ShareBar } from './ShareBar';

const barColors = { equity: colors.equitybg, sector: colors.sectorbg, debt: colors.debtbg };

const shownAtFirst = 10;

interface Props {
  title: string;
  kind: keyof typeof barColors;
  holdings: readonly { name: string; percentage?: number }[];
}

/** The largest holdings as bars; a long list shows its first ten. Without any there is nothing to show. */
export function HoldingList({ title, kind, holdings }: Props) {
  const [showAll, setShowAll] = useState(false);
  const text = showAll ? 'Show Less' : 'Show All';
  if (!holdings.length) return null;
  return (
    <>
      <SectionTitle>{title}</SectionTitle>
      <Card>
        {holdings.slice(0, showAll ? undefined : shownAtFirst).map(({ name, percentage }, index) => (
          <ShareBar key={index} name={name} percentage={percentage} color={barColors[kind]} />
        ))}
        {holdings.length > shownAtFirst && (
          <Expander text={text} label={`${text}, ${title}`} isOpen={showAll} onPress={() => setShowAll(!showAll)} />
        )}
      </Card>
    </>
  );
}
