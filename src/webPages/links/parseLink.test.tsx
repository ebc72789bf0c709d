import { findFocusedRoute } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import { buildSettings } from 'platform/buildSettings';
import { remoteValues } from 'platform/remoteConfig/memory';
import { recorder } from 'platform/simulation/recorder';
import { parseLink } from './createLinking';
import { getDeeplinkConfiguration } from './deeplinkConfiguration';

const site = 'https://www.orvo.example';
const settings = { ...buildSettings };

function open(url: string) {
  const state = parseLink(url, getDeeplinkConfiguration());
  const route = state && findFocusedRoute(state);
  return route && { name: route.name, params: route.params };
}

const webPage = (actionURL: string, title = 'Orvo', more = {}) => ({
  name: ScreenNames.DYNAMIC_WEBVIEW,
  params: { title, actionURL, ...more },
});

afterEach(() => {
  Object.assign(buildSettings, settings);
  delete remoteValues.allowed_hosts;
  delete remoteValues.deeplink_redirects;
  delete remoteValues.deeplink_url_exceptions;
});

test.each<[string, string, object?]>([
  ['vedezozaz://app/tab/mobile', ScreenNames.MOBILE_NAVIGATOR],
  ['https://orvo.example/app/tab/tv/', ScreenNames.TV_NAVIGATOR],
  [`${site}/app/vip?id=5#top`, ScreenNames.DYNAMIC_VIPREWARD_DEEPLINK, { id: '5' }],
  [
    `${site}/app/article?id=7&title=X`,
    ScreenNames.DYNAMIC_ARTICLE_DEEPLINK,
    { id: '7', title: 'X' },
  ],
  [`${site}/extendersetup`, ScreenNames.CORV_POD_ONBOARDING_NAVIGATOR],
  ['vedezozaz://setup', ScreenNames.CORV_POD_ONBOARDING_NAVIGATOR],
  [`${site}/app/esim/list-installable`, ScreenNames.ESIM_LIST_INSTALLABLE_SCREEN],
  [`${site}/app/esim/install/42`, ScreenNames.ESIM_INSTALL_ON_OTHER_DEVICE_SCREEN, { sid: '42' }],
  [
    `${site}/app/mobile/stashpot`,
    ScreenNames.STASHPOT_ROLL_DATA_MODAL,
    { fromDeeplink: 'fromDeeplink' },
  ],
  [
    `${site}/app/mobile/stashpot/?dcmp=mail`,
    ScreenNames.STASHPOT_ROLL_DATA_MODAL,
    { fromDeeplink: 'fromDeeplink', dcmp: 'mail' },
  ],
  ['vedezozaz://setup?dcmp=mail', ScreenNames.CORV_POD_ONBOARDING_NAVIGATOR, { dcmp: 'mail' }],
  [
    `${site}/app/pdp/MOV_COMP/Orvo%20Cinema`,
    ScreenNames.TV_PRODUCT_DESCRIPTION_SCREEN,
    { reference: 'MOV_COMP', pdpTitle: 'Orvo Cinema' },
  ],
  [
    `${site}/app/pdp/TV_KIDS/100%`,
    ScreenNames.TV_PRODUCT_DESCRIPTION_SCREEN,
    { reference: 'TV_KIDS', pdpTitle: '100%' },
  ],
])('%s opens %s', (...[url, name, params]) => {
  expect(open(url)).toEqual({ name, params });
});

test.each([
  ['/broadband/deals?q=a%20b#offers', webPage(`${site}/broadband/deals?q=a%20b#offers`)],
  ['/app/view/help?title=Help%20%26%20support', webPage(`${site}/help`, 'Help & support')],
  ['/help/app/view', webPage(`${site}/help/app/view`)],
  ['/help?title=x%26actionURL%3Delsewhere', webPage(`${site}/help`, 'x&actionURL=elsewhere')],
  ['/url?actionURL=elsewhere', webPage(`${site}/url?actionURL=elsewhere`)],
  [
    '/app/debug/view?url=https://test.example/a',
    webPage('https://test.example/a', 'Orvo', { isDebugMode: 'true' }),
  ],
])('%s opens in the web view', (path, page) => {
  expect(open(site + path)).toEqual(page);
});

