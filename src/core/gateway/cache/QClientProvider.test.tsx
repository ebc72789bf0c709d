import { act, render, waitFor } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { remoteValues } from 'platform/remoteConfig/memory';
import { stored } from 'platform/storage/memory';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { OFFLINE_CACHE_KEY } from './offlineCache';
import { QClientProvider } from './QClientProvider';
import { useQuery } from './useQuery';

const queryFn = jest.fn().mockRejectedValue(new Error('Out of order'));

function Screen() {
  useQuery({ queryKey: ['Mobile'], queryFn });
  return null;
}

const renderInCache = (children?: ReactNode) =>
  render(
    <Provider store={setupStore()}>
      <QClientProvider>{children}</QClientProvider>
    </Provider>,
  );

test('deletes the stored responses once the operator no longer allows the app to store them', async () => {
  stored.set(OFFLINE_CACHE_KEY, '{}');
  renderInCache();
  await waitFor(() => expect(stored.size).toBe(0));
});

test('does not retry a failed query if the operator has set the retries to 0', async () => {
  jest.useFakeTimers();
  remoteValues.react_query_retries = 0;
  renderInCache(<Screen />);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(queryFn).toHaveBeenCalledTimes(1);
});
