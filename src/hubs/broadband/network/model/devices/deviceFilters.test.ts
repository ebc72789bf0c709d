import type { BroadbandDeviceType } from 'core/gateway/schema';
import { Device } from '..';
import {
  getDisplayText,
  getFilterLabels,
  isSelectedDeviceType,
  isTextInDeviceName,
} from './deviceFilters';

test.each([
  ['tv', 'Living Room TV', true],
  ['ZOË', 'Zo\\u00eb\\u2019s phone', true],
  ['', 'Printer', true],
  ['tv', 'Tablet', false],
])('"%s" in "%s": %s', (text, name, isFound) => {
  expect(isTextInDeviceName(text, new Device({ name }))).toBe(isFound);
});

test.each<[(BroadbandDeviceType | undefined)[], string[]]>([
  [
    ['TABLET', 'PHONE'],
    ['All', 'Phone', 'Tablet'],
  ],
  [
    ['LAPTOP', 'DESKTOP'],
    ['All', 'Computer'],
  ],
  [
    ['PRINTER', undefined, 'GAMES_CONSOLE'],
    ['All', 'Console', 'Other'],
  ],
])('%j give the chips %j, and each device falls under one besides "All"', (types, labels) => {
  const devices = types.map((type) => ({ type }));
  const chips = getFilterLabels(devices);
  expect(chips.map(({ label }) => label)).toEqual(labels);
  for (const device of devices) {
    expect(chips.filter((chip) => isSelectedDeviceType(chip, device))).toHaveLength(2);
  }
});

test('a caller’s own chips keep their order and their analytics', () => {
  const tv = { label: 'TV', analyticsElement: 'tv-chip' };
  const own = [tv, { label: 'Phone' }, { label: 'All' }];
  expect(getFilterLabels([{ type: 'TV' }], own)).toEqual([tv, { label: 'All' }]);
});

test('only a text of more than 30 characters is cut', () => {
  const thirty = 'x'.repeat(30);
  expect([getDisplayText(thirty), getDisplayText(`${thirty}y`)]).toEqual([thirty, `${thirty}...`]);
});
