import { createContext, useContext, useEffect, useState, type PropsWithChildren, type ReactNode } from 'react';
import { Platform } from 'react-native';

import { createTurns } from './turns';

const isIOS = Platform.OS === 'ios';

const Turns = createContext(createTurns());

/**
 * An iPhone drops a pop-up that is to open while another one stands or still leaves: it has to wait. Android lays the
 * newest on top.
 */
export function useModalOrder(isAsked: boolean): { visible: boolean; key?: number } {
  const takeTurn = useContext(Turns);
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => {
    if (!isIOS || !isAsked) return undefined;
    const leave = takeTurn(() => setHasTurn(true));
    return () => {
      setHasTurn(false);
      leave();
    };
  }, [isAsked, takeTurn]);
  return { visible: isAsked && (hasTurn || !isIOS) };
}

/** A pop-up may hold others, which open above it. */
export function InsideModal({ children }: PropsWithChildren): ReactNode {
  const [turns] = useState(createTurns);
  return <Turns value={turns}>{children}</Turns>;
}
