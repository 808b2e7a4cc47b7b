import { createContext, useContext, useEffect, useRef, useState, type PropsWithChildren, type ReactNode } from 'react';
import { Platform } from 'react-native';

import { createTurns } from './turns';

const isIOS = Platform.OS === 'ios';

type TakeTurn = ReturnType<typeof createTurns>;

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

interface Order {
  visible: boolean;
  key?: number;
  onShow?: () => void;
  /** For the pop-ups that this one holds. */
  turns?: TakeTurn;
}

/**
 * An iPhone drops a pop-up that is to open while another one stands or still leaves: it has to wait. One that closed under
 * another would stay for ever, unseen and above the whole app: it waits, too. Android lays the newest on top.
 */
export function useModalOrder(isAsked: boolean): Order {
  const takeTurn = useContext(Turns);
  const [turns] = useState(createTurns);
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => {
    if (!isIOS || !isAsked) return undefined;
    const leave = takeTurn(() => setHasTurn(true));
    return () => {
      const end = turns(() =>
        setTimeout(() => {
          setHasTurn(false);
          leave();
          end();
        }),
      );
    };
  }, [isAsked, takeTurn, turns]);
  const visible = isIOS ? hasTurn : isAsked;
  return { visible, turns, ...useTries(visible) };
}

/** A pop-up may hold others, which open above it. */
export const InsideModal = ({ turns, children }: PropsWithChildren<Pick<Order, 'turns'>>): ReactNode =>
  turns && <Turns value={turns}>{children}</Turns>;
