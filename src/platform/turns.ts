/** How long a pop-up takes to leave an iPhone's screen. */
const leaving = 500;

/** Lets one show itself at a time, in the order of asking, and the next only when the one before it has left. */
export function createTurns() {
  const waiting: (() => void)[] = [];
  return function takeTurn(show: () => void) {
    waiting.push(show);
    if (waiting[0] === show) show();
    return function leave() {
      if (waiting[0] !== show) {
        waiting.splice(waiting.indexOf(show), 1);
        return;
      }
      setTimeout(() => {
        waiting.shift();
        waiting[0]?.();
      }, leaving);
    };
  };
}
