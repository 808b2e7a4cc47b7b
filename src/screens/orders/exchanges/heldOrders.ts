import { appState, setAppState, useAppState } from '@/session/appState';

/** The line break ends the exchange's name: "ICEX" has orders of its own beside those of "ICEX future". */
const nameOf = (exchange: string, cardId: string) => `${exchange}\n${cardId}`;

/**
 * What has gone to an exchange, or may have, is not placed again until the platform has listed the cart anew: some
 * exchanges need a few seconds until it can.
 */
export function holdOrders(exchange: string, cardIds: readonly string[], seconds = 0) {
  const until = Date.now() + 1000 * seconds;
  const held = cardIds.map((cardId) => [nameOf(exchange, cardId), until] as const);
  setAppState({ heldOrders: { ...appState().heldOrders, ...Object.fromEntries(held) } });
}

/** For a cart that has come. One that was asked for too early still lists what has gone out since. */
export function releaseHeld(exchange: string, askedAt: number) {
  const { heldOrders } = appState();
  const stays = ([name, until]: [string, number]) => !name.startsWith(nameOf(exchange, '')) || until > askedAt;
  setAppState({ heldOrders: Object.fromEntries(Object.entries(heldOrders).filter(stays)) });
}

export function useHeldOrders(exchange: string) {
  const held = useAppState((state) => state.heldOrders);
  return (cardId: string) => nameOf(exchange, cardId) in held;
}
