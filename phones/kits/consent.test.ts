import { isAndroid, switchOn } from './phoneWithKits';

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
  service.onFinished.emit();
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
    { description: 'Offline', isChoiceLost: true },
    'finished',
  ]);
});

test.each([
  [isAndroid ? 'acceptAll' : 'AcceptAll', 'acceptAll'],
  [isAndroid ? 'pmCancel' : 'PMCancel', 'pmCancel'],
  [isAndroid ? 'showPrivacyManager' : 'ShowPrivacyManager', 'showOptions'],
])('reports the action "%s" by the same name on every phone', (sent, actionType) => {
  const { service, heard } = start();
  service.internalOnAction.emit(JSON.stringify({ actionType: sent }));
  expect(heard).toEqual([{ actionType }]);
});

test('reports a lost choice if an error closes a screen, but not if none was open', () => {
  const { service, heard } = start();
  const fail = () => service.internalOnError.emit('{"name":"NoInternetConnection"}');
  fail();
  service.onSPUIReady.emit();
  fail();
  expect(heard).toMatchObject([{ isChoiceLost: false }, 'ready', { isChoiceLost: true }]);
});

type Service = ReturnType<typeof start>['service'];

/** Makes the service count its screens as the vendor's code does. */
function countScreens(service: Service) {
  let open = 0;
  let authId: string | undefined;
  let isLoading = false;
  service.build.mockImplementation(() => {
    open = 0;
    authId = undefined;
  });
  service.loadMessage.mockImplementation((params) => {
    ({ authId } = params);
    isLoading = true;
  });
  service.loadGDPRPrivacyManager.mockImplementation(() => open++);

  return {
    /** Finds that the customer has already answered the message. */
    finishLoading() {
      if (!isLoading) return;
      isLoading = false;
      open = 0;
      service.onFinished.emit();
    },
    /** Reports a message as open, although an iPhone does not show it above another modal. */
    failToShowMessage() {
      isLoading = false;
      open = 1;
      service.onSPUIReady.emit();
    },
    fail() {
      isLoading = false;
      if (isAndroid) open = 0;
      service.internalOnError.emit('{"name":"NoInternetConnection","description":"Offline"}');
    },
    /** Returns the customer for whom a choice was saved, if the service reports it. */
    choose() {
      service.onSPUIReady.emit();
      service.onSPUIFinished.emit();
      open--;
      if (open !== 0) return 'nobody';
      service.onFinished.emit();
      return authId;
    },
  };
}

type Story = (kit: ReturnType<typeof countScreens>, openAgain: () => void) => void;

test.each<[string, Story]>([
  ['opens at once', (kit) => kit.finishLoading()],
  ['opens while the message is still loading', () => {}],
  ['opens after the message failed to load', (kit) => kit.fail()],
  [
    'failed to open before',
    (kit, openAgain) => {
      kit.finishLoading();
      openAgain();
      kit.fail();
    },
  ],
  ['opens after a message that was not visible', (kit) => kit.failToShowMessage()],
  [
    'never opened before',
    (kit, openAgain) => {
      kit.finishLoading();
      openAgain();
    },
  ],
])('saves and reports a choice if the privacy manager %s', (_, story) => {
  const { service, manager, heard } = start();
  const kit = countScreens(service);
  const open = () => manager.openPrivacyManager('21');
  manager.loadMessage('kova-1');
  story(kit, open);

  open();
  kit.finishLoading();

  expect(kit.choose()).toBe('kova-1');
  expect(heard.at(-1)).toBe('finished');
  expect(service.loadGDPRPrivacyManager).toHaveBeenLastCalledWith('21');
});

test('opens the privacy manager again only after the choice has been saved', () => {
  const { service, manager } = start();
  service.onFinished.emit();
  manager.openPrivacyManager('21');
  service.onSPUIReady.emit();
  service.onSPUIFinished.emit();
  manager.openPrivacyManager('21');
  expect(service.loadGDPRPrivacyManager).toHaveBeenCalledTimes(1);
  service.onFinished.emit();
  expect(service.loadGDPRPrivacyManager).toHaveBeenCalledTimes(2);
  expect(service.build).toHaveBeenCalledTimes(1);
});

test('opens the privacy manager again at once if it was closed without a choice', () => {
  const { service, manager } = start();
  service.onFinished.emit();
  manager.openPrivacyManager('21');
  service.onSPUIReady.emit();
  const events = [service.onSPUIFinished, service.onFinished];
  for (const event of isAndroid ? events.reverse() : events) event.emit();
  manager.openPrivacyManager('21');
  expect(service.loadGDPRPrivacyManager).toHaveBeenCalledTimes(2);
});

// If there is nothing to close, Android's kit would crash the app.
test.each<[string, boolean, (service: Service) => void]>([
  ['an open screen', true, (service) => service.onSPUIReady.emit()],
  ['nothing before a screen has opened', false, () => {}],
  [
    'nothing after the last screen has closed',
    false,
    (service) => {
      service.onSPUIReady.emit();
      service.onSPUIFinished.emit();
    },
  ],
  [
    'nothing after an error, which closes the screen',
    false,
    (service) => {
      service.onSPUIReady.emit();
      service.internalOnError.emit('{}');
    },
  ],
])('when disposed of, closes %s', (_, isOpen, story) => {
  const { service, manager } = start();
  story(service);
  manager.dispose();
  expect(service.dismissMessage).toHaveBeenCalledTimes(isOpen ? 1 : 0);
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
