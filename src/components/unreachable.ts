/** For what stays mounted out of sight. `inert` is the browser's word: it keeps the keyboard's focus out as well. */
export const unreachable = (isHidden: boolean) => ({ 'aria-hidden': isHidden, inert: isHidden });
