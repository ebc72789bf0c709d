import { switchOn } from './phoneWithKits';

function start() {
  const service = switchOn().native.NativeRNFBTurboConfig;
  const { remoteConfig }: typeof import('platform/remoteConfig/kit') =
    require('platform/remoteConfig/kit');
  remoteConfig.setDefaults({ maintenance: 'false', limit: 3, rules: '[]' });
  return { service, remoteConfig };
}

test('returns defaults at first, and then the fetched values', async () => {
  const { service, remoteConfig } = start();
  expect(remoteConfig.getBoolean('maintenance')).toBe(false);
  expect(remoteConfig.getNumber('limit')).toBe(3);
  expect(remoteConfig.getValue('unknown')).toEqual({ value: '', source: 'static' });

  service.published.maintenance = true;
  await remoteConfig.setSettings({ minimumFetchInterval: 30_000 });
  await remoteConfig.fetchAndActivate();

  expect(service.setConfigSettings).toHaveBeenCalledWith('[DEFAULT]', {
    minimumFetchInterval: 30,
    fetchTimeout: 10,
  });
  expect(remoteConfig.getBoolean('maintenance')).toBe(true);
  expect(remoteConfig.getValue('maintenance').source).toBe('remote');
  expect(remoteConfig.getString('rules')).toBe('[]');
});

test('keeps the last values if a fetch fails or takes more than ten seconds', async () => {
  const { service, remoteConfig } = start();
  service.published.limit = 5;
  await remoteConfig.fetchAndActivate();

  service.fetchAndActivate.mockRejectedValueOnce(new Error('offline'));
  await expect(remoteConfig.fetchAndActivate()).rejects.toThrow('offline');

  jest.useFakeTimers();
  service.fetchAndActivate.mockReturnValueOnce(new Promise(() => {}));
  const silent = remoteConfig.fetchAndActivate();
  jest.advanceTimersByTime(10_000);
  await expect(silent).rejects.toThrow('No answer');

  expect(remoteConfig.getNumber('limit')).toBe(5);
});
