import { getPodWithFallback, resolveProductKey } from './productKeys';

test.each([
  ['ORVO_LUMIRA_MOV_COMP_ROI', undefined, 'cinema'],
  ['SP_COMP_ALL', ['BUNDLED_RATE'], 'orvo-sports'],
  ['ZELT_UHD', undefined, 'uhd.zelt'],
  ['ORVO_LUMIRA_UHDR_DOLBY_ROI', undefined, ''],
  ['AMP_DISNEY_ROI', ['BUNDLED_RATE'], 'disney-plus.bundled'],
  ['AMP_DISNEY_PLUS_STANDARD_ROI', ['NO_BUNDLED_RATE'], 'disney-plus'],
  ['constructor', undefined, ''],
])('%s in the groups %j has the key "%s"', (code, groups, key) => {
  expect(resolveProductKey(code, groups)).toBe(key);
});

test('looks up the variant’s pod first, and reports only the last missing key', () => {
  const getPodByKey = jest.fn();
  getPodWithFallback({ basePath: 'hero', getPodByKey, productKey: 'uhd.zelt' });
  expect(getPodByKey.mock.calls).toEqual([
    ['zuviz3.hero.uhd.zelt', false],
    ['zuviz3.hero.uhd', false],
    ['my-orvo-tv.hero.uhd.zelt', false],
    ['my-orvo-tv.hero.uhd', true],
  ]);
});
