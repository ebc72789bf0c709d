import { withLumiraMedia } from './contentHeader';
import { formatIrctParam } from './formatIrctParam';
import { chooseHeroKey, chooseLumiraMediaKey } from './heroKeys';

test.each<[Partial<Parameters<typeof chooseHeroKey>[0]>, string]>([
  [{}, 'tv_default'],
  [{ isROI: true }, 'tv_default_roi'],
  [{ isROI: true, location: 'broadbandScreen' }, 'bb_default'],
  [{ isROI: true, personalKey: 'sports' }, 'sports'],
  [{ personalKey: '' }, 'tv_default'],
  [{ isROI: true, personalKey: 'sports', userHasPreactiveLumira: true }, 'zelt_preactive'],
])('%j shows the hero %s', (facts, key) => {
  expect(chooseHeroKey({ location: 'tvScreen', userHasPreactiveLumira: false, ...facts })).toBe(
    key,
  );
});

test.each([
  ['pink', 'pink'],
  ['OCEAN_BLUE', 'white'],
  [null, 'white'],
])('a set in %s is shown in %s', (colour, shown) => {
  expect(chooseLumiraMediaKey(colour)).toBe(`zuviz3_zelt_content_header_${shown}`);
});

describe('the film of the set', () => {
  const film = { video: { url: 'green.mp4' } };
  const label = { label: { text: 'On its way' } };
  const getHeader = () => [{ content: [{ media_new: { image: [{}], video: [] } }, label] }];

  test('replaces the picture, and leaves the cached header alone', () => {
    const cached = getHeader();
    expect(withLumiraMedia(cached, [{ media: [{ video: film }] }])).toEqual([
      { content: [{ media_new: { image: [], video: [film] } }, label] },
    ]);
    expect(cached).toEqual(getHeader());
  });

  test('changes nothing when it or the header is missing', () => {
    expect(withLumiraMedia(getHeader(), [])).toEqual(getHeader());
    expect(withLumiraMedia([], [{ media: [{ video: film }] }])).toEqual([]);
  });
});

test.each([
  ['https://a.example/?irct=spring&x=1', 'https://a.example/?irct=home-spring&x=1'],
  ['https://a.example/?irct=a%20b&irct=c', 'https://a.example/?irct=home-a+b'],
  ['https://A.example?irct=', 'https://a.example/?irct='],
  ['/shop?irct=spring', '/shop?irct=spring'],
  ['', null],
])('the link "%s" is followed as %s', (link, followed) => {
  expect(formatIrctParam(link, 'home')).toBe(followed);
});
