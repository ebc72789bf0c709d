import type { PlatformOSType } from 'react-native';
import { getLogoMovement, type Place } from './getLogoMovement';

const header = { height: 60, logo: { width: 39, height: 24 } };
const place: Place = {
  os: 'web',
  screen: { width: 390, height: 844 },
  topInset: 47,
  barsHeight: 44,
};

test.each<[PlatformOSType, ReturnType<typeof getLogoMovement>]>([
  ['ios', { width: { start: 88, end: 39 }, top: { start: 211, end: 65 } }],
  ['android', { width: { start: 90, end: 39 }, top: { start: 223.5, end: 18 } }],
  ['web', { width: { start: 97, end: 39 }, top: { start: 175, end: 18 } }],
])('on %s, the logo moves into the header', (os, movement) => {
  expect(getLogoMovement({ ...place, os }, header)).toEqual(movement);
});
