const signInData = /[?&#]loginData=.*$/;

/**
 * A sign-in link stands in the page's own address, which is shown, kept and sent on. It is as good as a password,
 * so it leaves the address before anything is done with it.
 */
export function watchLinks(listener: (address: string) => void) {
  const take = () => {
    const { href } = window.location;
    if (!signInData.test(href)) return;
    history.replaceState(history.state, '', href.replace(signInData, ''));
    // A page in a frame could lead there by itself.
    if (window.parent === window) listener(href);
  };
  take();
  window.addEventListener('hashchange', take);
  return () => window.removeEventListener('hashchange', take);
}
