import axios from 'axios';
import { debugInterceptor } from './debugInterceptor';

test.each([
  ['mutation DeviceRename', true],
  ['mutation EditWiFiSsidPassword', false],
  ['query WirelessConfigurations', false],
])('whether the request and response of %s are logged: %s', async (operation, isPrinted) => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const client = axios.create({
    adapter: async (config) => ({
      config,
      status: 200,
      statusText: 'OK',
      headers: {},
      data: 'Marmalade',
    }),
  });
  debugInterceptor(client);

  await client.post('/graphql', { query: `${operation} { a }`, variables: { text: 'Marmalade' } });

  expect(log).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(log.mock.calls).includes('Marmalade')).toBe(isPrinted);
  log.mockRestore();
});
