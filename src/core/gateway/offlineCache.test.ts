import { dehydrate, QueryClient } from '@tanstack/react-query';
import { offlineCache } from './offlineCache';

// The failed query is left waiting for its second try.
jest.useFakeTimers();

test('neither a password nor a token reaches plain storage', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity, retry: 1 } } });
  const refused = Object.assign(new Error(), { config: { authorization: 'token' } });
  client.setQueryData(['WirelessConfigurations', {}], { password: 'secret' });
  client.setQueryData(['UserProfile'], { firstName: 'Amara' });
  client.setQueryData(['UserProducts'], {});
  client
    .fetchQuery({ queryKey: ['UserProducts'], queryFn: () => Promise.reject(refused) })
    .catch(() => {});
  await jest.advanceTimersByTimeAsync(0);
  expect(client.getQueryState(['UserProducts'])?.fetchFailureReason).toBe(refused);

  const { queries } = dehydrate(client, offlineCache.dehydrateOptions);
  expect(queries.map(({ queryKey }) => queryKey)).toEqual([['UserProfile']]);
  client.clear();
});
