import { changeAppState } from 'platform/appState/memory';
import { stored } from 'platform/storage/memory';
import { store } from '.';
import { setLastAppInteractionEnd } from './appStatusSlice';
import './persistor';

jest.mock('core/logger/postEntries', () => ({ postEntries: jest.fn() }));

test('saves changes at once in the background, because Android stops all timers there', async () => {
  jest.useFakeTimers();
  await jest.advanceTimersByTimeAsync(100);

  changeAppState(false);
  store.dispatch(setLastAppInteractionEnd(7));
  expect([...stored.values()].join()).toContain('lastAppInteractionEnd');
});
