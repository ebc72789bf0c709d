import { scaleImage } from './scaleImage';
import { resolveTiles } from './sectionTiles';
import { getShopUrl } from './shopLinks';
import { withPathSuffix, withQuery } from './urls';

test.each([
  ['/tv', '/tv?a=b', '/tv/more'],
  ['/tv/?c=1', '/tv/?c=1&a=b', '/tv/more?c=1'],
  ['/tv#why?', '/tv?a=b#why?', '/tv/more#why?'],
])('adds a query and a path suffix to %s', (address, queried, continued) => {
  expect(withQuery(address, 'a=b')).toBe(queried);
  expect(withPathSuffix(address, '/more')).toBe(continued);
});

test('encodes the names in the query of a shop URL', () => {
  expect(getShopUrl('Set-up', 'a&b', 'PUCK:PRIMARY')).toBe(
    '/myorvo/tv/home-setup?scrollRef=PUCK:PRIMARY&irct=myorvo-app-native-vendra-level-one-a%26b',
  );
});

test.each([
  [1200, 600, 0, { width: 300, height: 150 }],
  [600, 1200, 0, { width: 240, height: 480 }],
  [300, 100, 24, { width: 72, height: 24 }],
  [0, 0, 24, { width: 0, height: 0 }],
])('scales a picture of %i by %i with a fixed height of %i', (width, height, fixed, drawn) => {
  expect(scaleImage({ width, height }, 300, fixed)).toEqual(drawn);
});

test('a single tile has a position only with forceList', () => {
  const tile = { analyticsElement: 'a' };
  const section = { sectionName: 's', trackingData: [tile] };
  expect(resolveTiles(section)).toEqual([{ key: 's', value: tile }]);
  expect(resolveTiles(section, true)).toEqual([{ key: 's', value: [tile] }]);
  expect(resolveTiles({ sectionName: 's', trackingData: [] }, true)).toEqual([]);
});
