require('react-native-reanimated').setUpTests();
// The mock that comes with the library answers nothing.
jest.mock('expo-crypto', () => ({ randomUUID: require('node:crypto').randomUUID }));
// It waits by timers of its own, and fails in a test that changes to fake ones.
jest.mock('react-native/Libraries/Components/StatusBar/StatusBar', () => ({ default: () => null }));
// Phones have it, Node does not.
global.requestIdleCallback = (run) => setTimeout(run);

// The preset claims version 1000, for which the stack reaches for what React Native has deprecated.
const { Platform, ReactNativeVersion } = require('react-native');
Object.assign(Platform.constants.reactNativeVersion, ReactNativeVersion);

// Before the library's own clean-up, which first lets frames and answers reach a finished test.
afterEach(() => cleanupAsync());
const { cleanupAsync, configure } = require('@testing-library/react-native');

// A screen's first drawing loads its modules and waits for several answers, on a machine that may be busy.
configure({ asyncUtilTimeout: 5000 });
jest.setTimeout(20_000);
