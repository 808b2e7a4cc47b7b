import { createContext, useContext, useState, useSyncExternalStore, type PropsWithChildren } from 'react';

const defaults = {
  /** Items in the exchange cart, shown on the cart icons. */
  ordersCount: 0,
  orders: [] as any[],
  familyMemberMFReport: [] as any[],
  myGoals: [] as any[],
  familyMembersList: [] as any[],
  isAppUpdatesChecked: false,
  isUpdateAvailable: false,
  showUpdatePopUp: false,
  showForceUpdatePopUp: false,
  fabitClientData: {} as Record<string, any>,
  fabitMFDData: {} as unknown,
  fabitFundsData: {} as Record<string, any>,
  fabitCallApi: false,
  bseInstructionsModal: false,
  notificationCount: 0,
};

export type AppState = typeof defaults;
type Field = keyof AppState;

const updaters = {
  updateOrdersCount: 'ordersCount',
  updateOrders: 'orders',
  updateFamilyMemberReport: 'familyMemberMFReport',
  updateMyGoals: 'myGoals',
  setFamilyMembersList: 'familyMembersList',
  updateIsAppUpdatesChecked: 'isAppUpdatesChecked',
  updateIsUpdateAvailable: 'isUpdateAvailable',
  toggleShowUpdatePopUp: 'showUpdatePopUp',
  toggleShowForceUpdatePopUp: 'showForceUpdatePopUp',
  setFabitClientData: 'fabitClientData',
  setFabitMFDData: 'fabitMFDData',
  setFabitFundsData: 'fabitFundsData',
  setFabitCallApi: 'fabitCallApi',
  setBSEInstructionsModal: 'bseInstructionsModal',
  setNotificationCount: 'notificationCount',
} as const satisfies Record<string, Field>;

type Updaters = {
  /** Called without a value, an updater puts its field back to the default. */
  [Name in keyof typeof updaters]: (value?: AppState[(typeof updaters)[Name]]) => void;
};

function createAppStore() {
  let state = defaults;
  const watchers = new Set<() => void>();
  const change = (next: AppState) => {
    state = next;
    for (const watcher of watchers) watcher();
  };
  const update =
    (field: Field) =>
    (value: unknown = defaults[field]) =>
      change({ ...state, [field]: value });
  return {
    ...(Object.fromEntries(Object.entries(updaters).map(([name, field]) => [name, update(field)])) as Updaters),
    resetState: () => change(defaults),
    read: () => state,
    watch(watcher: () => void) {
      watchers.add(watcher);
      return () => void watchers.delete(watcher);
    },
  };
}

export type AppStore = ReturnType<typeof createAppStore>;

const AppContext = createContext<AppStore>(createAppStore());

/** The mounted provider's state, for what happens outside of screens, as a sign-in link. */
export const appContextRef: { current?: AppStore } = {};

/** State that screens share while the app runs. Each view names the fields that it reads and follows only them. */
export function AppProvider({ children }: PropsWithChildren) {
  const [store] = useState(() => (appContextRef.current = createAppStore()));
  return <AppContext.Provider value={store}>{children}</AppContext.Provider>;
}

/** The updaters, `resetState` and, for handlers, `read()`. Using it never redraws a view. */
export const useAppStore = () => useContext(AppContext);

/** One field's present value. */
export function useAppField<Name extends Field>(name: Name): AppState[Name] {
  const store = useAppStore();
  return useSyncExternalStore(store.watch, () => store.read()[name]);
}
