/** Phones have no arrow keys. */
export const arrowKeys = (_columns?: number): object => ({});

export const listBox: object = { role: 'list' };
