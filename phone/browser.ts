import type { Node } from './layout';

type Tell = (view: Node, event: string, content: object) => void;

/** The phone's own browser in the app's web views. Its pages are empty. */
export function createBrowser(isIOS: boolean, tell: Tell) {
  const visited: string[] = [];
  const unreachable = new Set<string>();
  const pages = new Map<number, string>();
  let wanted: [view: Node, url: string] | undefined;

  function load(view: Node, url: string) {
    visited.push(url);
    const event = (name: string, content = {}) =>
      tell(view, `topLoading${name}`, { url, title: '', loading: false, canGoBack: false, ...content });
    const isLost = unreachable.has(url);
    const failure = { code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' };
    event('Progress', { loading: true, progress: 0.1 });
    if (isIOS) {
      event('Start', { loading: true });
      // The page before stays, and goes by its own address.
      if (isLost) return event('Error', { ...failure, url: pages.get(view.tag) ?? '' });
    } else if (isLost) {
      event('Finish');
      event('Error', failure);
      // The browser's own page about the failure.
      event('Start');
    } else event('Start', { loading: true });
    pages.set(view.tag, url);
    if (!isLost) event('Finish');
  }

  return {
    /** All addresses that were asked for. */
    visited,
    unreachable,
    open: (view: Node) => load(view, view.props.newSource?.uri || 'about:blank'),
    heed(view: Node, command: string, [text]: string[]) {
      const [, address] = /^location\.href = (".*"); true;$/.exec(text) ?? [];
      if (command === 'reload') load(view, pages.get(view.tag)!);
      if (command === 'injectJavaScript' && address) load(view, JSON.parse(address));
    },
    /** The app is asked first, and answers through the module. */
    follow(view: Node, url: string) {
      wanted = [view, url];
      tell(view, 'topShouldStartLoadWithRequest', { url, isTopFrame: true, lockIdentifier: 1 });
    },
    module: { shouldStartLoadWithLockIdentifier: (may: boolean) => may && load(...wanted!) },
  };
}