const home = (params?: object) => ({ name: ScreenNames.HOME_NAVIGATOR, params });

test.each([
  ['/app/tab/home?screen=customerContentOffersDestinationScreen.screen', home()],
  ['/app/tab/home?%73creen=x&params=y&state=z&initial=false&pop=true&path=/', home()],
  ['/app/tab/home?toString=1&__proto__=2&dcmp=mail', home({ dcmp: 'mail' })],
  ['/app/tab/home??screen=x', home()],
  ['/app/tab/home? screen=x', home({ ' screen': 'x' })],
  ['/app/tab/home?dcmp=a+b%26c&dcmp=again&modal', home({ dcmp: 'a b&c', modal: '' })],
  ['/sms:80800?body=YES', webPage(`${site}/sms:80800?body=YES`)],
  ['/tel:09001234567', webPage(`${site}/tel:09001234567`)],
  ['/itms-services://?action=x', webPage(`${site}/itms-services://?action=x`)],
  ['/intent://scan/', webPage(`${site}/intent://scan/`)],
  ['/https://evil.test/', webPage(`${site}/https://evil.test/`)],
  ['/\\\\evil.test/', webPage(`${site}///evil.test/`)],
  ['/http://any.orvo.example:8080/help', webPage(`${site}/http://any.orvo.example:8080/help`)],
  ['/https://help.orvo.example/tv', webPage('https://help.orvo.example/tv')],
])('%s can neither control the navigators nor leave the operator’s pages', (path, place) => {
  remoteValues.allowed_hosts = '["orvo.example"]';
  expect(open(site + path)).toEqual(place);
});

test('opens pages outside the site only in developer builds', () => {
  buildSettings.DEEPLINK_ENV = 'prod';
  expect(open(`${site}/app/debug/view?url=https://test.example`)?.name).toBe('home.navigator');
  buildSettings.FEATURE_DEBUG_ENABLED = 'false';
  expect(open(`${site}/app/debug`)).toBeUndefined();
  expect(open(`${site}/app/debug/%76iew?actionURL=https://test.example`)).toBeUndefined();
});

test.each([`${site}/app/offers`, `${site}.evil.example/app/tab/tv`, `${site}/help/contact`])(
  '%s opens nothing',
  (url) => {
    remoteValues.deeplink_url_exceptions = '["/help/contact"]';
    expect(open(url)).toBeUndefined();
  },
);

test.each<[string, object, object | undefined]>([
  ['adds the original query to its own', {}, { id: '1', x: '1' }],
  ['may drop the query', { keepOriginalQueryParameters: false }, { id: '1' }],
  [
    'can match the whole path and query',
    { pathOrigin: 'app/old?x=1', matchQueryParameters: true },
    { id: '1', x: '1' },
  ],
  [
    'is skipped if the query does not match',
    { pathOrigin: '/app/old?x=1', matchQueryParameters: true },
    { id: '2', x: '1' },
  ],
])('a redirect %s', (_, rule, params) => {
  remoteValues.deeplink_redirects = JSON.stringify([
    { pathOrigin: '/app/old', targetPath: '/app/article?id=1', ...rule },
    { pathOrigin: '/app/old', targetPath: '/app/article?id=2' },
  ]);
  expect(open('vedezozaz://app/old?x=1')?.params).toEqual(params);
});

test.each([
  ['dev', 'https://orvo.test-links.example/branch-link/abc'],
  ['prod', 'https://links.orvo.example/branch-link/abc'],
])('in "%s", passes %s to the link service', (environment, link) => {
  buildSettings.BRANCH_DEEPLINK_ENV = environment;
  expect(open(`${site}/branch-link/abc`)).toBeUndefined();
  expect(recorder.read('linkService', 'open').at(-1)?.details).toBe(link);
});
