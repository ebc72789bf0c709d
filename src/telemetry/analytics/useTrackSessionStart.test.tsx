import { renderHook } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { setLastAppInteractionEnd } from 'core/store/appStatusSlice';
import { Provider } from 'react-redux';
import { Listener } from 'telemetry/Listener';
import { useTrackSessionStart } from './useTrackSessionStart';

const now = 1_800_000_000_000;

test.each([
  ['the first session', undefined, undefined],
  ['a session right after the last', now - 400, undefined],
  ['a later one', now - 61_600, { timeSinceLastSession: 62 }],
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
