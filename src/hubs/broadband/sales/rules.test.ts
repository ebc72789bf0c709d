import { formatSpeed, getSpeedSuffix } from './ireland/speedText';
import { getBBSwitchCarouselAccessibilityLabel } from './switching/getBBSwitchCarouselAccessibilityLabel';

test.each([
  ['999', 999, 'Megabits'],
  ['1000', 1, 'Gigabits'],
  [' 1250 Mb/s', 1.25, 'Gigabits'],
  ['74.5', 74, 'Megabits'],
  ['Up to 2000', undefined, 'Megabits'],
])('the Irish speed "%s" is %s %s per second', (text, figure, unit) => {
  expect([formatSpeed(text), getSpeedSuffix(text).accessibilityLabel]).toEqual([
    figure,
    `${unit} per second`,
  ]);
});

test.each([
  ['Pick a day', 'We do the rest.', 'Item 1 of 3. Pick a day. We do the rest.'],
  ['Done!', '', 'Item 1 of 3. Done!.'],
])('the label of a step has full stops: %s', (heading, body, label) => {
  expect(getBBSwitchCarouselAccessibilityLabel(0, 3, heading, body)).toBe(label);
});
