import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { Provider } from 'react-redux';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { mockFetch } from '../../../../../stand-in/mockFetch';
import { useFetch } from './useFetch';

test('a late response does not replace a newer one', async () => {
  const standIn = createStandIn();
  mockFetch(standIn);
  const store = setupStore();
  store.dispatch(setAuth({ oAuth2Tokens: standIn.sessions.issue('amara') }));
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const queryKey = ['Device'];
  client.setQueryData(queryKey, { name: 'Printer' }, { updatedAt: 1 });
  const device = { document: 'query Device { device }', getKey: () => queryKey };
  const { result } = renderHook(() => useFetch(device), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      </Provider>
    ),
  });
  const fetch = (name: string, delay = 0) => {
    standIn.faults.set('gateway', { delay, status: 200, body: { data: { name } }, times: 1 });
    return result.current();
  };

  const late = fetch('Printer', 50);
  await new Promise((resolve) => setTimeout(resolve, 20));
  await fetch('Kitchen printer');
  await late;
  expect(client.getQueryData(queryKey)).toEqual({ name: 'Kitchen printer' });
});
