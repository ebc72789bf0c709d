import { remoteValues } from 'platform/remoteConfig/memory';
import { type Destination, decideLoad } from './decideLoad';
import { readUrlPolicy } from './readUrlPolicy';

const site = 'https://www.orvo.example';

beforeEach(() => {
  Object.assign(remoteValues, {
    allowed_hosts: ['orvo.example'],
    allowed_schemes: ['tel:', 'blob:'],
    denied_paths: ['/shop/*', '/watch'],
    denied_roi_paths: ['/vip'],
  });
});

test.each<[string, Destination]>([
  ['https://orvo.example/help', 'webView'],
  [`${site}/watch/live?then=/shop`, 'webView'],
  [`${site}/vip`, 'webView'],
  ['about:blank', 'webView'],
  [`${site}/app/signin/setup/complete`, 'webView'],
  [`${site}/app/tab/tv`, 'app'],
  [`${site}/apple-iphone`, 'webView'],
  // A page can create a PDF by itself. An iPhone shows it.
  [`blob:${site}/0b5fc1e2`, 'webView'],
  ['tel:08081570192', 'otherApp'],
  [`${site}/watch`, 'browser'],
  [`${site}/shopping`, 'browser'],
  ['https://notorvo.example/help', 'browser'],
  ['https://www.orvo.example@elsewhere.com/', 'browser'],
  ['https://elsewhere.com/app/tab/tv', 'browser'],
  ['mailto:help@orvo.example', 'browser'],
  ['javascript://www.orvo.example/%0Aalert(1)', 'browser'],
  ['no address', 'browser'],
])('%s opens in: %s', (url, destination) => {
  expect(decideLoad(url, readUrlPolicy('en-GB'))).toBe(destination);
});

test('in Ireland, blocks additional paths', () => {
  const decide = (path: string) => decideLoad(site + path, readUrlPolicy('en-IE'));
  expect(['/vip', '/watch', '/help'].map(decide)).toEqual(['browser', 'browser', 'webView']);
});
