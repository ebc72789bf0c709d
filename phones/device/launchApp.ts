import type { ComponentType } from 'react';
import { endBrowserSession } from './browser';
import { createExpoModules, createNativeModules } from './nativeModules';
import type { Emit, Phone } from './phone';

// Jest mocks these modules, and the mocks ignore events from the operating system.
jest.unmock('react-native/Libraries/AppState/AppState');
jest.unmock('react-native/Libraries/Linking/Linking');

// Loading the app can take longer than the five seconds that Jest allows by default.
jest.setTimeout(30_000);

const load = (name: string) => require(name).default;

type TimerCall = [run: () => void, delay?: number];

/**
 * Tracks every timer from now on. Returns a function that clears them all, like the end of a
 * process.
 */
function watchTimers() {
  const { setTimeout, setInterval } = globalThis;
  const timers: NodeJS.Timeout[] = [];
  const watched =
    (start: (...call: TimerCall) => NodeJS.Timeout) =>
    (...call: TimerCall) => {
      const timer = start(...call);
      timers.push(timer);
      return timer;
    };
  Object.assign(globalThis, { setTimeout: watched(setTimeout), setInterval: watched(setInterval) });

  return () => {
    timers.forEach(clearTimeout);
    Object.assign(globalThis, { setTimeout, setInterval });
  };
}

/**
 * Loads a new set of modules and connects them to the phone. Returns a function that sends events
 * from the operating system, and one that stops the app.
 */
export function boot(phone: Phone) {
  // The first reset triggers Expo's lazy globals, which load further modules. The second reset
  // removes those.
  jest.resetModules();
  jest.resetModules();
  const endTimers = watchTimers();
  let isRunning = true;
  const events = load('react-native/Libraries/EventEmitter/RCTDeviceEventEmitter');
  const emit: Emit = (event, details) => isRunning && events.emit(event, details);

  const nativeModules = load('react-native/Libraries/BatchedBridge/NativeModules');
  const { Platform, ReactNativeVersion } = require('react-native');
  for (const [name, value] of Object.entries(createNativeModules(phone, Platform.OS, emit))) {
    Object.defineProperty(nativeModules, name, { value, configurable: true });
  }
  Object.assign(Platform.constants.reactNativeVersion, ReactNativeVersion);

  const expo = require('expo-modules-core');
  const expoModules = createExpoModules(phone, emit);
  const findMock = expo.requireOptionalNativeModule;
  const find = (name: string) =>
    expoModules[name] ? Object.assign(findMock(name) ?? {}, expoModules[name]) : findMock(name);
  Object.assign(expo, { requireNativeModule: find, requireOptionalNativeModule: find });

  const { Headers, Request, Response } = require('whatwg-fetch');
  Object.assign(globalThis, {
    ...{ Headers, Request, Response },
    XMLHttpRequest: load('react-native/Libraries/Network/XMLHttpRequest'),
    requestIdleCallback: (run: () => void) => setTimeout(run),
  });
  require('expo/src/winter');
  Object.assign(globalThis.expo, { reloadAppAsync: async () => phone.restarts++ });
  const { Alert, AppState } = require('react-native');
  // In the background, phones drop an alert and never call its buttons.
  Alert.alert = (title: string, _: string, buttons: []) =>
    AppState.currentState === 'background' || phone.alerts.push({ title, buttons });

  function end() {
    isRunning = false;
    // Jest's preset keeps this object for the next phone, which may lack these modules.
    for (const name of Object.keys(phone.modules)) delete nativeModules[name];
    endBrowserSession(phone, Platform.OS);
    endTimers();
  }
  return { emit, end };
}

/** Starts the app from `index.ts` as a phone does, with the phone's version of every port. */
export function launchApp(phone: Phone) {
  const { emit, end } = boot(phone);
  const { AppRegistry } = require('react-native');
  const roots = new Map<string, () => ComponentType>();
  AppRegistry.registerComponent = roots.set.bind(roots);
  require('../../index');
  const App = roots.get('VeDezoZaz')?.();

  const library: typeof import('@testing-library/react-native') = require('@testing-library/react-native/pure');
  const screen = library.render(require('react').createElement(App));

  return {
    screen,
    act: library.act,
    fireEvent: library.fireEvent,
    /**
     * Lets the app run until `look` stops throwing. Loading the modules of a screen takes a while.
     */
    async until<Found>(look: () => Found): Promise<Found> {
      for (let looksLeft = 300; ; looksLeft--) {
        await library.act(() => new Promise((resolve) => setTimeout(resolve, 50)));
        try {
          return look();
        } catch (failure) {
          if (looksLeft === 0) throw failure;
        }
      }
    },
    /** Sends an event from the operating system to the app. */
    tell: (event: string, details?: unknown) => library.act(async () => void emit(event, details)),
    async close() {
      await screen.unmountAsync();
      end();
    },
  };
}

export type RunningApp = ReturnType<typeof launchApp>;
