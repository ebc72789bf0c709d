import { render, waitFor } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { stored } from 'platform/storage/memory';
import { Provider } from 'react-redux';
import { OFFLINE_CACHE_KEY } from './offlineCache';
import { QClientProvider } from './QClientProvider';

test('deletes the stored responses once the operator no longer allows the app to store them', async () => {
  stored.set(OFFLINE_CACHE_KEY, '{}');
  render(
    <Provider store={setupStore()}>
      <QClientProvider />
    </Provider>,
  );
  await waitFor(() => expect(stored.size).toBe(0));
});
