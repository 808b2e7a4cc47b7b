import { openAlert } from './alert';
import { pageRights } from './pageRights';

type Wish = 'position' | 'camera';

/**
 * Android gives every page what the app may use. So a page there asks the app first, and each origin for itself, as an
 * iPhone sees to by itself.
 */
export const askFirst = `(() => {
  const { geolocation, mediaDevices } = navigator;
  if (window.asksFirst || !geolocation) return;
  window.asksFirst = true;

  const answers = {};
  const ask = (wish) =>
    (answers[wish] = answers[wish] || new Promise((resolve) => {
      window.addEventListener('answer to ' + wish, (event) => resolve(event.detail), { once: true });
      window.ReactNativeWebView.postMessage(JSON.stringify({ wish }));
    }));

  const locate = geolocation.getCurrentPosition.bind(geolocation);
  const follow = geolocation.watchPosition.bind(geolocation);
  const stop = geolocation.clearWatch.bind(geolocation);
  const denied = { code: 1, PERMISSION_DENIED: 1, message: 'User denied Geolocation' };
  const unlessDenied = (use, onError) => ask('position').then((may) => (may ? use() : onError && onError(denied)));
  const watches = [];
  geolocation.getCurrentPosition = (onPosition, onError, options) =>
    void unlessDenied(() => locate(onPosition, onError, options), onError);
  geolocation.watchPosition = (onPosition, onError, options) => {
    const watch = {};
    void unlessDenied(() => watch.isOver || (watch.id = follow(onPosition, onError, options)), onError);
    return watches.push(watch);
  };
  geolocation.clearWatch = (place) => {
    const watch = watches[place - 1] || {};
    watch.isOver = true;
    if (watch.id !== undefined) stop(watch.id);
  };

  if (!mediaDevices) return;
  const film = mediaDevices.getUserMedia.bind(mediaDevices);
  mediaDevices.getUserMedia = async (what) => {
    if (await ask('camera')) return film(what);
    throw new DOMException('Permission denied', 'NotAllowedError');
  };
})(); true;`;

const questions: Record<Wish, string> = {
  position: 'wants to know where you are.',
  camera: 'wants to use your camera and microphone.',
};

const isWish = (wish: unknown): wish is Wish => wish === 'position' || wish === 'camera';

function wishIn(message: string) {
  try {
    const { wish } = JSON.parse(message);
    return isWish(wish) ? wish : undefined;
  } catch {
    return undefined;
  }
}

/** Puts a page's wish to the investor, and the answer to the page. False for any other message. */
export function answerWish(message: string, address: string, run: (script: string) => void) {
  const wish = wishIn(message);
  if (!wish) return false;
  const [, host = ''] = /^https:\/\/([^/?#]+)/i.exec(address) ?? [];
  const right = `${host} ${wish}`;
  // An answer after a sign-out is no word of the next investor's.
  const allowed = pageRights();
  const answer = (may: boolean) => {
    if (may) allowed.add(right);
    run(`window.dispatchEvent(new CustomEvent('answer to ${wish}', { detail: ${may} })); true;`);
  };
  if (allowed.has(right)) answer(true);
  else if (!host) answer(false);
  else {
    openAlert({
      title: host,
      message: `This page ${questions[wish]}`,
      buttons: [
        { text: "Don't Allow", onPress: () => answer(false) },
        { text: 'Allow', onPress: () => answer(true) },
      ],
    });
  }
  return true;
}
