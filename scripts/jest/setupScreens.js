require('react-native-reanimated').setUpTests();
// The mock that comes with the library answers nothing.
jest.mock('expo-crypto', () => ({ randomUUID: require('node:crypto').randomUUID }));
// Phones have it, Node does not.
global.requestIdleCallback = (run) => setTimeout(run);
