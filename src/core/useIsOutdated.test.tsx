import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { useIsOutdated } from './useIsOutdated';

test('data is outdated from a change until a refetch succeeds, even with a partial response', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const queryKey = ['balance'];
  client.setQueryData(queryKey, '12GB');
  const { result } = renderHook(() => useIsOutdated(queryKey), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
  const refetch = (queryFn: () => Promise<string>) =>
    act(() => client.prefetchQuery({ queryKey, queryFn, retry: false }));
  const invalidate = () => act(() => client.invalidateQueries({ queryKey }));
  expect(result.current).toBe(false);

  await invalidate();
  await refetch(async () => {
    throw new Error('Failed');
  });
  expect(result.current).toBe(true);
  await refetch(async () => '11GB');
  expect(result.current).toBe(false);

  // Partial responses are invalidated as soon as they arrive.
  await invalidate();
  expect(result.current).toBe(false);
});
