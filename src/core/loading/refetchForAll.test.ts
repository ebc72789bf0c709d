import { QueryClient } from '@tanstack/react-query';
import { refetchForAll } from './refetchForAll';

test('refetches a query that no visible screen uses, but leaves a restored response as it is', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const hidden = ['Security', 'hidden'];
  const restored = ['Security', 'restored'];
  let state = 'off';
  await client.prefetchQuery({ queryKey: hidden, queryFn: async () => state });
  client.setQueryData(restored, state);

  state = 'on';
  await refetchForAll(client, ['Security']);
  expect([hidden, restored].map((key) => client.getQueryState(key))).toMatchObject([
    { data: 'on', isInvalidated: false },
    { data: 'off', isInvalidated: true, status: 'success' },
  ]);
});
