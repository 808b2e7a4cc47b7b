import { findPosition, type Position } from '@/platform/position';

/** Milliseconds that the investor waits for it at most. */
const patience = 8000;

const unknown: Position = { latitude: 0, longitude: 0 };

/** Where the phone is. It may take a while to find out, so it is asked ahead. */
export function openPlace() {
  let asked: Promise<Position> | undefined;
  function ask() {
    asked ??= findPosition().catch(() => {
      asked = undefined;
      return unknown;
    });
    return asked;
  }
  const late = () => new Promise<Position>((resolve) => setTimeout(resolve, patience, unknown));
  return { ask, answer: () => Promise.race([ask(), late()]) };
}
