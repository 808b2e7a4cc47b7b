import { randomFillSync, randomUUID } from 'node:crypto';

import type { Facts } from './facts';
import type { createWindows } from './windows';

type Listener = (content: unknown) => void;

class EventEmitter {
  heard = new Map<string, Set<Listener>>();
  addListener(event: string, listener: Listener) {
    const listeners = this.heard.get(event) ?? new Set();
    this.heard.set(event, listeners.add(listener));
    return { remove: () => void listeners.delete(listener) };
  }
  emit(event: string, content: unknown) {
    for (const listener of this.heard.get(event) ?? []) listener(content);
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** Android's system has shown it while the app was behind another one, and hands over the data alone. */
export function tapOn(text: string, { isIOS }: Facts) {
  const content = isIOS ? { body: text } : { body: null, data: { message: text } };
  return {
    notification: { request: { identifier: text, content }, date: 0 },
    actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  };
}

/** Expo's half of the phone, with its modules as far as the app calls them. */
export function expoRuntime(facts: Facts, windows: ReturnType<typeof createWindows>) {
  /** Nothing may be used that nobody has asked for. */
  const allowed = new Set<string>();
  const asking = (what: string) => async () => {
    if (facts.isAllowing) allowed.add(what);
    return { granted: facts.isAllowing };
  };
  const insist = (what: string) => {
    if (!allowed.has(what)) throw new Error(`The app may not use the ${what}`);
  };
  const ask = asking('notifications');

  const phoneId = randomUUID();
  let count = 0;
  const keepFile = (folder: string, ending: string) => {
    count += 1;
    const uri = `file:///cache/${folder}/${count}.${ending}`;
    facts.files.set(uri, `A ${ending} file`);
    return uri;
  };
  const takePicture = () => {
    const picture = { uri: keepFile('ImagePicker', 'jpeg'), width: 1200, height: 800, mimeType: 'image/jpeg' };
    const result = { canceled: false, assets: [picture] };
    if (facts.isShort) {
      facts.lost.push(result);
      return new Promise(() => {});
    }
    return facts.isIOS ? windows.visit(result) : result;
  };
  let endFilm: (() => void) | undefined;
  const calls: Record<string, object> = {
    ExponentConstants: { manifest: '{}' },
    ExpoApplication: { nativeApplicationVersion: '1.0.0', applicationId: 'in.example.investor' },
    ExpoAsset: { downloadAsync: async (address: string) => `file:///app/${address}` },
    ExpoBadgeModule: { setBadgeCountAsync: async () => true },
    ExpoCamera: {
      requestCameraPermissionsAsync: asking('camera'),
      requestMicrophonePermissionsAsync: asking('microphone'),
      ViewPrototypes: {
        ExpoCamera: {
          async record() {
            insist('camera');
            insist('microphone');
            await new Promise<void>((resolve) => (endFilm = resolve));
            return { uri: keepFile('Camera', facts.isIOS ? 'mov' : 'mp4') };
          },
          stopRecording: async () => endFilm?.(),
        },
      },
    },
    ExpoClipboard: { setStringAsync: async () => true },
    ExpoCrypto: { getRandomValues: (bytes: Uint8Array) => void randomFillSync(bytes) },
    ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },
    ExpoDevice: { platformApiLevel: facts.isIOS ? null : 35 },
    ExpoDocumentPicker: {
      async getDocumentAsync() {
        const uri = 'file:///cache/DocumentPicker/statement.pdf';
        facts.files.set(uri, '%PDF-1.7');
        return { assets: [{ uri, name: 'statement.pdf', mimeType: 'application/pdf' }] };
      },
    },
    ExpoFetchModule: { NativeRequest: SharedObject, NativeResponse: SharedObject },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
    ExpoLinearGradient: {},
    ExpoLinking: {
      getLinkingURL: () => facts.link ?? null,
      clearInitialURL: () => void delete facts.link,
    },
    ExpoLocalAuthentication: {
      isEnrolledAsync: async () => true,
      supportedAuthenticationTypesAsync: async () => [1],
      authenticateAsync: async () => ({ success: true }),
      cancelAuthenticate: async () => {},
    },
    ExpoLocation: {
      requestForegroundPermissionsAsync: asking('position'),
      async getCurrentPositionAsync() {
        insist('position');
        return { coords: { latitude: 19.076, longitude: 72.8777 } };
      },
    },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }) },
    ExpoNotificationPermissionsModule: { requestPermissionsAsync: ask },
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => (facts.notification ? tapOn(facts.notification, facts) : null),
    },
    ExpoNotificationsHandlerModule: { handleNotificationAsync: async () => {} },
    ExpoPushTokenManager: {
      async getDevicePushTokenAsync() {
        // An iPhone gets the same one again.
        facts.tokens[0] ??= facts.isIOS ? phoneId : randomUUID();
        modules.ExpoPushTokenManager.emit('onDevicePushToken', { devicePushToken: facts.tokens[0] });
        return facts.tokens[0];
      },
      unregisterForNotificationsAsync: async () => void facts.tokens.splice(0),
    },
    ExpoImageManipulator: {
      manipulate() {
        const context = {
          crop: () => context,
          renderAsync: async () => ({
            saveAsync: async ({ format }: { format: string }) => ({ uri: keepFile('ImageManipulator', format) }),
          }),
        };
        return context;
      },
    },
    ExponentImagePicker: {
      requestCameraPermissionsAsync: asking('camera'),
      async launchCameraAsync() {
        insist('camera');
        return takePicture();
      },
      launchImageLibraryAsync: async () => takePicture(),
      getPendingResultAsync: async () => facts.lost.pop() ?? null,
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (name: string) => facts.keychain.get(name) ?? null,
      setValueWithKeyAsync: async (text: string, name: string) => void facts.keychain.set(name, text),
      deleteValueWithKeyAsync: async (name: string) => void facts.keychain.delete(name),
    },
    FileSystem: {
      info: () => ({ exists: true, isDirectory: false }),
      FileSystemFile: class extends SharedObject {
        constructor(readonly uri: string) {
          super();
        }
        validatePath() {}
        delete() {
          facts.files.delete(this.uri);
        }
      },
      cacheDirectory: 'file:///cache/',
      FileSystemDirectory: class extends SharedObject {
        constructor(readonly uri: string) {
          super();
        }
        validatePath() {}
        held() {
          return [...facts.files.keys()].filter((uri) => uri.startsWith(this.uri));
        }
        listAsRecords() {
          const entries = this.held().map((uri) => uri.slice(this.uri.length).match(/^[^/]*\/?/)![0]);
          return [...new Set(entries)].map((name) => ({ isDirectory: name.endsWith('/'), uri: this.uri + name }));
        }
        delete() {
          for (const uri of this.held()) facts.files.delete(uri);
        }
      },
      FileSystemUploadTask: SharedObject,
      FileSystemDownloadTask: SharedObject,
    },
    NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
  };
  // Loaded along with others, and never called.
  const idle = [
    'ExpoBackgroundNotificationTasksModule', 'ExpoNotificationCategoriesModule',
    'ExpoNotificationChannelGroupManager', 'ExpoNotificationChannelManager', 'ExpoNotificationPresenter',
    'ExpoNotificationScheduler', 'ExpoTopicSubscriptionModule',
  ]; // prettier-ignore
  for (const name of [...idle, ...(facts.isPreview ? ['ExpoGo'] : [])]) calls[name] = {};

  const modules = Object.fromEntries(
    Object.entries(calls).map(([name, module]) => [
      name,
      Object.assign(new NativeModule(), module, { __expo_module_name__: name }),
    ]),
  );
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules,
    uuidv4: randomUUID,
    getViewConfig: () => ({
      validAttributes: {},
      directEventTypes: { topCameraReady: { registrationName: 'onCameraReady' } },
    }),
  };
}
