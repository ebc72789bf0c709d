import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'design/text';
import { renderInSection } from 'testing/renderInSection';
import { ChipList, RadioList, SegmentedControl } from '.';

const ada = { title: 'Ada’s Phone ', value: 7 };

test.each([
  [
    'contains the name of the list and its title',
    { analyticsElement: 'device' },
    ada,
    'device-ada’s-phone',
  ],
  [
    'can be set by the option itself',
    { analyticsElement: 'device' },
    { ...ada, analyticsElement: 'own' },
    'own',
  ],
  ['is its title if the list has no name', {}, ada, 'ada’s-phone'],
  [
    'contains its index if its title is personal',
    { analyticsElement: 'device', isListItemPII: true },
    ada,
    'device-0',
  ],
])('the analytics name of an option %s', (_, list, option, element) => {
  const onValueChange = jest.fn();
  const { reported } = renderInSection(
    <RadioList
      {...list}
      accessibilityLabel="Device"
      data={[option]}
      onValueChange={onValueChange}
      testID="devices"
    />,
  );

  fireEvent.press(screen.getByRole('radio'));

  expect(onValueChange).toHaveBeenCalledWith(7);
  expect(reported).toEqual([element]);
});

test('a truncated list shows the selected option and the error', () => {
  const data = [1, 2, 3, 4, 5].map((value) => ({ title: `${value} GB`, value }));
  const error = { displayError: true, message: 'Choose another' };
  render(
    <RadioList
      accessibilityLabel="Data"
      data={data}
      selectedValue={2}
      error={error}
      truncateList
      testID="data"
    />,
  );

  expect(screen.getByTestId('data')).toHaveAccessibleName('Data');
  expect(screen.getAllByRole('radio')).toHaveLength(3);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('2 GB');
  expect(screen.getByTestId('data-error')).toHaveTextContent('Choose another');
});

test('a press on a chip calls back before the chip is selected', () => {
  const onPress = jest.fn(() => expect(screen.getByTestId('chip-All')).toBeChecked());
  render(
    <ChipList
      accessibilityLabel="Genre"
      items={[{ label: 'All' }, { label: 'Films' }]}
      onPress={onPress}
    />,
  );

  expect(screen.getByTestId('chips-list')).toHaveAccessibleName('Genre');
  fireEvent.press(screen.getByRole('radio', { name: 'Films' }));

  expect(onPress).toHaveBeenCalledWith(1);
  expect(screen.getByTestId('chip-Films')).toBeChecked();
  expect(screen.getByTestId('chip-All')).not.toBeChecked();
});

describe('segments', () => {
  const segments = ['Day', 'Week', 'Month'].map((name) => ({
    key: name,
    headingText: name,
    testID: name,
    analyticsElement: name,
    segmentView: <Text>View of the {name}</Text>,
  }));

  test('a press shows another view, and is tracked only if the selection changes', () => {
    const onSelectionChanged = jest.fn();
    const { reported } = renderInSection(
      <SegmentedControl segments={segments} onSelectionChanged={onSelectionChanged} />,
    );

    fireEvent.press(screen.getByTestId('Week'));
    fireEvent.press(screen.getByTestId('Week'));

    expect(screen.getByText('View of the Week')).toBeOnTheScreen();
    expect(onSelectionChanged.mock.calls).toEqual([[1]]);
    expect(reported).toEqual(['Week']);
  });

  test('selects the first segment if the selected one does not exist', () => {
    const { rerender } = render(<SegmentedControl segments={segments} initialIndex={3} />);
    expect(screen.getByText('View of the Day')).toBeOnTheScreen();

    fireEvent.press(screen.getByTestId('Month'));
    rerender(<SegmentedControl segments={segments.slice(0, 2)} />);
    expect(screen.getByText('View of the Day')).toBeOnTheScreen();
  });
});
