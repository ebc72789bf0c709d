import { measureGrid, toGridTiles } from './grid';

test.each([
  [1024, 1, 3, 992 / 3],
  [320, 1.3, 2, 144],
  [390, 2, 1, 358],
  [20, 1, 1, 0],
])(
  'a window of width %d with font scale %d has %d columns',
  (width, fontScale, columns, tileWidth) => {
    expect(measureGrid(width, fontScale)).toEqual({ columns, tileWidth });
  },
);

test('a tile needs an image and a heading, and can only be pressed if it has a link', () => {
  const media = [{ key: 'picture', asset: { url: '/tv.webp' } }];
  const follow = jest.fn();
  const tiles = toGridTiles(
    [
      { key: 'nameless', media },
      { key: 'blank', heading: 'Talk', media: [{ key: 'picture' }] },
      { key: 'still', heading: 'Mobile', media, cta: [{ key: 'open' }] },
      { key: 'linked', heading: 'TV', media, cta: [{ key: 'open', url: '/tv' }] },
    ],
    follow,
  );

  expect(tiles).toMatchObject([{ tileKey: 'still', onPress: undefined }, { tileKey: 'linked' }]);
  tiles[1]?.onPress?.();
  expect(follow).toHaveBeenCalledWith('/tv');
});
