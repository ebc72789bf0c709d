import { QueryClient, QueryClientProvider, useQueryClient } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DataLayerContext } from 'core/dataLayer/useDataLayer';
import { setupStore } from 'core/store';
import { setUser } from 'core/store/userSlice';
import { restarts } from 'platform/restart/memory';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createDataLayer } from 'telemetry/dataLayer/createDataLayer';
import { ErrorBoundary } from './ErrorBoundary';

const handleEvent = jest.fn();
const dataLayer = createDataLayer({});
dataLayer.setConsumers([{ handleEvent }]);

let isBroken: (client: QueryClient) => boolean;

function Screen() {
  if (isBroken(useQueryClient())) throw new TypeError('rows is not a function');
  return <Text>Welcome</Text>;
}

function showApp() {
  const store = setupStore();
  store.dispatch(setUser({ isAuthenticated: true }));
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  client.setQueryData(['Rows'], {});
  render(
    <Provider store={store}>
      <QueryClientProvider client={client}>
        <DataLayerContext value={dataLayer}>
          <ErrorBoundary>
            <Screen />
          </ErrorBoundary>
        </DataLayerContext>
      </QueryClientProvider>
    </Provider>,
  );
  return store;
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  restarts.length = 0;
});

test('a cached response makes the app crash only once', () => {
  isBroken = (client) => client.getQueryData(['Rows']) !== undefined;
  showApp();
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Welcome')).toBeOnTheScreen();
});

test('shows an error page if a screen crashes', async () => {
  isBroken = () => true;
  const store = showApp();
  expect(screen.getByText("Sorry, we're having technical difficulties")).toBeOnTheScreen();
  expect(screen.queryByText(/Please try again later/)).not.toBeOnTheScreen();
  expect(handleEvent.mock.lastCall[0]).toMatchObject({
    action: 'app.error',
    location: 'errorBoundary.screen',
    metaData: { errorName: 'TypeError', errorMessage: 'rows is not a function' },
  });

  fireEvent.press(screen.getByText('Log out'));
  await waitFor(() => expect(restarts).toHaveLength(1));
  expect(store.getState().user.isAuthenticated).toBe(false);

  isBroken = () => false;
  fireEvent.press(screen.getByText('Try again'));
  expect(restarts).toHaveLength(2);
  expect(screen.getByText('Welcome')).toBeOnTheScreen();
});
