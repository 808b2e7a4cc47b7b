/** Milliseconds in which a window of an iPhone slides in or away. */
const slide = 400;

/** The app's own window holds the first pop-up; each pop-up may hold another. */
type Holder = number | 'app';

interface Standing {
  id: number | 'phone';
  isLeaving: boolean;
}

/**
 * An iPhone's rule for pop-ups and for its own windows, such as its camera: one at a time on the same window, and a
 * second one is refused without a word, also while the first still leaves.
 */
export function createWindows() {
  const on = new Map<Holder, Standing>();
  const holders = new Map<number, Holder>();
  let moving = 0;

  async function move() {
    moving += 1;
    await new Promise((resolve) => setTimeout(resolve, slide));
    moving -= 1;
  }

  function present(id: Standing['id'], holder: Holder) {
    if (on.has(holder)) return false;
    on.set(holder, { id, isLeaving: false });
    return true;
  }
  function dismiss(id: Standing['id'], holder: Holder, then = () => {}) {
    const standing = on.get(holder);
    if (standing?.id !== id) return;
    standing.isLeaving = true;
    void move().then(() => {
      on.delete(holder);
      then();
    });
  }

  /** Where the phone itself opens a window: on the uppermost one that does not leave. */
  function top(holder: Holder = 'app'): Holder {
    const standing = on.get(holder);
    return !standing || standing.isLeaving || standing.id === 'phone' ? holder : top(standing.id);
  }

  return {
    isShown: (id: number) => on.get(holders.get(id)!)?.id === id,
    /** Nobody can touch the app meanwhile. */
    isMoving: () => moving > 0,

    /** The pop-ups that the app asks for now, each with the one that holds it. */
    update(asked: Map<number, Holder>, tell: (id: number, event: 'topShow' | 'topDismiss') => void) {
      for (const [id, holder] of holders) {
        if (asked.has(id)) continue;
        holders.delete(id);
        // What stands on it goes in its place: it stays for ever, unseen, and takes every touch.
        if (on.has(id)) moving += 1;
        dismiss(id, holder, () => tell(id, 'topDismiss'));
      }
      for (const [id, holder] of asked) {
        if (holders.has(id)) continue;
        holders.set(id, holder);
        if (present(id, holder)) void move().then(() => tell(id, 'topShow'));
      }
    },

    /** The phone's own window: what was done there is known before it has left. */
    async visit<Result>(result: Result) {
      const holder = top();
      // Nobody hears of a window that was refused.
      if (!present('phone', holder)) return new Promise<never>(() => {});
      await move();
      dismiss('phone', holder);
      return result;
    },
  };
}
