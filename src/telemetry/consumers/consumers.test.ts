import { analytics } from 'platform/analytics';
import { audience } from 'platform/audience';
import { incomingAddresses } from 'platform/incomingAddresses';
import { remoteValues } from 'platform/remoteConfig/memory';
import { sessionReplay } from 'platform/sessionReplay';
import { recorder } from 'platform/simulation/recorder';
import { reportSurveyEvent, survey } from 'platform/survey/simulated';
import { signInTo } from 'testing/signInTo';
import type { Fields } from '../dataLayer/consumer';
import { createConsumers } from '../dataLayer/createConsumers';
import { createDataLayer } from '../dataLayer/createDataLayer';
import type { RedactionRules } from '../dataLayer/redactionRules';

const logger = { info: jest.fn(), warn: jest.fn(), error: jest.fn(), forceFlush: jest.fn() };
const settle = () => new Promise((resolve) => setTimeout(resolve));
const calls = (service: string) => recorder.read(service).map(({ what }) => what);
const sent = (service: string, what: string) =>
  recorder.read(service, what).map(({ details }) => details);

let dataLayer: ReturnType<typeof createDataLayer>;
let agrees: boolean;

const update = (newState: Fields) => dataLayer.emitSessionContextUpdate('update', 'test', newState);

function decide(consent: boolean) {
  agrees = consent;
  update({ sourcePointPermissions: { 'adobe-target': consent, amazon: false } });
}

function start(consent: boolean, rules: RedactionRules = {}) {
  agrees = consent;
  dataLayer = createDataLayer({ locale: 'en-IE', os: 'ios' });
  dataLayer.setConsumers(createConsumers(logger, rules, () => agrees));
  return settle();
}

beforeEach(() => {
  signInTo();
  remoteValues.feature_flag_enable_medallia = true;
  remoteValues.feature_flag_enable_zeotap = true;
});

