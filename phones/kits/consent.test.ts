import { switchOn } from './phoneWithKits';

function start() {
  const service = switchOn().native.ReactNativeCmp;
  const { consent }: typeof import('platform/consent/kit') = require('platform/consent/kit');
  const heard: unknown[] = [];
  const manager = consent.createManager(
    { accountId: 1, propertyId: 11, propertyName: 'app', campaigns: { gdpr: {} } },
    {
      onUIReady: () => heard.push('ready'),
      onAction: (report) => heard.push(report),
      onError: (report) => heard.push(report),
      onFinished: () => heard.push('finished'),
    },
  );
  return { service, manager, heard };
}

test('sets the service up for our property, and opens its screens', () => {
  const { service, manager } = start();
  manager.loadMessage('kova-1');
  manager.openPrivacyManager('21');

  const options = { language: 'en', messageTimeoutInSeconds: 30 };
  expect(service.build).toHaveBeenCalledWith(1, 11, 'app', { gdpr: {} }, options);
  expect(service.loadMessage).toHaveBeenCalledWith({ authId: 'kova-1' });
  expect(service.loadGDPRPrivacyManager).toHaveBeenCalledWith('21');
});

test('calls the handlers for each event, until the manager is disposed of', () => {
  const { service, manager, heard } = start();
  function play() {
    service.onSPUIReady.emit();
    service.internalOnAction.emit('{"actionType":"rejectAll"}');
    service.internalOnError.emit('{"name":"ReportActionError","description":"Offline"}');
    service.onFinished.emit();
  }

  play();
  manager.dispose();
  play();

  expect(heard).toEqual([
    'ready',
    { actionType: 'rejectAll' },
    { description: 'Offline' },
    'finished',
  ]);
  expect(service.dismissMessage).toHaveBeenCalled();
});

test('closes nothing if no screen is open, because Android’s kit would crash the app', () => {
  const { service, manager } = start();
  service.onSPUIReady.emit();
  service.onSPUIFinished.emit();
  manager.dispose();
  expect(service.dismissMessage).not.toHaveBeenCalled();
});

test.each<[string, string[]]>([
  ['fails to open', ['{"name":"NoInternetConnection","description":"Offline"}']],
  ['never opens', []],
])('reports a choice after the privacy manager %s', (_, errors) => {
  const { service, manager, heard } = start();
  let openScreens = 0;
  service.build.mockImplementation(() => (openScreens = 0));
  service.loadGDPRPrivacyManager.mockImplementation(() => openScreens++);

  manager.openPrivacyManager('21');
  for (const error of errors) service.internalOnError.emit(error);
  manager.openPrivacyManager('21');
  openScreens--;
  if (openScreens === 0) service.onFinished.emit();

  expect(heard.at(-1)).toBe('finished');
});

test('opens the privacy manager again without losing a choice that is still being saved', () => {
  const { service, manager } = start();
  manager.openPrivacyManager('21');
  service.onSPUIReady.emit();
  service.internalOnAction.emit('{"actionType":"rejectAll"}');
  service.onSPUIFinished.emit();
  manager.openPrivacyManager('21');
  expect(service.build).toHaveBeenCalledTimes(1);
});

test.each(['granted', 'vendorGrant'])('recognises a grant called "%s"', async (flag) => {
  const { service, manager } = start();
  const vendorGrants = { allowed: { [flag]: true }, refused: { [flag]: false } };
  service.getUserData.mockResolvedValue({ gdpr: { vendorGrants } });
  const { checkSourcePointConsent } = require('telemetry/consent/readConsents');

  const userData = await manager.getUserData();

  expect(
    ['allowed', 'refused', 'unknown'].map((id) => checkSourcePointConsent(userData, id)),
  ).toEqual([true, false, undefined]);
});

test('returns no grants if the customer has not chosen yet', async () => {
  const { service, manager } = start();
  service.getUserData.mockResolvedValue({});
  expect(await manager.getUserData()).toStrictEqual({});
});
