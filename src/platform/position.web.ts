/*
 * Turns the browser's callbacks into a promise that fails on refusal or error.
 */
import type { Position } from './position';

export const findPosition = () =>
  new Promise<Position>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
    ),
  );
