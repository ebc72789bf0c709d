require('./startAfresh');
require('react-native-reanimated').setUpTests();
// Replaces the library's own mock, which returns undefined.
jest.mock('expo-crypto', () => ({ randomUUID: require('node:crypto').randomUUID }));
// The real component sets timers, which fail in tests that switch to fake ones.
jest.mock('react-native/Libraries/Components/StatusBar/StatusBar', () => ({ default: () => null }));
// Phones have this function, but Node does not.
global.requestIdleCallback = (run) => setTimeout(run);
// Expo's streams keep the first `queueMicrotask` that they use. A fake one would stop working at the end
// of its test, and with it every later request.
new ReadableStream({ start: (stream) => stream.enqueue(0) }).tee()[0].getReader().read();

// The Jest preset reports React Native version 1000, for which the stack navigator uses deprecated
// APIs. Report the real version instead.
const { Dimensions, Platform, ReactNativeVersion } = require('react-native');
Object.assign(Platform.constants.reactNativeVersion, ReactNativeVersion);

// The preset's window is too wide for a phone, so texts would not wrap as they do there.
const { findLayoutFaults, WINDOW } = require('testing/findLayoutFaults');
const window = { ...WINDOW, scale: 3, fontScale: 1 };
Dimensions.set({ window, screen: window });

// Session recordings would show these texts. Give them `isPII`.
function expectMaskedData() {
  const { screen } = require('@testing-library/react-native');
  expect(require('testing/findUnmaskedData').findUnmaskedData(screen)).toEqual([]);
}

afterEach(() => {
  const { screen } = require('@testing-library/react-native');
  if (screen.isDetached) return;
  // Phones lay these components out differently from browsers. The usual cause is the first `flex` or
  // `flexGrow` in the path.
  expect(findLayoutFaults(screen)).toEqual([]);
  expectMaskedData();
});

// Register this clean-up before the testing library registers its own, which would let pending
// frames and responses reach a test that has already ended.
afterEach(() => cleanupAsync());
const { cleanupAsync, configure, fireEvent } = require('@testing-library/react-native');

// Sign the customer out. The timers of pending requests and planned refetches would keep Jest
// running.
afterEach(() => require('core/session/currentSignIn').endSignIn());

// Allow more time than by default. The first render of a screen loads its modules and waits for
// several responses, and the machine may be busy. But wait less than `LONGEST_AFTERMATH`, so that
// tests notice if the app looks for the result of a change although it has certainly failed.
configure({ asyncUtilTimeout: 12_000 });
jest.setTimeout(60_000);

// By the end of a test, many screens are closed, so also check the texts before each press.
const { press } = fireEvent;
fireEvent.press = (...details) => {
  expectMaskedData();
  return press(...details);
};
