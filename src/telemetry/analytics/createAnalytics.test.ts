import { setupStore } from 'core/store';
import { setUser, updateConsent } from 'core/store/userSlice';
import { analytics as service } from 'platform/analytics';
import { changeAppState } from 'platform/appState/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { recorder } from 'platform/simulation/recorder';
import { createAnalytics } from './createAnalytics';
import { TrackingData, updateTrackingData } from './TrackingData';
import type { Analytics } from './useAnalytics';
import { initialUserData } from './userData';

const recorded = (what: string) => recorder.read('analytics', what).map(({ details }) => details);

function start({ consent = true as boolean | null, events = true, queue = true } = {}) {
  remoteValues.feature_flag_enable_aep_edge_event = String(events);
  remoteValues.feature_flag_enable_aep_experiment_queue = String(queue);
  // Let the service accept everything, so that the tests only check the app's own rules.
  service.setCollectConsent('y');
  service.setPrivacyStatus('opt-in');
  recorder.clear();
  TrackingData.reset();

  const store = setupStore();
  store.dispatch(updateConsent({ 'adobe-analytics': consent }));
  store.dispatch(setUser({ optimizelyId: 'user-7' }));
  const emitEvent = jest.fn();
  return { ...createAnalytics({ getState: store.getState, emitEvent }), emitEvent };
}

function visit(analytics: Analytics) {
  analytics.trackLogin('login', 'gb');
  analytics.trackExperiment({ experimentName: 'hero', decision: 'on' });
  analytics.trackHub('home', 'main', { tiles: [] });
  analytics.trackPress('tab-bar', 'tv');
  analytics.trackBasket('quote_create');
  analytics.trackModifyBasket({});
  analytics.trackAepBasket('basket.add');
  analytics.updateUser({});
  analytics.trackError('error', 'error-screen');
  analytics.trackLogout();
}

describe('sends to the service', () => {
  const named = (...names: string[]) => names.map((name) => ({ name }));

  test('everything, with consent', () => {
    visit(start());
    expect(recorded('state')).toMatchObject(named('state', 'quote_create'));
    expect(recorded('action')).toMatchObject(
      named('experiment', 'press', 'modify_basket', 'profile'),
    );
    expect(recorded('experienceEvent')).toMatchObject(
      'login page.view partial.view experiment click basket.add error logout'
        .split(' ')
        .map((eventType) => ({ eventType })),
    );
  });

  test('no experience events while they are disabled', () => {
    visit(start({ events: false }));
    expect(recorded('action')).toHaveLength(4);
    expect(recorded('experienceEvent')).toEqual([]);
  });

  test.each([false, null])(
    'nothing with consent %s, but still emits a data-layer event',
    (consent) => {
      const analytics = start({ consent });
      visit(analytics);
      expect(recorder.read('analytics')).toEqual([]);
      expect(analytics.emitEvent).toHaveBeenCalledTimes(1);
    },
  );

  test('nothing after an opt-out', () => {
    const analytics = start();
    analytics.enableAnalytics(false);
    visit(analytics);
    expect(recorder.read('analytics')).toEqual([{ what: 'privacyStatus', details: 'opt-out' }]);
  });
});

describe('views', () => {
  test('a hub view contains the hub’s tiles and experiments', () => {
    const { trackHub, emitEvent } = start();
    const devices = [{ analyticsElement: 'laptop' }, { analyticsPosition: 0 }];
    const options = {
      tiles: [
        { key: 'hero', value: { analyticsElement: 'default', analyticsPosition: 3 } },
        { key: 'nothing' },
        { key: 'devices', value: devices },
      ],
      experimentEligibility: { hero: 'true', deals: 'false' },
    };
    trackHub('broadband', 'main', options, { from: 'tab' });

    const tiles = {
      'tile.0': 'broadband:hero:default',
      'tile.1': 'broadband:devices:p1:laptop',
      'tile.2': 'broadband:devices:p0:<untitled>',
    };
    expect(recorded('state')).toMatchObject([
      { context: { ...tiles, url: '', experimentEligibility: 'hero:true|deals:false' } },
    ]);
    expect(emitEvent).toHaveBeenCalledWith('app.hub.navigate', 'broadband', {
      from: 'tab',
      tiles,
      screen: 'main',
      trackingData: TrackingData,
    });
  });

  test('each view contains the breadcrumbs at that time', () => {
    const { trackHub, trackScreen, trackError, emitEvent } = start();
    trackHub('home', 'main');
    trackScreen('product-settings', { url: '/help' });
    trackError('error', 'error-screen');

    expect(recorded('state')[1]).toEqual({
      name: 'state',
      context: {
        type: 'view',
        dateTime: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/),
        veDezoZazV3: 'true',
        hubName: 'home',
        screenName: 'product-settings',
        breadcrumb0: 'home',
        breadcrumb1: 'product-settings',
        connectionType: '',
        connected: '',
        loginType: 'logged_out',
        customerId: '',
        territory: '',
        appBuildNumber: '42',
        appVersion: '10.0.0',
        operatingSystem: 'Apple iPhone 16',
        operatingSystemVersion: '18.1',
        environment: 'dev',
        url: '/help',
      },
    });
    expect(emitEvent).toHaveBeenLastCalledWith(
      'app.screen.navigate',
      'product-settings./help',
      expect.objectContaining({ previousScreen: 'home' }),
    );
    expect(TrackingData).toMatchObject({ hubName: 'home', breadcrumb0: 'error-screen' });
  });

  test.each([
    ['vedezozaz://tv?dcmp=spring', 'vedezozaz://tv?dcmp=spring', 'spring'],
    ['tv?dcmp=spring', 'unknown - tv?dcmp=spring', ''],
  ])('reports the link %s', (link, url, dcmp) => {
    start().trackAnalyticsDeeplink(link);
    expect(recorded('state')).toMatchObject([{ context: { screenName: 'deeplink', url, dcmp } }]);
    expect(recorded('experienceEvent')).toMatchObject([
      { _quelvar: { page: { trafficSource: 'Deeplink' }, marketing: { externalCampaign: dcmp } } },
    ]);
  });
});

