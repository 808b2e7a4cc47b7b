import { openAlert } from './alert';
import { pageRights } from './pageRights';
import { requestPermission } from './permissionService';

type Wish = 'position' | 'camera' | 'photo';

/**
 * Android gives every page what the app may use. So a page there asks the app first, and each origin for itself, as an
 * iPhone sees to by itself. Each question gets, before the page's own scripts run, a word that only its answer repeats.
 * The toolkit runs this in the main frame alone: a hostile page can go round it through a frame that it adds.
 */
export const askFirst = `(() => {
  if (window.asksFirst || !window.Geolocation) return;
  const post = ReactNativeWebView.postMessage.bind(ReactNativeWebView);
  window.asksFirst = true;

  const question = (wish) => {
    const word = crypto.getRandomValues(new Uint32Array(4)).join('');
    const message = JSON.stringify({ wish, word });
    const answer = new Promise((resolve) =>
      window.addEventListener('answer ' + word, ({ detail }) => resolve(detail), { once: true })
    );
    let isAsked = false;
    return () => {
      if (!isAsked) post(message);
      isAsked = true;
      return answer;
    };
  };
  const [askForPosition, askForCamera] = ['position', 'camera'].map(question);

  const places = Geolocation.prototype;
  const { getCurrentPosition, watchPosition, clearWatch } = places;
  const denied = { code: 1, PERMISSION_DENIED: 1, message: 'User denied Geolocation' };
  const unlessDenied = (use, onError) => askForPosition().then((may) => (may ? use() : onError && onError(denied)));
  const watches = [];
  places.getCurrentPosition = function (onPosition, onError, options) {
    void unlessDenied(() => getCurrentPosition.call(this, onPosition, onError, options), onError);
  };
  places.watchPosition = function (onPosition, onError, options) {
    const watch = {};
    const follow = () => watch.isOver || (watch.id = watchPosition.call(this, onPosition, onError, options));
    void unlessDenied(follow, onError);
    return watches.push(watch);
  };
  places.clearWatch = function (place) {
    const watch = watches[place - 1] || {};
    watch.isOver = true;
    if (watch.id !== undefined) clearWatch.call(this, watch.id);
  };

  // Android gives the page no photo, and no answer either, until the app may use the camera.
  let mayPhotograph = false;
  window.addEventListener('click', (event) => {
    const [field] = event.composedPath();
    if (mayPhotograph || field.type !== 'file' || !field.hasAttribute('capture')) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    question('photo')().then((may) => {
      mayPhotograph = may;
      // One from the gallery will do.
      if (!may) field.removeAttribute('capture');
      field.click();
    });
  }, true);

  if (!window.MediaDevices) return;
  const { getUserMedia } = MediaDevices.prototype;
  MediaDevices.prototype.getUserMedia = async function (what) {
    if (await askForCamera()) return getUserMedia.call(this, what);
    throw new DOMException('Permission denied', 'NotAllowedError');
  };
  for (const name of ['getUserMedia', 'webkitGetUserMedia']) {
    if (!(name in Navigator.prototype)) continue;
    Navigator.prototype[name] = function (what, onFilm, onError) {
      this.mediaDevices.getUserMedia(what).then(onFilm, onError);
    };
  }
})(); true;`;

const questions = {
  position: 'wants to know where you are.',
  camera: 'wants to use your camera and microphone.',
};

const isWish = (wish: unknown): wish is Wish => wish === 'position' || wish === 'camera' || wish === 'photo';

function wishIn(message: string) {
  try {
    const { wish, word } = JSON.parse(message);
    // The word goes back in a script, so it can be nothing but digits.
    return isWish(wish) && /^\d+$/.test(word) ? { wish, word } : undefined;
  } catch {
    return undefined;
  }
}

/** Puts a page's wish to the investor, and the answer to the page. False for any other message. */
export function answerWish(message: string, address: string, run: (script: string) => void) {
  const asked = wishIn(message);
  if (!asked) return false;
  const { wish, word } = asked;
  const reply = (may: boolean) =>
    run(`window.dispatchEvent(new CustomEvent('answer ${word}', { detail: ${may} })); true;`);
  // The page gets no more than the photo that the investor takes for it.
  if (wish === 'photo') {
    const told = requestPermission('camera').then((result) => result === 'granted');
    void told.catch(() => false).then(reply);
    return true;
  }
  const [, host = ''] = /^https:\/\/([^/?#]+)/i.exec(address) ?? [];
  const right = `${host} ${wish}`;
  // An answer after a sign-out is no word of the next investor's.
  const allowed = pageRights();
  const answer = (may: boolean) => {
    if (may) allowed.add(right);
    reply(may);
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
