import { getImageStyle } from './getImageStyle';

test.each([
  [
    'a rounded picture with a height is a circle',
    { height: 48 },
    { rounded: true },
    { height: 48, borderRadius: 24 },
  ],
  [
    'a height in percent uses half of the width as the radius',
    { height: '50%', width: 60 },
    { rounded: true },
    { height: '50%', borderRadius: 30 },
  ],
  [
    'a rounded picture without a height is not a circle',
    {},
    { rounded: true, aspectRatio: 1.6 },
    { aspectRatio: 1.6 },
  ],
  [
    'a height takes precedence over the aspect ratio',
    { height: 48 },
    { aspectRatio: 1.6 },
    { height: 48 },
  ],
  [
    'applies the border radius of the box on request',
    { height: 48, borderRadius: 4 },
    { applyBorderRadiusStyle: true },
    { height: 48, borderRadius: 4 },
  ],
  [
    'ignores the border radius of the box by default',
    { height: 48, borderRadius: 4 },
    {},
    { height: 48 },
  ],
] as const)('%s', (_, box, options, style) => {
  expect(getImageStyle(box, options)).toEqual(style);
});
