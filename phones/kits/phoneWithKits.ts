import production from '../../environments/production.json';
import { boot } from '../device/launchApp';
import { createPhone } from '../device/phone';
import { createNativeSides } from './nativeSides';

export const isAndroid = process.env.EXPO_OS === 'android';

/** Waits until all pending promises have settled. */
export const settle = () => new Promise((resolve) => setTimeout(resolve));

let switchOff = () => {};

// A release may add this file. Without it, the session replay kit warns when it loads.
jest.mock('../../contentsquare-sourcemap-info.json', () => ({}), { virtual: true });

// Some kits write a greeting to the console.
beforeEach(() => void jest.spyOn(console, 'info').mockImplementation());
afterEach(() => {
  jest.useRealTimers();
  switchOff();
});

/** Creates a phone with a release build, and the native modules that the operator has added. */
export function createPhoneWithKits(optionalModules: Record<string, object> = {}) {
  const native = createNativeSides();
  const phone = createPhone();
  phone.modules = { ...native, ...optionalModules };
  // The settings of a release. Where the operator would supply a value, the stand-in's is used.
  const supplied: Record<string, string> = { ...phone.settings, ADOBE_APP_ID: 'our-app' };
  phone.settings = Object.fromEntries(
    Object.entries(production).map(([name, text]) => [name, text ?? supplied[name] ?? '']),
  );
  return { phone, native };
}

/**
 * Creates such a phone and starts it. Modules that are required from now on are the kits' own
 * JavaScript, newly loaded.
 */
export function switchOn(optionalModules?: Record<string, object>) {
  const { phone, native } = createPhoneWithKits(optionalModules);
  const { emit, end } = boot(phone);
  switchOff = end;
  return { native, emit };
}
