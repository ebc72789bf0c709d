import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { setUser } from 'core/store/userSlice';
import { noop } from 'helpers/values';
import { Provider } from 'react-redux';
import { signInTo } from 'testing/signInTo';
import { usePrimeActions } from './usePrimeActions';

const stored = [{ name: 'VERIFY_EMAIL' }];
const failed = { message: 'Identity is down' };
const refused = { ...failed, path: ['identity'], extensions: { code: 'FORBIDDEN' } };
const listing = (actions: object[] | null) => ({ identity: { primeAuthorization: { actions } } });

/** Returns the actions that are stored after this response. */
async function receive(body: object) {
  const { store, standIn } = signInTo();
  store.dispatch(setUser({ actions: stored }));
  standIn.faults.set('gateway', { status: 200, body });
  const { result } = renderHook(() => usePrimeActions(noop), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <QueryClientProvider client={new QueryClient()}>{children}</QueryClientProvider>
      </Provider>
    ),
  });
  await result.current.mutateAsync({}).catch(noop);
  return store.getState().user.actions;
}

test.each([{ identity: null }, { identity: { primeAuthorization: null } }, listing(null)])(
  '%j means that nothing is pending, unless the response has an error',
  async (data) => {
    expect(await receive({ data })).toBeUndefined();
    expect(await receive({ data, errors: [] })).toBeUndefined();
    expect(await receive({ data, errors: [failed] })).toEqual(stored);
    expect(await receive({ data, errors: [refused] })).toEqual(stored);
  },
);

test.each<[string, object, object[]]>([
  ['keeps the stored actions without any data', { data: null }, stored],
  ['keeps them after a refusal', { data: null, errors: [refused] }, stored],
  ['accepts a list in spite of an error', { data: listing([]), errors: [failed] }, []],
  [
    'accepts an action that the gateway cannot name, because the app has no journey for it',
    { data: listing([{ name: null }]), errors: [failed] },
    [{ name: null }],
  ],
])('%s', async (_, body, actions) => {
  expect(await receive(body)).toEqual(actions);
});
