require('react-native-reanimated').setUpTests();
// The library's own mock returns undefined.
jest.mock('expo-crypto', () => ({ randomUUID: require('node:crypto').randomUUID }));
// The real component sets timers, which fail in tests that switch to fake ones.
jest.mock('react-native/Libraries/Components/StatusBar/StatusBar', () => ({ default: () => null }));
// Phones have this function, but Node does not.
global.requestIdleCallback = (run) => setTimeout(run);

// The preset reports version 1000. The stack navigator would then use APIs that React Native has
// deprecated.
const { Platform, ReactNativeVersion } = require('react-native');
Object.assign(Platform.constants.reactNativeVersion, ReactNativeVersion);

// This must run before the library's own clean-up, which lets pending frames and responses reach a
// test that has ended.
afterEach(() => cleanupAsync());
const { cleanupAsync, configure } = require('@testing-library/react-native');

// The first render of a screen loads its modules and waits for several responses, and the machine
// may be busy.
configure({ asyncUtilTimeout: 5000 });
jest.setTimeout(20_000);
