import { actions, corvaneSlice, initialState } from './corvaneSlice';

test.each([
  ['a new device takes the place of the oldest', ['A', 'B', 'C'], 'D', ['D', 'A', 'B']],
  ['a known device moves to the front', ['A', 'B', 'C'], 'B', ['B', 'A', 'C']],
  ['a log from the days of a higher cap', ['A', 'B', 'C', 'D'], 'E', ['E', 'A', 'B', 'C', 'D']],
])('%s', (_, prioritisedDeviceLog, address, expected) => {
  const state = corvaneSlice.reducer(
    { ...initialState, prioritisedDeviceLog },
    actions.setPrioritisedDevice(address),
  );
  expect(state.prioritisedDeviceLog).toEqual(expected);
});
