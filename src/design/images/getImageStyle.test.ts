import { getImageStyle } from './getImageStyle';

test.each([
  ['a height makes a circle', { height: 48 }, { rounded: true }, { height: 48, borderRadius: 24 }],
  [
    'a height in percent takes half of the width',
    { height: '50%', width: 60 },
    { rounded: true },
    { height: '50%', borderRadius: 30 },
  ],
  ['no height, no circle', {}, { rounded: true, aspectRatio: 1.6 }, { aspectRatio: 1.6 }],
  ['a height outranks the aspect ratio', { height: 48 }, { aspectRatio: 1.6 }, { height: 48 }],
  [
    "the box's corners, when wanted",
    { height: 48, borderRadius: 4 },
    { applyBorderRadiusStyle: true },
    { height: 48, borderRadius: 4 },
  ],
  ["the box's corners stay its own", { height: 48, borderRadius: 4 }, {}, { height: 48 }],
] as const)('%s', (_, box, options, style) => {
  expect(getImageStyle(box, options)).toEqual(style);
});
