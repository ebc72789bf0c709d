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
  ["zoë's", 'Zo\\u00eb\\u2019s phone', true],
  ['mum’s', "Mum's laptop", true],
  ['', 'Printer', true],
  ['printer ', 'Printer', true],
  ['tv', 'Tablet', false],
])('searching for "%s" finds "%s": %s', (text, name, isFound) => {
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
])(
  'the device types %j give the chips %j, and each device matches "All" and one other chip',
  (types, labels) => {
    const devices = types.map((type) => ({ type }));
    const chips = getFilterLabels(devices);
    expect(chips.map(({ label }) => label)).toEqual(labels);
    for (const device of devices) {
      expect(chips.filter((chip) => isSelectedDeviceType(chip, device))).toHaveLength(2);
    }
  },
);

test('custom chips keep their order and their analytics names', () => {
  const tv = { label: 'TV', analyticsElement: 'tv-chip' };
  const own = [tv, { label: 'Phone' }, { label: 'All' }];
  expect(getFilterLabels([{ type: 'TV' }], own)).toEqual([tv, { label: 'All' }]);
});

test('shortens only texts with more than 30 characters', () => {
  const thirty = 'x'.repeat(30);
  expect([getDisplayText(thirty), getDisplayText(`${thirty}y`)]).toEqual([thirty, `${thirty}...`]);
});
