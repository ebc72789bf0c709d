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
])('with %j, chooses the hero %s', (facts, key) => {
  expect(chooseHeroKey({ location: 'tvScreen', userHasPreactiveLumira: false, ...facts })).toBe(
    key,
  );
});

test.each([
  ['pink', 'pink'],
  ['OCEAN_BLUE', 'white'],
  [null, 'white'],
])('for a set in the colour %s, shows the video in %s', (colour, shown) => {
  expect(chooseLumiraMediaKey(colour)).toBe(`zuviz3_zelt_content_header_${shown}`);
});

describe('the video of the Lumira set', () => {
  const film = { video: { url: 'green.mp4' } };
  const label = { label: { text: 'On its way' } };
  const getHeader = () => [{ content: [{ media_new: { image: [{}], video: [] } }, label] }];

  test('replaces the image without changing the cached header', () => {
    const cached = getHeader();
    expect(withLumiraMedia(cached, [{ media: [{ video: film }] }])).toEqual([
      { content: [{ media_new: { image: [], video: [film] } }, label] },
    ]);
    expect(cached).toEqual(getHeader());
  });

  test('changes nothing if the video or the header is missing', () => {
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
])('converts the link "%s" to %s', (link, followed) => {
  expect(formatIrctParam(link, 'home')).toBe(followed);
});
