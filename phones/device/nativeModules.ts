import { randomUUID } from 'node:crypto';
import { DEVELOPMENT_MACHINE } from './ask';
import { createBrowser } from './browser';
import { createNetworking, ExpoFetchModule } from './networking';
import type { Emit, Phone } from './phone';

type Done<Value = undefined> = (failure: null, value?: Value) => void;
type Secret = { keychainService?: string };

const emitter = { addListener() {}, removeListeners() {} };

/**
 * Returns the native modules of React Native and its libraries. The keys are the names by which the
 * app looks them up.
 */
export function createNativeModules(phone: Phone, os: string, emit: Emit) {
  const links = {
    ...emitter,
    getInitialURL: async () => phone.launchLink,
    async openURL(url: string) {
      // The operating system cannot verify the sample hosts. Therefore, only links with the app's
      // own scheme open the app, and all other links open the browser.
      if (url.startsWith('vedezozaz:')) emit('url', { url });
      else phone.wasLeft = true;
    },
  };
  const clearCookies = async () => phone.cookies.clear();
  const window = { ...phone.frame, scale: 3, fontScale: 1 };

  return {
    SourceCode: {
      getConstants: () => ({ scriptURL: `http://${DEVELOPMENT_MACHINE}:8081/index.bundle` }),
    },
    DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window } }) },
    Networking: { ...emitter, ...createNetworking(os, emit) },
    AppState: {
      ...emitter,
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState() {},
    },
    LinkingManager: links,
    IntentAndroid: links,
    DeviceEventManager: { invokeDefaultBackPressHandler: () => (phone.wasLeft = true) },
    StatusBarManager: {
      ...emitter,
      getConstants: () => ({ HEIGHT: phone.insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      setStyle: (style: string) => (phone.statusBarStyle = style),
      setColor() {},
      setHidden() {},
      setTranslucent() {},
      setNetworkActivityIndicatorVisible() {},
    },
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets: phone.insets, frame: phone.frame } }),
    },
    RNCNetInfo: {
      ...emitter,
      configure() {},
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        details: {},
      }),
    },
    RNCAsyncStorage: {
      multiGet: (keys: string[], done: Done<unknown>) =>
        done(
          null,
          keys.map((key) => [key, phone.storage.get(key) ?? null]),
        ),
      multiSet(pairs: [string, string][], done: Done) {
        for (const [key, text] of pairs) phone.storage.set(key, text);
        done(null);
      },
      multiRemove(keys: string[], done: Done) {
        for (const key of keys) phone.storage.delete(key);
        done(null);
      },
    },
    CookieManager: {
      setCookie: async (_: string, { name, value }: { name: string; value: string }) =>
        !!phone.cookies.set(name, value),
      clearByName: async (_: string, name: string) => phone.cookies.delete(name),
      clearAll: clearCookies,
      clearAllStores: clearCookies,
    },
    RNCWebViewModule: { shouldStartLoadWithLockIdentifier() {} },
    ReactNativeAlert: {},
    ...phone.modules,
  };
}

/**
 * Returns the native modules of Expo, in the same way. Functions that are missing here behave like
 * Expo's own mocks.
 */
export function createExpoModules(phone: Phone, emit: Emit): Record<string, object> {
  const place = (key: string, { keychainService }: Secret) => `${keychainService} ${key}`;

  return {
    ExpoFetchModule,
    ExponentConstants: { manifest: { extra: { settings: phone.settings } } },
    ExpoApplication: { nativeApplicationVersion: '10.0.0', nativeBuildVersion: '1' },
    ExpoCrypto: { randomUUID },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string, secret: Secret) =>
        phone.keychain.get(place(key, secret)) ?? null,
      setValueWithKeyAsync: async (text: string, key: string, secret: Secret) =>
        phone.keychain.set(place(key, secret), text),
      deleteValueWithKeyAsync: async (key: string, secret: Secret) =>
        phone.keychain.delete(place(key, secret)),
    },
    ExpoWebBrowser: createBrowser(phone, emit),
    ExpoVideo: {
      VideoPlayer: class {
        addListener = () => ({ remove() {} });
        play() {}
        pause() {}
        release() {}
      },
    },
  };
}
