import { decideFrameState } from './decideFrameState';

test.each([
  ['loading wins over an error', true, true, true, 'loading'],
  ['a failed load', true, false, true, 'error'],
  ['offline while loading', false, true, false, 'offline'],
  ['offline after a failed load', false, false, true, 'offline'],
  ['offline with everything loaded', false, false, false, 'content'],
  ['all well', true, false, false, 'content'],
] as const)('%s', (_, isConnected, isLoading, isError, state) => {
  expect(decideFrameState({ isConnected, isLoading, isError })).toBe(state);
});
