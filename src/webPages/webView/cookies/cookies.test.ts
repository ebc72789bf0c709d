import { setupStore } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { setUser } from 'core/store/userSlice';
import { defaultConsents, UserConsentTypes } from 'helpers/consents';
import { cookies } from 'platform/cookies';
import { jar } from 'platform/cookies/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { type CookieSwitches, chooseCookies } from './chooseCookies';
import { setWebViewCookies } from './setWebViewCookies';

const auth = 'izjgRQum43=A;__Secure-orvoCEsidat02=A;__Igtwos-tjrlDZufrsju68=I;';
const version = 'veDezoZazVersion=10.0.0;';
const page = 'https://www.orvo.example/help';
const pairs = () => [
  { key: '__Secure-token', value: 'hush' },
  { key: 'geo', value: 'GB' },
];

function choose(switches: CookieSwitches, user: Parameters<typeof setUser>[0] = {}) {
  const store = setupStore();
  store.dispatch(setUser(user));
  store.dispatch(
    setAuth({
      oAuth2Tokens: {
        accessToken: 'A',
        idToken: 'I',
        refreshToken: 'R',
        accessTokenExpirationDate: '',
      },
      tokens: { ssoToken: 'S', secureSsoToken: 'SS', profile: { tracking_id: 'T' } },
      gsmSessionId: 'G',
    }),
  );
  return chooseCookies(store.getState(), switches);
}

beforeEach(() => {
  jar.clear();
  jest.restoreAllMocks();
  Object.assign(remoteValues, {
    allowed_hosts: ['orvo.example'],
    enable_tracking_id_cookie: true,
    feature_flag_enable_webview_session_cookie: true,
    feature_flag_webview_cookie_promise_all_settled: true,
  });
});

test.each<[CookieSwitches, string]>([
  [{}, `${auth}geo=GB;${version}`],
  [{ includeMutationCookies: true }, `${auth}orvoCEsidsso01=SS;orvoSSO=S;geo=GB;${version}`],
  [{ includeGeoCookie: false, enableOrvoAssistant: true }, auth],
])('with %j, the first request has the cookies %s', (switches, header) => {
  expect(choose(switches).header).toBe(header);
});

test('stores the sales session only on request, and never sends it in the header', () => {
  const session = { key: '__Secure-orvoCEdtsid', value: 'G' };
  const { stored, header } = choose({ enableGsmSessionId: true });
  expect(stored).toContainEqual(session);
  expect(header).not.toContain(session.key);
  expect(choose({}).stored).not.toContainEqual(session);
});

test.each([true, false])(
  'sends the tracking id only with both consents: the second is %s',
  (isGiven) => {
    const consents = {
      ...defaultConsents,
      [UserConsentTypes.AdobeAnalytics]: true,
      [UserConsentTypes.AdobeTarget]: isGiven,
    };
    const { header } = choose({}, { consents, locale: 'en-IE' });
    expect(header).toBe(`${auth}geo=IE;${isGiven ? 'orvoCEsidtrk01=T;' : ''}${version}`);
  },
);

test('stores cookies for twelve hours, for all of the operator’s hosts and no others', async () => {
  await setWebViewCookies('https://elsewhere.com/', pairs, jest.fn());
  expect(jar.size).toBe(0);

  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-01-01T00:00Z'));
  await setWebViewCookies(page, pairs, jest.fn());
  const shared = { domain: '.orvo.example', path: '/', expires: '2026-01-01T12:00:00.000Z' };
  expect([...jar.values()]).toMatchObject([
    { ...shared, name: '__Secure-token', secure: true },
    { ...shared, name: 'geo', secure: true },
  ]);
});

test('reports a cookie that fails without its value, and still stores the others', async () => {
  const report = jest.fn();
  jest.spyOn(cookies.webView, 'set').mockRejectedValueOnce(new Error('Cannot keep hush'));
  await setWebViewCookies(page, pairs, report);

  expect([...jar.keys()]).toEqual(['geo']);
  expect(report).toHaveBeenCalledWith('app.webview.cookie.set.error', {
    message: 'Some cookies failed to set',
    failed: [{ name: '__Secure-token', domain: '.orvo.example', message: 'Cannot keep …' }],
  });
});
