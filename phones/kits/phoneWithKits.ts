import production from '../../environments/production.json';
import { boot } from '../device/launchApp';
import { createPhone } from '../device/phone';
import { createNativeSides } from './nativeSides';

export { isAndroid } from './nativeSides';

// The first test of a file transforms the kit's scripts, which takes a while without a cache.
jest.setTimeout(30_000);

/** Waits until all pending promises have settled. */
export const settle = () => new Promise((resolve) => setTimeout(resolve));

let switchOff = () => {};

// The session replay kit loads this file, and logs a warning if it is missing. It is not part of
// the project, so mock it.
jest.mock('../../contentsquare-sourcemap-info.json', () => ({}), { virtual: true });

// Some kits write a greeting to the console.
beforeEach(() => void jest.spyOn(console, 'info').mockImplementation());
afterEach(() => {
  jest.useRealTimers();
  switchOff();
});

/**
 * Creates a phone with a release build. `optionalModules` are native modules that only the operator
 * can supply.
 */
export function createPhoneWithKits(optionalModules: Record<string, object> = {}) {
  const native = createNativeSides();
  const phone = createPhone();
  phone.modules = { ...native, ...optionalModules };
  // Use the settings of a release. For settings that the operator would supply, use the stand-in's
  // values.
  const supplied: Record<string, string> = { ...phone.settings, ADOBE_APP_ID: 'our-app' };
  phone.settings = Object.fromEntries(
    Object.entries(production).map(([name, text]) => [name, text ?? supplied[name] ?? '']),
  );
  return { phone, native };
}

/**
 * Creates a phone with the kits, and connects it to a new set of modules. Every module that a test
 * requires afterwards is the kit's own JavaScript, newly loaded.
 */
export function switchOn(optionalModules?: Record<string, object>) {
  const { phone, native } = createPhoneWithKits(optionalModules);
  const { emit, end } = boot(phone);
  switchOff = end;
  return { phone, native, emit };
}
