import { decideFrameState } from './decideFrameState';

test.each([
  ['shows the spinner if loading starts again after an error', true, true, true, 'loading'],
  ['shows an error if loading has failed', true, false, true, 'error'],
  [
    'shows the offline warning if the connection is lost while loading',
    false,
    true,
    false,
    'offline',
  ],
  [
    'shows the offline warning if loading has failed without a connection',
    false,
    false,
    true,
    'offline',
  ],
  ['keeps loaded content visible while offline', false, false, false, 'content'],
  ['shows the content once it has loaded', true, false, false, 'content'],
] as const)('%s', (_, isConnected, isLoading, isError, state) => {
  expect(decideFrameState({ isConnected, isLoading, isError })).toBe(state);
});
