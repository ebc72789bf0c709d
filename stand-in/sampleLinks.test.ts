import { parseNavigationUrl } from 'config/urls';
import { resolveProductKey } from 'shop/catalogue/productKeys';
import { RECOMMENDATION_CONTEXT } from 'shop/recommendation/recommendationContexts';
import { checkForNativeDeeplinkPath } from 'webPages/links/linkChecks';
import { readLibrary } from './content/createContent';
import { createStandIn } from './createStandIn';
import { createPersonas } from './personas';
import { listRecommendations } from './shop/recommendations';
import { here, readAddress } from './site/addresses';
import { findStep } from './site/createSite';

const recommendations = createPersonas()
  .list()
  .flatMap((customer) =>
    Object.values(RECOMMENDATION_CONTEXT).flatMap((place) => listRecommendations(customer, place)),
  );
const library = JSON.stringify([readLibrary('en-gb'), readLibrary('en-ie'), recommendations]);

const findAll = (pattern: RegExp, text: string) => [
  ...new Set(Array.from(text.matchAll(pattern), ([, found = '']) => found)),
];

const appLinks = findAll(/"(vedezozaz[^"]*)"/g, library).flatMap(
  (link) => parseNavigationUrl(link) ?? [],
);

/**
 * Signs in as Amara and follows every link, starting from the pages that the content library links
 * to.
 */
async function crawl() {
  const standIn = createStandIn();
  const headers = { cookie: `izjgRQum43=${standIn.sessions.issue('amara').accessToken}` };
  const named = [
    ...findAll(/["(](https:\/\/[^")]+)/g, library),
    ...findAll(/"url":"(\/(?!stand-in)[^"]*)"/g, library),
    ...appLinks.flatMap(({ data }) => (data.url ? String(data.url) : [])),
  ];
  const paths = new Set(named.map(here));
  const dead: string[] = [];
  const placesInApp: URL[] = [];

  for (const path of paths) {
    const request = new Request(`http://here${path}`, { headers });
    const url = readAddress(request);
    if (checkForNativeDeeplinkPath(url.pathname)) {
      placesInApp.push(url);
      continue;
    }
    const response = await standIn.respond(request);
    if (response.status >= 400 || !findStep('GET', url)) dead.push(url.href);
    for (const next of findAll(/<a [^>]*href="(\/[^"]+)"/g, await response.text())) paths.add(next);
  }
  return { paths, dead, placesInApp };
}

test('every page that the sample content links to exists', async () => {
  const { paths, dead } = await crawl();
  expect(paths).toContain(here('/help/accessibility'));
  expect(dead).toEqual([]);
});

test('every article, journey and campaign that the sample content links to exists', async () => {
  const ids = (await crawl()).placesInApp.flatMap((url) => url.searchParams.get('id') ?? []);
  const published = findAll(/"(?:orvo_article|journey|campaign)_id":"([^"]+)"/g, library);
  expect(ids).not.toEqual([]);
  expect(published).toEqual(expect.arrayContaining(ids));
});

test('every TV product that the sample content links to has a page in the app', async () => {
  const codes = (await crawl()).placesInApp.flatMap(
    ({ pathname }) => /^\/app\/pdp\/([^/]+)/.exec(pathname)?.[1] ?? [],
  );
  expect(codes).toContain('ZELT_SP_COMP_ALL');
  expect(codes.filter((code) => !resolveProductKey(code))).toEqual([]);
});

test('every pod that the sample content links to exists', () => {
  const wanted = appLinks.flatMap(({ data: { pageVariant, pod } }) =>
    pageVariant && pod ? `${pageVariant}${pod}` : [],
  );
  expect(wanted).not.toEqual([]);
  expect(findAll(/"key":"([^"]+)"/g, library)).toEqual(expect.arrayContaining(wanted));
});
