import { boot } from './device/launchApp';
import { createPhone } from './device/phone';

/** Starts a phone that reports this connection. */
function connect(connection: object) {
  const phone = createPhone();
  phone.modules.RNCNetInfo = {
    addListener() {},
    removeListeners() {},
    configure() {},
    getCurrentState: async () => ({ details: {}, ...connection }),
  };
  const { end } = boot(phone);
  const { network }: typeof import('platform/network') = require('platform/network');
  return { network, end };
}

test('a connection of an unknown type does not count as offline', async () => {
  // Android reports this until the first check, and for connections by satellite.
  const { network, end } = connect({
    type: 'unknown',
    isConnected: false,
    isInternetReachable: false,
  });

  const state = await new Promise(network.subscribe);
  expect(state).toMatchObject({ type: 'unknown', isConnected: null });
  end();
});

test('an open app sends no requests to find out whether the internet is reachable', async () => {
  // Only Android reports this by itself.
  const reported = process.env.EXPO_OS === 'android' ? { isInternetReachable: true } : undefined;
  const { network, end } = connect({ type: 'wifi', isConnected: true, ...reported });
  const send = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

  const state = await new Promise(network.subscribe);
  expect(state).toMatchObject({ isConnected: true, isInternetReachable: reported ? true : null });
  expect(send).not.toHaveBeenCalled();
  end();
});
