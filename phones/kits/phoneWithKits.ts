import production from '../../environments/production.json';
import { boot } from '../device/launchApp';
import { createPhone } from '../device/phone';
import { createNativeSides } from './nativeSides';

export const isAndroid = process.env.EXPO_OS === 'android';

/** Lets all that has been promised so far happen. */
export const settle = () => new Promise((resolve) => setTimeout(resolve));

let switchOff = () => {};

// Without this file, which a release may add, the replay kit warns as it loads.
jest.mock('../../contentsquare-sourcemap-info.json', () => ({}), { virtual: true });

// Some kits greet the console.
beforeEach(() => void jest.spyOn(console, 'info').mockImplementation());
afterEach(() => {
  jest.useRealTimers();
  switchOff();
});

/** A phone with a release on it, and the native modules that the operator has added. */
export function createPhoneWithKits(optionalModules: Record<string, object> = {}) {
  const native = createNativeSides();
  const phone = createPhone();
  phone.modules = { ...native, ...optionalModules };
  // The settings of a release, with the stand-in's where the operator would supply theirs.
  const supplied: Record<string, string> = { ...phone.settings, ADOBE_APP_ID: 'our-app' };
  phone.settings = Object.fromEntries(
    Object.entries(production).map(([name, text]) => [name, text ?? supplied[name] ?? '']),
  );
  return { phone, native };
}

/** Switches such a phone on. What is required from then on is the kits' own JavaScript, afresh. */
export function switchOn(optionalModules?: Record<string, object>) {
  const { phone, native } = createPhoneWithKits(optionalModules);
  const { emit, end } = boot(phone);
  switchOff = end;
  return { native, emit };
}
