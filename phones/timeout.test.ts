import { boot } from './device/launchApp';
import { createPhone } from './device/phone';

const isAndroid = process.env.EXPO_OS === 'android';

test('a request that times out fails with the code of a timeout', async () => {
  const phone = createPhone();
  // Android does not say that this failure is a timeout.
  const fail = (id: number) =>
    emit('didCompleteNetworkResponse', isAndroid ? [id, 'timeout'] : [id, 'Timed out', true]);
  const onAndroid = (_method: string, _url: string, id: number) => setTimeout(fail, 0, id);
  const onIos = (_request: object, tellId: (id: number) => void) => {
    tellId(1);
    setTimeout(fail, 0, 1);
  };
  phone.modules.Networking = {
    addListener() {},
    removeListeners() {},
    sendRequest: isAndroid ? onAndroid : onIos,
  };
  const { emit, end } = boot(phone);
  const { createHttpClient }: typeof import('platform/http') = require('platform/http');

  await expect(createHttpClient({ timeout: 9 }).get('https://gateway.test')).rejects.toMatchObject({
    code: 'ECONNABORTED',
    message: 'timeout of 9ms exceeded',
  });
  end();
});
