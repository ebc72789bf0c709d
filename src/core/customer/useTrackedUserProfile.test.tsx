import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { DataLayerContext, noopDataLayer } from 'core/dataLayer/useDataLayer';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { store } from 'core/store';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useTrackedUserProfile } from './useTrackedUserProfile';

test('reports the roles in the profile to the data layer', () => {
  const emitSessionContextUpdate = jest.fn();
  const queryClient = new QueryClient({
    defaultOptions: { queries: { gcTime: Infinity, staleTime: Infinity } },
  });
  queryClient.setQueryData(useUserProfileQuery.getKey({}), {
    me: { userRoles: ['customer'] },
    identity: { roles: ['guest'] },
  });

  const { result } = renderHook(() => useTrackedUserProfile({}), {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <DataLayerContext value={{ ...noopDataLayer, emitSessionContextUpdate }}>
            {children}
          </DataLayerContext>
        </QueryClientProvider>
      </Provider>
    ),
  });

  expect(result.current.data?.me.userRoles).toEqual(['customer']);
  expect(emitSessionContextUpdate.mock.calls).toEqual([
    [
      'app.data.session.update',
      'hook.useTrackedUserProfile',
      { identityRole: ['guest'], identityNewRole: ['customer'] },
    ],
  ]);
});
