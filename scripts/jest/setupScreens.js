require('react-native-reanimated').setUpTests();
// The mock that comes with the library answers nothing.
jest.mock('expo-crypto', () => ({ randomUUID: require('node:crypto').randomUUID }));
// Phones have it, Node does not.
global.requestIdleCallback = (run) => setTimeout(run);

// A screen's first drawing loads its modules and waits for several answers, on a machine that may be busy.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 5000 });
jest.setTimeout(20_000);
