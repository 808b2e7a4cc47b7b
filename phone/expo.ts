import { randomFillSync, randomUUID } from 'node:crypto';

import type { Facts } from './facts';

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

/** Expo's half of the phone, with its modules as far as the app calls them. */
export function expoRuntime(facts: Facts) {
  const ask = async () => ({ granted: facts.isAllowing });
  const calls: Record<string, object> = {
    ExponentConstants: { manifest: '{}' },
    ExpoApplication: { nativeApplicationVersion: '1.0.0', applicationId: 'in.example.investor' },
    ExpoAsset: { downloadAsync: async (address: string) => `file:///app/${address}` },
    ExpoBadgeModule: { setBadgeCountAsync: async () => true },
    ExpoCamera: { requestCameraPermissionsAsync: ask, requestMicrophonePermissionsAsync: ask },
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
    ExpoLinking: {},
    ExpoLocalAuthentication: {
      isEnrolledAsync: async () => true,
      supportedAuthenticationTypesAsync: async () => [1],
      authenticateAsync: async () => ({ success: true }),
      cancelAuthenticate: async () => {},
    },
    ExpoLocation: { requestForegroundPermissionsAsync: ask },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }) },
    ExpoNotificationPermissionsModule: { requestPermissionsAsync: ask },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoNotificationsHandlerModule: { handleNotificationAsync: async () => {} },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'push-token' },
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
      FileSystemDirectory: SharedObject,
      FileSystemUploadTask: SharedObject,
      FileSystemDownloadTask: SharedObject,
    },
    NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
  };
  // Loaded along with others, and never called.
  const idle = [
    'ExpoBackgroundNotificationTasksModule', 'ExpoImageManipulator', 'ExponentImagePicker', 'ExpoNotificationCategoriesModule',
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
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}
