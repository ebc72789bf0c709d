import { settle, switchOn } from './phoneWithKits';

function start() {
  const service = switchOn().native.NativeRNFBTurboCrashlytics;
  const { crashReports }: typeof import('platform/crashReports/kit') =
    require('platform/crashReports/kit');
  return { service, crashReports };
}

test('reports uncaught errors once it has started', async () => {
  const { service, crashReports } = start();
  crashReports.start();

  await ErrorUtils.getGlobalHandler()(new Error('Broken'), true);

  expect(service.crashWithStackPromise).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'Broken' }),
  );
});

test('forwards attributes, the user id and logs, and ignores a failure', async () => {
  const { service, crashReports } = start();
  service.setUserId.mockRejectedValue(new Error('Not now'));

  crashReports.setAttributes({ locale: 'en-GB' });
  crashReports.setUserId('tracking-1');
  crashReports.log('app.hub.navigate in home');
  await settle();

  expect(service.setAttributes).toHaveBeenCalledWith({ locale: 'en-GB' });
  expect(service.setUserId).toHaveBeenCalledWith('tracking-1');
  expect(service.log).toHaveBeenCalledWith('app.hub.navigate in home');
});
