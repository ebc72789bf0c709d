import { renderHook } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { setLastAppInteractionEnd } from 'core/store/appStatusSlice';
import { Provider } from 'react-redux';
import { Listener } from 'testing/Listener';
import { useTrackSessionStart } from './useTrackSessionStart';

const now = 1_800_000_000_000;

test.each([
  ['reports the first session without a time since the last one', undefined, undefined],
  ['leaves out a time that rounds to 0 seconds', now - 400, undefined],
  ['reports the seconds since the last session', now - 61_600, { timeSinceLastSession: 62 }],
])('%s', (_, lastEnd, data) => {
  jest.spyOn(Date, 'now').mockReturnValue(now);
  const store = setupStore();
  if (lastEnd) store.dispatch(setLastAppInteractionEnd(lastEnd));
  const emitEvent = jest.fn();
  const { result } = renderHook(() => useTrackSessionStart('gate'), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <Listener emitEvent={emitEvent}>{children}</Listener>
      </Provider>
    ),
  });

  result.current();

  expect(emitEvent).toHaveBeenCalledWith('app.interaction.start', 'gate', data);
  expect(store.getState().appStatus.userAppState.lastAppInteractionStart).toBe(now);
});
