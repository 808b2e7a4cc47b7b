import { createContext, useContext, useEffect, useRef, useState, type PropsWithChildren, type ReactNode } from 'react';
import { Platform } from 'react-native';

import { createTurns } from './turns';

const isIOS = Platform.OS === 'ios';

const Turns = createContext(createTurns());

/** By then a pop-up that an iPhone has let in stands. */
const patience = 1000;

/** An iPhone refuses a pop-up over a window of its own too, such as the camera that still leaves, and says nothing. */
function useTries(visible: boolean) {
  const [tries, setTries] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (!isIOS || !visible) return undefined;
    timer.current = setTimeout(() => setTries(tries + 1), patience);
    return () => clearTimeout(timer.current);
  }, [visible, tries]);
  return { key: tries, onShow: () => clearTimeout(timer.current) };
}

/**
 * An iPhone drops a pop-up that is to open while another one stands or still leaves: it has to wait. Android lays the
 * newest on top.
 */
export function useModalOrder(isAsked: boolean): { visible: boolean; key?: number; onShow?: () => void } {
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
  const visible = isAsked && (hasTurn || !isIOS);
  return { visible, ...useTries(visible) };
}

/** A pop-up may hold others, which open above it. */
export function InsideModal({ children }: PropsWithChildren): ReactNode {
  const [turns] = useState(createTurns);
  return <Turns value={turns}>{children}</Turns>;
}
