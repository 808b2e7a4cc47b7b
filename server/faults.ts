import type { Spoiler } from './spoil';

export interface Fault {
  /** Milliseconds until the reply leaves; the platform has done its work by then. */
  delay?: number;
  /** The platform does its work, but the connection breaks before the whole reply is there. */
  drop?: boolean;
  /** An HTTP status in place of the endpoint's own answer. */
  status?: number;
  /** A false `status` with this text. */
  refuse?: string;
  /** A whole body in place of the endpoint's own. */
  reply?: unknown;
  /** The endpoint's own answer with fields that are missing, null or of another type. */
  spoil?: Spoiler;
  /** How many requests it meets; all of them when absent. */
  times?: number;
}

const refusal = (msg: string) => ({ status: 0, msg, message: msg });

/** Switches that make one address of this server late, lost or unwilling. */
export class Faults {
  private readonly faults = new Map<string, Fault>();
  /** What lets go of the replies that are kept back, in the order in which they were asked for. */
  private readonly holds = new Map<string, (() => void)[]>();
  private readonly wakeUps = new Set<() => void>();

  /** What all requests meet for which there is no fault of their own; the app's files do not. */
  all?: Fault;

  set(path: string, fault: Fault) {
    this.faults.set(path, { ...fault });
  }

  /** One address may serve many tasks: "/execute verify" names a fault that one of them alone meets. */
  placeOf(path: string, task: string) {
    const place = `${path} ${task}`;
    return this.faults.has(place) || this.holds.has(place) ? place : path;
  }

  clear(path?: string) {
    if (path === undefined) this.faults.clear();
    else this.faults.delete(path);
  }

  /**
   * Keeps back every reply of this address until the returned function is called. Then they leave one by one, the first
   * that was asked for last: an app that shows whatever came last shows what nobody wants any more.
   */
  hold(path: string): () => void {
    const held: (() => void)[] = [];
    this.holds.set(path, held);
    const letGo = () => {
      held.pop()?.();
      if (held.length) setTimeout(letGo, 5);
    };
    return () => {
      if (this.holds.get(path) === held) this.holds.delete(path);
      letGo();
    };
  }

  /** The fault that the present request meets; it counts as one of its `times`. */
  take(path: string, isFile: boolean): Fault | undefined {
    const fault = this.faults.get(path);
    if (fault?.times !== undefined && --fault.times <= 0) this.faults.delete(path);
    return fault ?? (isFile ? undefined : this.all);
  }

  answer({ status, refuse, reply }: Fault) {
    if (status === undefined && refuse === undefined && reply === undefined) return undefined;
    return { code: status ?? 200, body: reply ?? refusal(refuse ?? 'The platform cannot answer now.') };
  }

  async wait(path: string, fault?: Fault) {
    const held = this.holds.get(path);
    if (held) {
      const { over, wake } = this.sleep();
      held.push(wake);
      await over;
    }
    if (fault?.delay) await this.sleep(fault.delay).over;
  }

  /** Lets go of every reply that is still kept back, so that the server can close. */
  end() {
    for (const wake of [...this.wakeUps]) wake();
  }

  private sleep(milliseconds?: number) {
    let wake = () => {};
    const over = new Promise<void>((resolve) => {
      const timer = milliseconds === undefined ? undefined : setTimeout(() => wake(), milliseconds);
      wake = () => {
        clearTimeout(timer);
        this.wakeUps.delete(wake);
        resolve();
      };
      this.wakeUps.add(wake);
    });
    return { over, wake };
  }
}
