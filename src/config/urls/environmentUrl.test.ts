import { buildSettings } from 'platform/buildSettings';
import { environmentUrl, externalLinkUrls } from './environmentUrl';

Object.assign(buildSettings, {
  ORVO_CONTENT_BASE_URL: 'https://site',
  TEST_PAGES_ORIGIN: 'https://test',
  HUB_PAGES_ORIGIN: 'https://hub',
  IDENTITY_PAGES_ORIGIN: 'https://identity/demo',
  MOBILE_SETTINGS_ORIGIN: 'https://test/productsettings/mobile',
  STASHPOT_REWARDS_URL: 'https://rewards/',
});

const sim = '/sim/%%simIndex%%/plan-data-settings';
const signUp = '/serviceSignup/accountmanagement/new';
const rewards = 'https://rewards/';

test.each<[environment: string, url: string, expected: string]>([
  ['production', '/bill', 'https://site/bill'],
  ['production', 'bill', 'https://site/bill'],
  ['production', sim, 'https://site/sim/0%2F1/plan-data-settings'],
  ['production', 'https://www.orvo.example/bill', 'https://www.orvo.example/bill'],
  ['production', 'mailto:help@orvo.example', 'mailto:help@orvo.example'],
  ['production', 'javascript:alert(1)', 'https://site/javascript:alert(1)'],
  ['production', '//elsewhere.example', 'https://site//elsewhere.example'],
  ['production', 'http://site/bill', 'https://site/bill'],
  ['production', 'site/bill', 'https://site/bill'],
  ['production', 'http://site.elsewhere.example/a', 'http://site.elsewhere.example/a'],

  ['dev', '/bill', 'https://test/bill'],
  ['dev', 'bill', 'https://site/bill'],
  ['dev', '/bill?unheard=of', 'https://site/bill?unheard=of'],
  ['dev', sim, 'https://test/productsettings/mobile/sim/0%2F1/plan-data-settings'],
  ['dev', 'https://www.orvo.example/bill', 'https://test/bill'],
  ['dev', 'https://www.orvo.example/hub/tv?dcmp=push', 'https://hub/hub/tv'],
  ['dev', 'https://elsewhere.example/a?dcmp=push', 'https://elsewhere.example/a?dcmp=push'],
  ['dev', 'https://no address/bill', 'https://no address/bill'],
  ['dev', '/protect/welcome?a=b', 'https://test/protect/welcome?a=b'],
  ['dev', signUp, `https://identity/demo${signUp}`],
  ['dev', `https://identity/demo${signUp}`, `https://identity/demo${signUp}`],
  ['dev', '.elsewhere.example/protect', 'https://test/.elsewhere.example/protect'],
  ['dev', 'vedezozaz://HOME_NAVIGATOR/protect', 'vedezozaz://HOME_NAVIGATOR/protect'],
  ['dev', rewards, rewards],

  ['preview', '/tv/tallis', 'https://test/tv/tallis'],
  ['qa', '/tv/tallis', 'https://site/tv/tallis'],
  ['fennick', '/bill/lumira', 'https://test/bill/lumira'],
  ['prod', '/bill', 'https://site/bill'],
  ['unheard of', '/bill', 'https://site/bill'],
])('in the environment "%s", %s becomes %s', (environment, url, expected) => {
  buildSettings.ORVO_CONTENT_ENV = environment;
  expect(environmentUrl(url, { simIndex: '0/1' })).toBe(expected);
});

test.each([
  'www.site.example/bill',
  'Site.example/bill',
  'http://site.example/bill',
  'https://www.site.example/bill',
])('completes the address %s', (url) => {
  buildSettings.ORVO_CONTENT_ENV = 'production';
  buildSettings.ORVO_CONTENT_BASE_URL = 'https://www.site.example';
  expect(environmentUrl(url)).toBe('https://www.site.example/bill');
});

test('returns the original address on request, and undefined without an address', () => {
  expect(environmentUrl(sim, { simIndex: 1 }, true)).toBe(sim);
  expect(environmentUrl(undefined)).toBeUndefined();
  expect(externalLinkUrls.seeStashpotRewards).toBe(rewards);
});
