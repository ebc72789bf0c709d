import { dehydrate, QueryClient } from '@tanstack/react-query';
import { offlineCache } from './offlineCache';

test('neither a password nor a token reaches plain storage', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity, retry: 1 } } });
  const refused = Object.assign(new Error(), { config: { authorization: 'token' } });
  client.setQueryData(['WirelessConfigurations', {}], { password: 'secret' });
  client.setQueryData(['UserProfile'], { firstName: 'Amara' });
  client.setQueryData(['UserProducts'], {});
  client
    .fetchQuery({ queryKey: ['UserProducts'], queryFn: () => Promise.reject(refused) })
    .catch(() => {});
  await new Promise(setImmediate);

  const { queries } = dehydrate(client, offlineCache.dehydrateOptions);
  expect(queries.map(({ queryKey }) => queryKey)).toEqual([['UserProfile']]);
  client.clear();
});
