import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, runInContext, Script } from 'node:vm';

export type System = 'android' | 'ios';

/** The script that `expo export` wrote for this system. */
export function bundleOf(system: System) {
  const folder = join(process.env.PHONE_APP ?? 'dist', '_expo/static/js', system);
  return join(folder, readdirSync(folder)[0]);
}

const scripts = new Map<System, Script>();

/** Read once for all phones of a system. */
function scriptOf(system: System) {
  const file = bundleOf(system);
  const script = scripts.get(system) ?? new Script(readFileSync(file, 'utf8'), { filename: file });
  scripts.set(system, script);
  return script;
}

const isoDate = /^\d{4}(-\d\d?){0,2}([T ]\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?$/;
/** As the engine itself writes a date. */
const longDate = /^\w{3},? (\w{3} \d\d|\d\d \w{3}) \d{4}( \d\d:\d\d:\d\d GMT.*)?$/;

/** Phones know fewer ways to write a date than browsers do. */
export function strict(Date: DateConstructor) {
  const parse = (text: string) => (isoDate.test(text) || longDate.test(text) ? Date.parse(text) : NaN);
  return new Proxy(Date, {
    get: (_, name) => (name === 'parse' ? parse : Reflect.get(Date, name)),
    construct: (_, given, self) =>
      Reflect.construct(Date, given.length === 1 && typeof given[0] === 'string' ? [parse(given[0])] : given, self),
  });
}

const unknown = ['WebAssembly', 'SharedArrayBuffer', 'Atomics'];
const unknownInIntl = ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'];

/** A script engine that knows no more than the phones' own, and what the phone adds to it. */
export function createEngine(system: System, additions: object) {
  const context = createContext({});
  const globals = runInContext('globalThis', context);
  for (const name of unknown) delete globals[name];
  for (const name of unknownInIntl) delete globals.Intl[name];
  Object.assign(globals, {
    Date: strict(globals.Date),
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    requestAnimationFrame: (draw: (now: number) => void) => setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    atob,
    btoa,
    TextEncoder,
    ...additions,
  });
  let rootTag = 1;
  const open = () => globals.RN$AppRegistry.runApplication('main', { rootTag, initialProps: {} });
  return {
    /** What the app shows to journeys: `src/platform/journeys.ts`. */
    screens: () => globals.__SCREENS__,
    start() {
      scriptOf(system).runInContext(context);
      open();
    },
    /** The script goes on, in a window that knows nothing of the last one. */
    async openAnew() {
      globals.RN$stopSurface(rootTag);
      await new Promise((resolve) => setTimeout(resolve));
      rootTag += 10;
      open();
    },
  };
}
