import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

type Handler = () => boolean;

const handlers: Handler[] = [];
let navigatorBack: Handler = () => false;

/** The navigator is asked when no view has consumed the key. */
export const setNavigatorBack = (goBack: Handler) => {
  navigatorBack = goBack;
};

const askHandlers = () => [...handlers].reverse().some((handler) => handler());

/**
 * Answers the back key while active and while no other screen covers its own. The handler registered last is asked
 * first; true means: go no further.
 */
export function useBackKey(handler: Handler, isActive = true) {
  const screen = useContext(NavigationContext);
  const answer = useEffectEvent(() => (!screen || screen.isFocused()) && handler());
  useEffect(() => {
    if (!isActive) return undefined;
    const mine = () => answer();
    handlers.push(mine);
    return () => void handlers.splice(handlers.indexOf(mine), 1);
  }, [isActive]);
}

/** Where somebody types, Escape first leaves the field, as the back key of a phone first puts the keyboard away. */
function pressEscape({ key, repeat, isComposing, target }: KeyboardEvent) {
  if (key !== 'Escape' || repeat || isComposing || askHandlers()) return;
  if (target instanceof HTMLElement && target.matches('input, textarea, select')) target.blur();
  else navigatorBack();
}

/**
 * The browser's back button is heard only when it takes away an entry of the history. So one of our own, with the
 * same address, lies on top of the app's; it comes back as long as the app has a use for the key.
 */
let topEntry: number = typeof document === 'undefined' ? 0 : (history.state?.appEntry ?? 0);

/** A framed page leaves entries behind that lead nowhere once it is closed: a new one on top hides them. */
export const coverHistory = () => history.pushState({ appEntry: ++topEntry }, '');

// Browsers skip entries that were made before somebody touched the page.
function putEntryOnTop() {
  if (!topEntry || history.state?.appEntry !== topEntry) coverHistory();
}

function pressBrowserBack({ state }: PopStateEvent) {
  // Somebody put a link behind the open app's address: that is no step back.
  if (window.location.hash) return;
  if (state?.appEntry === topEntry) return;
  if (askHandlers() || navigatorBack()) history.forward();
  else history.back();
}

if (typeof document !== 'undefined') {
  window.addEventListener('keydown', pressEscape, true);
  window.addEventListener('click', putEntryOnTop, true);
  window.addEventListener('keydown', putEntryOnTop, true);
  window.addEventListener('popstate', pressBrowserBack);
}
