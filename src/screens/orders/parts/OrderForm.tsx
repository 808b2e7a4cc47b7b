import type { PropsWithChildren } from 'react';

import type { FieldCheck } from '@/components/faults';
import { FaultArea } from '@/components/FieldFault';
import { usePageCover } from '@/components/Page';
import { useOrderForm, type Need } from '@/shared/invest/useOrderForm';

import { AddButton } from './AddButton';

interface Props {
  needs?: readonly Need[];
  checks: readonly FieldCheck[];
  /** What the button says. */
  text?: string;
  onAdd: () => void;
}

/** The fields of an order, and its button. */
export function OrderForm({ needs = [], checks, text, onAdd, children }: PropsWithChildren<Props>) {
  const { told, order, isAsking, isResting } = useOrderForm({ needs, checks, send: onAdd });
  usePageCover(isResting);
  return (
    <FaultArea value={told}>
      {children}
      <AddButton text={text} isWaiting={isAsking} onPress={order} />
    </FaultArea>
  );
}
