import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import { useIsOutdated } from './useIsOutdated';

test('data is outdated from a change until a refetch succeeds', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const queryKey = ['balance'];
  client.setQueryData(queryKey, '12GB');
  const { result } = renderHook(() => useIsOutdated(queryKey), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
  const refetch = (queryFn: () => Promise<string>) =>
    client.prefetchQuery({ queryKey, queryFn, retry: false });
  const expectOutdated = (isOutdated: boolean) =>
    waitFor(() => expect(result.current).toBe(isOutdated));
  await expectOutdated(false);

  await client.invalidateQueries({ queryKey });
  await expectOutdated(true);
  await refetch(() => Promise.reject(new Error('Failed')));
  await expectOutdated(true);
  await refetch(async () => '11GB');
  await expectOutdated(false);
});
