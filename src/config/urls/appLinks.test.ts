import { parseNavigationUrl } from './appLinks';

const site = 'https://www.orvo.example/app/link';
const link = { navigator: undefined, data: {}, op: 'navigate' };

test.each([
  [
    'vedezozaz://HOME_NAVIGATOR/HOME_SCREEN?id=serviceInstanceId&from=constructor',
    {
      ...link,
      navigator: 'HOME_NAVIGATOR',
      screen: 'HOME_SCREEN',
      data: { id: 12, from: 'constructor' },
    },
  ],
  ['vedezozaz+push://SCREEN_KEY', { ...link, screen: 'SCREEN_KEY', op: 'push' }],
  [
    `${site}+replace/*/SCREEN_KEY?previousRoute=HOME_NAVIGATOR`,
    { ...link, screen: 'SCREEN_KEY', op: 'replace', data: { previousRoute: 'HOME_NAVIGATOR' } },
  ],
  [`${site}/NAV/SCREEN/extra`, { ...link, navigator: 'NAV', screen: 'SCREEN' }],
  [`${site.replace('www.', '')}/SCREEN`, { ...link, screen: 'SCREEN' }],
  [site, { ...link, screen: '' }],
  [`${site.replace('https', 'http')}/SCREEN`, undefined],
  ['https://www.orvo.example.elsewhere.example/app/link/SCREEN', undefined],
  ['https://www.orvo.example/bill', undefined],
  ['/app/link/SCREEN', undefined],
])('parses the app link %s', (url, expected) => {
  expect(parseNavigationUrl(url, { serviceInstanceId: 12 })).toEqual(expected);
});
