import { boot } from './device/launchApp';
import { createPhone } from './device/phone';

test('a connection of an unknown type does not count as offline', async () => {
  const phone = createPhone();
  // Android reports this until the first check, and for connections by satellite.
  const answer = { type: 'unknown', isConnected: false, isInternetReachable: false, details: {} };
  phone.modules.RNCNetInfo = {
    addListener() {},
    removeListeners() {},
    getCurrentState: async () => answer,
  };
  const { end } = boot(phone);
  const { network }: typeof import('platform/network') = require('platform/network');

  const state = await new Promise(network.subscribe);
  expect(state).toMatchObject({ type: 'unknown', isConnected: null });
  end();
});
