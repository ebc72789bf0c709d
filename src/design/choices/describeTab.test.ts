import { describeTab } from './describeTab';

const first = { heading: 'Devices', position: 1, count: 3, isSelected: false };
const second = { heading: 'Profiles', position: 2, count: 3, isSelected: true };

test.each([
  ['ios', first, 'tab 1 of 3', 'Devices, Double-tap to make a selection'],
  ['ios', second, 'Selected, tab 2 of 3', 'Profiles'],
  ['android', first, 'Devices', '1 of 3'],
  ['android', second, 'Selected, Profiles', '2 of 3'],
] as const)(
  'describes a tab for screen readers on %s',
  (platform, tab, accessibilityLabel, accessibilityHint) => {
    expect(describeTab(platform, tab)).toEqual({ accessibilityLabel, accessibilityHint });
  },
);

test('describes a tab by its name and state in browsers', () => {
  expect(describeTab('web', second)).toEqual({
    accessibilityLabel: 'Profiles',
    accessibilityState: { selected: true },
  });
});
