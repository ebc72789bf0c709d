import { act, render } from '@testing-library/react-native';
import axios, { AxiosError } from 'axios';
import { DataLayerContext } from 'core/dataLayer/useDataLayer';
import { setupStore } from 'core/store';
import { setUser } from 'core/store/userSlice';
import { remoteValues } from 'platform/remoteConfig/memory';
import { Provider } from 'react-redux';
import { createDataLayer } from 'telemetry/dataLayer/createDataLayer';
import { TMSNotifier } from './TMSNotifier';

const handleEvent = jest.fn();
const dataLayer = createDataLayer({});
dataLayer.setConsumers([{ handleEvent }]);
let get: jest.SpyInstance;

beforeEach(() => {
  get = jest.spyOn(axios, 'get').mockResolvedValue({});
  remoteValues.notify_tms = true;
});

function startApp() {
  const store = setupStore();
  render(
    <Provider store={store}>
      <DataLayerContext value={dataLayer}>
        <TMSNotifier />
      </DataLayerContext>
    </Provider>,
  );
  return (isAuthenticated: boolean) =>
    act(async () => store.dispatch(setUser({ isAuthenticated })));
}

test('reports each sign-in once while a remote setting enables it', async () => {
  const setSignedIn = startApp();
  expect(get).not.toHaveBeenCalled();
  await setSignedIn(true);
  await setSignedIn(false);
  expect(get).toHaveBeenCalledTimes(1);
  await setSignedIn(true);
  expect(get).toHaveBeenCalledTimes(2);

  await setSignedIn(false);
  remoteValues.notify_tms = false;
  await setSignedIn(true);
  expect(get).toHaveBeenCalledTimes(2);
  expect(handleEvent).not.toHaveBeenCalled();
});

test.each([
  [
    'a network error',
    new AxiosError('Network Error', 'ERR_NETWORK'),
    'network.error',
    { errorMessage: 'Error notifying TMS: Network Error', errorCode: 'ERR_NETWORK' },
  ],
  [
    'another error',
    new TypeError('Broken'),
    'app.error',
    {
      errorMessage: 'Unknown error while trying to notify TMS',
      errorData: { name: 'TypeError', message: 'Broken' },
    },
  ],
])('reports a notification that fails with %s', async (_, failure, action, metaData) => {
  get.mockRejectedValue(failure);
  await startApp()(true);
  expect(handleEvent.mock.lastCall[0]).toMatchObject({
    action,
    location: 'app.api.tmsNotifier',
    metaData,
  });
});
