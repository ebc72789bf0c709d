import { actions, corvaneSlice, initialState } from './corvaneSlice';

test.each([
  ['a new device replaces the oldest', ['A', 'B', 'C'], 'D', ['D', 'A', 'B']],
  ['a device that is already in the log moves to the front', ['A', 'B', 'C'], 'B', ['B', 'A', 'C']],
  [
    'a log that was stored with a higher limit is not cut',
    ['A', 'B', 'C', 'D'],
    'E',
    ['E', 'A', 'B', 'C', 'D'],
  ],
])('%s', (_, prioritisedDeviceLog, address, expected) => {
  const state = corvaneSlice.reducer(
    { ...initialState, prioritisedDeviceLog },
    actions.setPrioritisedDevice(address),
  );
  expect(state.prioritisedDeviceLog).toEqual(expected);
});
