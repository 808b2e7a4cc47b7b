declare global {
  /** Set in the page by the build: the files of everything that several areas share, and the areas that need the second. */
  var __SHARED_PARTS__: { first: string; later: string; needLater: string[] } | undefined;
  /** The bundler's own: fetches an area's file. */
  var __loadBundleAsync: (file: string) => Promise<void>;
}

const missedFile = 'missedFile';

/**
 * A new release takes the files of the old one away, so a tab that was open meanwhile loads itself anew: once for a
 * file, which the new release may lack as well, and never without a connection, or the app would be gone.
 */
const startAnewIfGone = (file: string) => async (failure: unknown) => {
  const answer = await fetch(file, { cache: 'no-store' }).catch(() => undefined);
  const isGone = answer?.status === 404 || answer?.status === 410;
  if (!isGone || sessionStorage.getItem(missedFile) === file) throw failure;
  sessionStorage.setItem(missedFile, file);
  window.location.reload();
  // Until then nobody hears that the file did not come.
  await new Promise(() => {});
};

const load = (file: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = file;
    script.onload = () => resolve();
    script.onerror = reject;
    document.head.append(script);
  }).catch(startAnewIfGone(file));

/**
 * The bundler has the browser load what several areas share before it starts the app, and with every area that is
 * more. Our builds keep it out of the page, so that the first picture waits for its own parts alone, and the login for
 * no more than it needs.
 */
export async function loadSharedParts() {
  const parts = globalThis.__SHARED_PARTS__;
  if (!parts) return;
  await load(parts.first);
  globalThis.__SHARED_PARTS__ = undefined;

  const loadArea = globalThis.__loadBundleAsync;
  let later: Promise<void> | undefined;
  const loadLater = () =>
    load(parts.later).catch((failure) => {
      later = undefined;
      throw failure;
    });
  globalThis.__loadBundleAsync = async (file) => {
    // Not side by side: the bundler tries an area as soon as its file is there, and remembers a failure for good.
    if (parts.needLater.includes(file)) await (later ??= loadLater());
    return loadArea(file).catch(startAnewIfGone(file));
  };
}
