/**
 * The click, not the end of the touch: a browser sends it last, and it would press what comes to light when a shade
 * goes.
 */
export const onTap = (act?: () => void): object => ({
  onClick(event: Event) {
    event.stopPropagation();
    act?.();
  },
});
