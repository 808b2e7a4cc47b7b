declare global {
  /** Set in the page by the build: the file of everything that several areas share. */
  var __SHARED_PARTS__: string | undefined;
}

/**
 * The bundler has the browser load what several areas share before it starts the app, and with every area that is
 * more. Our builds keep that file out of the page, so that the first picture waits for its own parts alone.
 */
export const loadSharedParts = () =>
  new Promise<void>((resolve, reject) => {
    const file = globalThis.__SHARED_PARTS__;
    if (!file) return resolve();
    const script = document.createElement('script');
    script.src = file;
    script.onload = () => {
      globalThis.__SHARED_PARTS__ = undefined;
      resolve();
    };
    script.onerror = reject;
    document.head.append(script);
  });
