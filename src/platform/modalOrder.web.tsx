import { useState, type PropsWithChildren } from 'react';

/** The toolkit's browser half lays a modal where it was first mounted. Mounted anew, it lies above all others. */
export function useModalOrder(isAsked: boolean): { visible: boolean; key?: number; onShow?: () => void } {
  const [openings, setOpenings] = useState({ isOpen: false, count: 0 });
  if (openings.isOpen !== isAsked) setOpenings({ isOpen: isAsked, count: openings.count + Number(isAsked) });
  return { visible: isAsked, key: openings.count };
}

export const InsideModal = ({ children }: PropsWithChildren<{ turns?: unknown }>) => children;
