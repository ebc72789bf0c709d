import { isAndroid, settle, switchOn } from './phoneWithKits';

// The first test loads the modules, which takes a while on a busy machine.
jest.setTimeout(30_000);

const clicked = (path: string) => ({
  params: { '+clicked_branch_link': true, $deeplink_path: path },
});

function start(launchedBy?: object, stored: [string, string][] = []) {
  const { phone, native, emit } = switchOn();
  for (const [key, text] of stored) phone.storage.set(key, text);
  const service = native.RNBranch;
  service.redeemInitSessionResult.mockResolvedValue(launchedBy);
  const { linkService }: typeof import('platform/linkService/kit') =
    require('platform/linkService/kit');
  linkService.start();
  return { service, emit, linkService };
}

test('keeps the link that launched the app while the customer signs in', async () => {
  const { service, emit, linkService } = start(clicked('app/tab/tv'));
  const [gone, listener] = [jest.fn(), jest.fn()];

  linkService.subscribe(gone)();
  await settle();
  // The kit reports each return to the app, and can report an error after the sign-in page.
  emit(service.INIT_SESSION_SUCCESS, { params: { '+clicked_branch_link': false } });
  emit(service.INIT_SESSION_ERROR, { error: 'Already initialised', params: {} });
  linkService.subscribe(listener);

  expect(gone).not.toHaveBeenCalled();
  expect(listener.mock.calls).toMatchObject([[clicked('app/tab/tv')]]);
});

test('ignores the stored link after a restart, but not later ones', async () => {
  const restarted: [string, string][] = [['KOVA_IS_RESTARTING', 'true']];
  const { service, emit, linkService } = start(clicked('app/tab/tv'), restarted);
  const listener = jest.fn();
  linkService.subscribe(listener);
  await settle();

  emit(service.INIT_SESSION_SUCCESS, clicked('app/tab/vip'));
  expect(listener.mock.calls).toEqual([[clicked('app/tab/vip')]]);
});

test('reports links and failures until the listener unsubscribes', async () => {
  const { service, emit, linkService } = start();
  const listener = jest.fn();
  const stop = linkService.subscribe(listener);
  await settle();

  emit(service.INIT_SESSION_SUCCESS, clicked('app/tab/vip'));
  emit(service.INIT_SESSION_ERROR, { error: 'Offline' });
  stop();
  emit(service.INIT_SESSION_SUCCESS, clicked('app/tab/tv'));

  expect(listener.mock.calls).toEqual([[clicked('app/tab/vip')], [{ error: 'Offline' }]]);
});

test('forwards each call, and inverts the tracking setting', () => {
  const { service, linkService } = start();

  linkService.setTracking(false);
  linkService.setTracking(true);
  linkService.setRequestMetadata('analytics_visitor_id', '4711');
  linkService.setIdentity('4711');
  linkService.open('https://links.test/a');

  expect(service.disableTracking.mock.calls).toEqual([[true], [false]]);
  expect(service.setRequestMetadataKey).toHaveBeenCalledWith('analytics_visitor_id', '4711');
  expect(service.setIdentity).toHaveBeenCalledWith('4711');
  expect(service.openURL.mock.calls).toEqual([
    ['https://links.test/a', ...(isAndroid ? [{ newActivity: true }] : [])],
  ]);
});
