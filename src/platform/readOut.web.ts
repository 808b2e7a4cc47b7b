import { changeMessages } from './shownMessages';

/** For screen readers alone. They read what has changed, so the same again is not quite the same. */
export const readOut = (text: string) =>
  changeMessages(({ readOut: last }) => ({ readOut: last === text ? `${text} ` : text }));