test('a press reports its own element, even if the extra data contains another one', () => {
  start().trackPress('offers:p2', 'cinema', { element: 'other', url: '/cinema' });
  expect(recorded('action')).toMatchObject([
    { context: { section: 'offers:p2', element: 'cinema' } },
  ]);
  const click = { text: 'cinema', location: 'offers:p2', url: '/cinema', description: 'button' };
  expect(recorded('experienceEvent')).toMatchObject([{ _quelvar: { click } }]);
});

describe('exposures', () => {
  const pageView = { eventType: 'page.view' };
  const exposed = (...decisions: string[]) => ({
    _quelvar: {
      experiment: {
        optimizelyAgent: decisions.map((experimentVariant) => ({
          experimentVariant,
          userId: 'user-7',
        })),
      },
    },
  });

  test('are sent with the next page view, each with its first decision', () => {
    const { trackExperiment, trackScreen } = start();
    trackExperiment({ experimentName: 'hero', decision: 'first' });
    trackExperiment({ experimentName: 'hero', decision: 'second' });
    trackExperiment({ experimentName: 'undecided' });
    trackExperiment({ experimentName: 'own', decision: 'unqueued' }, false);
    trackExperiment({ experimentName: 'deals', decision: 'on' });
    trackScreen('one');
    trackScreen('two');
    expect(recorded('experienceEvent')).toMatchObject([pageView, exposed('first', 'on'), pageView]);
  });

  test('are sent immediately if the queue is disabled', () => {
    start({ queue: false }).trackExperiment({ experimentName: 'hero', decision: 'on' });
    expect(recorded('experienceEvent')).toMatchObject([exposed('on')]);
  });

  test.each([
    ['after five seconds', () => jest.advanceTimersByTime(5000)],
    ['when the customer leaves the app', () => changeAppState(false)],
  ])('are sent without a page view %s', (_, pass) => {
    jest.useFakeTimers();
    start().trackExperiment({ experimentName: 'hero', decision: 'on' });
    pass();
    expect(recorded('experienceEvent')).toMatchObject([exposed('on')]);
    changeAppState(true);
    jest.useRealTimers();
  });

  test('stay in the queue when others are sent, until they are cleared', () => {
    const { trackExperiment, trackAepExperiments, trackScreen, clearAepExperimentQueue } = start();
    trackExperiment({ experimentName: 'hero', decision: 'on' });
    trackExperiment({ experimentName: 'deals', decision: 'queued' });
    trackAepExperiments([{ name: 'hero' }, { name: 'deals', decision: 'own' }]);
    trackScreen('one');
    trackExperiment({ experimentName: 'hero', decision: 'on' });
    clearAepExperimentQueue();
    trackScreen('two');
    expect(recorded('experienceEvent')).toMatchObject([
      exposed('own'),
      pageView,
      exposed('on'),
      pageView,
    ]);
  });
});

test('the sign-out is the last event that contains the customer’s data', () => {
  const { updateEdgeEventUserData, trackLogout, trackScreen } = start();
  updateTrackingData('token', 'tracking-amara');
  updateEdgeEventUserData({ ...initialUserData, vipStatus: 'Gold' });
  trackLogout();
  trackScreen('login');

  const by = (customerID: string, vipStatus: string) => ({
    _quelvar: { user: { identities: { customerID }, vipStatus, loginType: 'logged_out' } },
  });
  expect(recorded('experienceEvent')).toMatchObject([by('tracking-amara', 'Gold'), by('', '')]);
});
