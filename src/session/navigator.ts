import { CommonActions, StackActions, createNavigationContainerRef, useRoute } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

import type { ParamsOf, RouteName } from './routes';

/**
 * The navigator's handle, where every screen and service can reach it. The navigator itself provides how
 * a screen's file is fetched, so nothing below it has to know the registry.
 */
const container = createNavigationContainerRef<any>();

let showAuth = true;
const watchers = new Set<() => void>();

/** Tells whether the screen is there: at once, or after its file has been asked for. */
let fetchScreen: (name: RouteName) => boolean | Promise<boolean> = () => false;
let tellMissing = () => {};

/** The last move asked for. One that is still waiting for its screen's file gives way to a newer one. */
let move = 0;

async function afterFetching(name: RouteName, go: () => void) {
  const answer = fetchScreen(name);
  if (!answer) return false;
  const mine = ++move;
  const isThere = answer === true || (await answer);
  if (mine !== move) return false;
  if (isThere) go();
  else tellMissing();
  return isThere;
}

const dispatch = (action: Parameters<typeof container.dispatch>[0]) => {
  if (container.isReady()) container.dispatch(action);
};

/** Whether this very screen is open, but shows something else: its state then belongs to that. */
function showsAnother(name: RouteName, params: object = {}) {
  const open = container.isReady() ? container.getCurrentRoute() : undefined;
  const shown: Record<string, unknown> = { ...open?.params };
  return open?.name === name && Object.entries(params).some(([key, value]) => shown[key] !== value);
}

type Params<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

export const AppNavigator = {
  navigationRef: container,

  /** True while the home screen exists. */
  isUserCameOnDashboard: false,
  /** A tapped notification waits for the home screen to open the list. */
  shouldOpenNotification: false,

  /** Whether a screen of this name is in front, be it one that was opened anew. */
  shows: (name: RouteName) => container.isReady() && container.getCurrentRoute()?.name === name,

  /** Opens a screen, or goes back to it when it is open below. */
  navigate<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
    return afterFetching(name, () =>
      dispatch(
        showsAnother(name, params)
          ? StackActions.replace(name, params)
          : CommonActions.navigate(name, params, { pop: true }),
      ),
    );
  },

  /** Puts a screen in the place of the present one, which "back" then no longer finds. */
  replace<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
    return afterFetching(name, () => dispatch(StackActions.replace(name, params as object | undefined)));
  },

  goBack() {
    move++;
    if (container.isReady() && container.canGoBack()) container.goBack();
  },

  /** Changes between the routes before sign-in (true) and those of the signed-in investor (false). */
  async setShowAuth(value: boolean) {
    if (value === showAuth) return true;
    return afterFetching(value ? 'Splash' : 'Dashboard', () => {
      showAuth = value;
      for (const watcher of watchers) watcher();
    });
  },

  /** Starts the sign-in road again, from whatever screen is open. */
  async restart() {
    if (!showAuth) return this.setShowAuth(true);
    return afterFetching('Splash', () => dispatch(CommonActions.reset({ routes: [{ name: 'Splash' }] })));
  },
};

export const provideScreens = (fetch: typeof fetchScreen, tell: typeof tellMissing) => {
  fetchScreen = fetch;
  tellMissing = tell;
};

/** Loads a screen's file ahead of time, while the investor is still busy with the present screen. */
export const prepareScreen = (name: RouteName) => void fetchScreen(name);

/** For a navigator that is built anew after a failure: it begins before sign-in, whatever was open. */
export function beginBeforeSignIn() {
  move++;
  showAuth = true;
}

export function useShowAuth() {
  return useSyncExternalStore(
    (watcher) => {
      watchers.add(watcher);
      return () => watchers.delete(watcher);
    },
    () => showAuth,
  );
}

/** What the screen's route took along; an absent record reads as an empty one. */
export const useParams = <Name extends RouteName>(_: Name) => (useRoute().params ?? {}) as NonNullable<ParamsOf<Name>>;