afterEach(() => {
  dataLayer.setConsumers([]);
  recorder.clear();
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

test('sends no customer or location to any service without consent', async () => {
  await start(false);
  update({ customerTrackingId: 'niamh', namedUserId: 'push', hasTalk: true });
  dataLayer.emitEvent('app.hub.navigate', 'tv');
  dataLayer.emitEvent('app.interaction.click', 'tv');
  await settle();
  expect(['survey', 'audience', 'sessionReplay'].map(calls)).toEqual([
    ['stop'],
    ['start'],
    ['optOut', 'start'],
  ]);
});

test('surveys and audiences do not start while they are disabled, even with consent', async () => {
  remoteValues.feature_flag_enable_medallia = false;
  remoteValues.feature_flag_enable_zeotap = false;
  await start(true);
  dataLayer.emitEvent('app.hub.navigate', 'tv');
  expect(['survey', 'audience'].map(calls)).toEqual([['stop'], []]);
  expect(logger.warn.mock.lastCall[0].message).toBe('Zeotap initialisation-skipped warning');
});

test('logs services that fail to start, and still reports each screen to the others', async () => {
  jest.spyOn(survey, 'start').mockRejectedValue(new Error('No token'));
  jest.spyOn(audience, 'start').mockResolvedValue({ status: 'ERROR' });
  jest.spyOn(sessionReplay, 'start').mockImplementation(() => {
    throw new Error('Not linked');
  });
  await start(true);
  dataLayer.emitEvent('app.hub.navigate', 'tv');

  expect(logger.error.mock.calls.map(([{ message }]) => message).sort()).toEqual([
    'Contentsquare initialisation error',
    'Medallia init-medallia No token',
    'Zeotap initialisation error',
  ]);
  expect(calls('sessionReplay')).not.toContain('sendScreenView');
  expect(sent('crashReports', 'log')).toEqual(['app.hub.navigate in tv']);
});

describe('surveys', () => {
  test('start once, and receive the current screen', async () => {
    await start(true);
    update({ customerTrackingId: 'niamh' });
    dataLayer.emitEvent('app.hub.navigate', 'tv', { trackingData: { environment: 'live' } });
    dataLayer.emitEvent('app.screen.navigate', 'bill');
    expect(sent('survey', 'start')).toHaveLength(1);
    expect(sent('survey', 'setCustomParameters')).toEqual([
      {
        customerId: 'niamh',
        screenName: 'zuviz3:tv:tv',
        loginType: 'logged_in',
        environment: 'live',
      },
      {
        customerId: 'niamh',
        screenName: 'zuviz3:tv:bill',
        loginType: 'logged_in',
        environment: 'dev',
      },
    ]);
  });

  test('are stopped if the customer withdraws consent while they are starting', async () => {
    const starting = start(true);
    decide(false);
    await starting;
    expect(calls('survey')).toEqual(['start', 'stop', 'stop']);
  });

  test('are reported as screens and presses, and logged with the current customer’s id', async () => {
    const views = jest.spyOn(analytics, 'trackState');
    const presses = jest.spyOn(analytics, 'trackAction');
    await start(true);
    update({ customerTrackingId: 'niamh' });
    dataLayer.emitEvent('app.screen.navigate', 'bill', { trackingData: { element: 'old' } });
    reportSurveyEvent('onIntercept', { name: 'onInterceptDisplayed' });
    reportSurveyEvent('onIntercept', { name: 'onInterceptAccepted' });
    reportSurveyEvent('onForm', { name: 'onFormDisplayed' });
    reportSurveyEvent('onFeedback', { name: 'onFeedbackSubmitted' });

    const [invitation, form] = ['bill-provide-your-feedback', 'webview-medallia-survey'];
    const view = { type: 'view', dateTime: expect.any(String) };
    expect(views.mock.calls).toEqual([
      ['state', { ...view, breadcrumb0: 'bill', breadcrumb1: invitation, screenName: invitation }],
      ['state', { ...view, breadcrumb0: invitation, breadcrumb1: form, screenName: form }],
    ]);
    expect(presses.mock.calls).toMatchObject([
      ['press', { type: 'press', screenName: invitation, element: 'provide-your-feedback' }],
      ['press', { breadcrumb0: form, element: 'submit', medalliauuid: '' }],
    ]);
    expect(logger.info.mock.lastCall[0]).toMatchObject({
      message: `Medallia ${form} app.medallia.form-submitted`,
      custom: { customerTrackingId: 'niamh' },
    });
  });
});

describe('the audience service', () => {
  test('receives the consents and then the identities, once both ids are known', async () => {
    await start(true);
    recorder.clear();
    decide(true);
    update({ customerTrackingId: 'niamh' });
    update({ namedUserId: 'push' });
    await settle();
    expect(calls('audience')).toEqual(['setConsent', 'setUserIdentities']);
    expect(Object.keys(sent('audience', 'setConsent')[0] ?? {})).toHaveLength(12);
    expect(sent('audience', 'setUserIdentities')[0]).toMatchObject({
      tracking_id: 'niamh',
      named_user_id: 'push',
      device: '',
      adobeTargetVendorConsent: 'true',
      amazonVendorConsent: 'false',
      xandrVendorConsent: '',
    });
  });

  test('receives no identities while the consents are redacted', async () => {
    await start(true, { sessionContext: ['sourcePointPermissions'] });
    recorder.clear();
    decide(true);
    update({ customerTrackingId: 'niamh', namedUserId: 'push' });
    await settle();
    expect(calls('audience')).toEqual([]);
  });

  test('receives presses, and all pages except web views', async () => {
    await start(true);
    for (const page of ['bill', 'webview-help', ''])
      dataLayer.emitEvent('app.screen.navigate', page);
    dataLayer.emitEvent('app.interaction.click', 'bill', { analyticsElement: 'pay' });
    dataLayer.emitEvent('app.interaction.click', 'bill');
    expect(sent('audience', 'setPageProperties')).toMatchObject([
      { screenname_with_country: 'ie:vedezozaz:bill' },
    ]);
    expect(sent('audience', 'setEventProperties')).toMatchObject([
      { properties: { app_link_name: 'press.pay' } },
      { properties: { app_link_name: 'unidentified.button' } },
    ]);
  });
});

describe('session replay', () => {
  test('applies a change of consent immediately, and then sends all variables', async () => {
    await start(false);
    update({ hasOrvoBrio: true, hasTv: true });
    decide(true);
    decide(false);
    update({ vipTier: 'Gold' });
    expect(sent('sessionReplay', 'sendVariable')).toEqual([
      { key: 'Environment', value: 'Production' },
      { key: 'Location', value: 'en-IE' },
      { key: 'orvoBrio', value: 'true' },
    ]);
    expect(calls('sessionReplay').at(-1)).toBe('optOut');
  });

  test.each([
    ['app.hub.navigate', 'tv', 'main', ['tv-main']],
    ['app.hub.navigate', 'tv', undefined, ['tv']],
    ['app.screen.navigate', 'bill', 'main', ['bill']],
    ['app.screen.navigate', 'bill', 'embeddedWebView-help', []],
    ['app.interaction.click', 'bill', undefined, []],
  ])('reports %s at %s with the screen %s as %j', async (action, location, screen, views) => {
    await start(true);
    dataLayer.emitEvent(action, location, { screen });
    expect(sent('sessionReplay', 'sendScreenView')).toEqual(views);
  });

  test('receives incoming links, except the response from the sign-in page', async () => {
    await start(true);
    await incomingAddresses.send('vedezozaz://oauth2?code=secret');
    await incomingAddresses.send('vedezozaz://app/tv');
    await settle();
    expect(sent('sessionReplay', 'handleUrl')).toEqual(['vedezozaz://app/tv']);
  });
});

test('crash reports contain the session context and the latest events', async () => {
  await start(false);
  update({ customerTrackingId: 'niamh' });
  update({ experiments: [], platformCarrier: undefined });
  dataLayer.emitEvent('app.screen.navigate', 'bill');
  expect(sent('crashReports', 'setUserId')).toEqual(['niamh']);
  expect(sent('crashReports', 'setAttributes').at(-1)).toStrictEqual({ experiments: '[]' });
  expect(sent('crashReports', 'log')).toEqual(['app.screen.navigate in bill']);
});
