import type { Alert, Facts } from './facts';
import type { createNetwork } from './network';
import type { createScreen } from './screen';

const events = { addListener() {}, removeListeners() {} };
const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
const pixels = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };

type Answer = (...results: unknown[]) => void;

interface Limits {
  minimumDate?: Date | number;
  maximumDate?: Date | number;
}

/** Where a phone's picker of dates stops. */
export const withinLimits = (date: Date, { minimumDate = -Infinity, maximumDate = Infinity }: Limits) =>
  Math.min(Math.max(date.getTime(), Number(minimumDate)), Number(maximumDate));

function storage({ stored }: Facts) {
  const answer = (callback: Answer, result?: unknown) => setTimeout(callback, 0, null, result);
  return {
    multiGet(keys: string[], callback: Answer) {
      answer(
        callback,
        keys.map((key) => [key, stored.get(key) ?? null]),
      );
    },
    multiSet(pairs: [string, string][], callback: Answer) {
      for (const [key, value] of pairs) stored.set(key, value);
      answer(callback);
    },
    multiRemove(keys: string[], callback: Answer) {
      for (const key of keys) stored.delete(key);
      answer(callback);
    },
    getAllKeys: (callback: Answer) => answer(callback, [...stored.keys()]),
  };
}

function androidDialogs({ alerts }: Facts) {
  const keys = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
  return {
    getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...keys }),
    showAlert(dialog: Record<string, string>, _fail: Answer, answer: Answer) {
      const buttons = Object.entries(keys)
        .filter(([name]) => dialog[name])
        .map(([name, key]) => [dialog[name], () => answer('buttonClicked', key)]);
      const { title, message } = dialog;
      alerts.push({ title, message, buttons: Object.fromEntries(buttons), dismiss: () => answer('dismissed') });
    },
  };
}

const iosAlerts = ({ alerts }: Facts) => ({
  alertWithArgs({ title, message, buttons }: Omit<Alert, 'buttons'> & { buttons: object[] }, answer: Answer) {
    const actions = buttons.flatMap((button) => Object.entries(button)).map(([key, text]) => [text, () => answer(key)]);
    alerts.push({ title, message, buttons: Object.fromEntries(actions) });
  },
});

// prettier-ignore
const animationCalls = [
  'startOperationBatch', 'finishOperationBatch', 'createAnimatedNode', 'updateAnimatedNodeConfig', 'getValue',
  'startListeningToAnimatedNodeValue', 'stopListeningToAnimatedNodeValue', 'connectAnimatedNodes',
  'disconnectAnimatedNodes', 'stopAnimation', 'setAnimatedNodeValue', 'setAnimatedNodeOffset',
  'flattenAnimatedNodeOffset', 'extractAnimatedNodeOffset', 'connectAnimatedNodeToView',
  'disconnectAnimatedNodeFromView', 'restoreDefaultValues', 'dropAnimatedNode', 'addAnimatedEventToView',
  'removeAnimatedEventFromView',
];

const animations = {
  ...events,
  ...Object.fromEntries(animationCalls.map((name) => [name, () => {}])),
  /** Every movement is at its end as soon as it begins, but for those without an end. */
  startAnimatingNode(_id: number, _node: number, { iterations }: { iterations?: number }, end: Answer) {
    if (iterations !== -1) setTimeout(end, 0, { finished: true });
  },
};

/** The modules of the toolkit itself and of its community, as far as the app calls them. */
export function toolkitModules(
  facts: Facts,
  screen: ReturnType<typeof createScreen>,
  network: ReturnType<typeof createNetwork>,
): Record<string, object> {
  const { isIOS, opened, problems } = facts;
  const links = {
    ...events,
    /** Opens what an app has put its name down for. The pieces of an intent mean something to browsers alone. */
    async openURL(address: string) {
      if (/^intent:/i.test(address)) throw new Error(`No app opens ${address}`);
      opened.push(address);
    },
    canOpenURL: async () => true,
    openSettings: async () => void opened.push('settings'),
  };
  const no = (answer: Answer) => answer(false);
  const announceForAccessibility = (text: string) => void facts.readOut.push(text);
  const common = {
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => undefined }),
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: { ...screen.measuring, linkRootNode: () => ({}) },
    ExceptionsManager: { reportException: ({ message }: Error) => void problems.push(message) },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///app/main.jsbundle' }) },
    AppState: {
      ...events,
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (answer: Answer) => answer({ app_state: 'active' }),
    },
    StatusBarManager: {
      ...events,
      getConstants: () => ({ HEIGHT: 24 }),
      setColor() {},
      setHidden() {},
      setStyle() {},
      setTranslucent() {},
    },
    KeyboardObserver: events,
    I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true }) },
    ImageLoader: { getSize: async () => [320, 240], prefetchImage: async () => true },
    BlobModule: { getConstants: () => ({}), addNetworkingHandler() {}, release() {} },
    FileReaderModule: {},
    RNCAsyncStorage: storage(facts),
    RNCSafeAreaContext: { getConstants: () => ({}) },
    RNCWebViewModule: screen.browser.module,
  };
  if (isIOS) {
    return {
      ...common,
      PlatformConstants: { getConstants: () => ({ osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' }) },
      DeviceInfo: { getConstants: () => ({ Dimensions: { window: size, screen: size } }) },
      StatusBarManager: { ...common.StatusBarManager, setNetworkActivityIndicatorVisible() {} },
      Networking: network.ios,
      NativeAnimatedTurboModule: animations,
      AccessibilityManager: {
        getCurrentReduceMotionState: no,
        getCurrentVoiceOverState: no,
        announceForAccessibility,
      },
      AlertManager: iosAlerts(facts),
      LinkingManager: links,
      ActionSheetManager: {
        showShareActionSheetWithOptions({ message }: { message: string }, _fail: Answer, answer: Answer) {
          opened.push(message);
          answer(true, null);
        },
      },
    };
  }
  return {
    ...common,
    PlatformConstants: { getConstants: () => ({ Version: 35, Release: '15', uiMode: 'normal' }) },
    DeviceInfo: {
      getConstants: () => ({ Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } }),
    },
    Networking: network.android,
    NativeAnimatedModule: animations,
    AccessibilityInfo: { isReduceMotionEnabled: no, isTouchExplorationEnabled: no, announceForAccessibility },
    DialogManagerAndroid: androidDialogs(facts),
    IntentAndroid: links,
    PermissionsAndroid: { requestPermission: async () => (facts.isAllowing ? 'granted' : 'never_ask_again') },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => void opened.push("the phone's own home screen") },
    ShareModule: {
      async share({ message }: { message: string }) {
        opened.push(message);
        return { action: 'sharedAction' };
      },
    },
    RNCDatePicker: {
      open: (limits: Limits) =>
        new Promise((resolve) => {
          facts.pickDate = (date) => {
            facts.pickDate = undefined;
            resolve({ action: 'dateSetAction', timestamp: withinLimits(date, limits), utcOffset: 0 });
          };
        }),
      dismiss: async () => false,
    },
    RNCTimePicker: {},
    RNCMaterialDatePicker: {},
    RNCMaterialTimePicker: {},
  };
}
