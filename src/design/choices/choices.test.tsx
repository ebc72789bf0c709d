import { fireEvent, render, screen } from '@testing-library/react-native';
import { renderInSection } from 'design/press/renderInSection';
import { Text } from 'design/text';
import { ChipList, RadioList, SegmentedControl } from '.';

const ada = { title: 'Ada’s Phone ', value: 7 };

test.each([
  ['after the list and its title', { analyticsElement: 'device' }, ada, 'device-ada’s-phone'],
  ['by its own name', { analyticsElement: 'device' }, { ...ada, analyticsElement: 'own' }, 'own'],
  ['by its title alone', {}, ada, 'ada’s-phone'],
  [
    'by its place, if it is personal',
    { analyticsElement: 'device', isListItemPII: true },
    ada,
    'device-0',
  ],
])('an option is reported %s', (_, list, option, element) => {
  const onValueChange = jest.fn();
  const { reported } = renderInSection(
    <RadioList {...list} data={[option]} onValueChange={onValueChange} testID="devices" />,
  );

  fireEvent.press(screen.getByRole('radio'));

  expect(onValueChange).toHaveBeenCalledWith(7);
  expect(reported).toEqual([element]);
});

test('a truncated list tells which option is chosen, and what is wrong', () => {
  const data = [1, 2, 3, 4, 5].map((value) => ({ title: `${value} GB`, value }));
  const error = { displayError: true, message: 'Choose another' };
  render(<RadioList data={data} selectedValue={2} error={error} truncateList testID="data" />);

  expect(screen.getAllByRole('radio')).toHaveLength(3);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('2 GB');
  expect(screen.getByTestId('data-error')).toHaveTextContent('Choose another');
});

test('a chip is passed on before it is shown as chosen', () => {
  const onPress = jest.fn(() => expect(screen.getByTestId('chip-All')).toBeChecked());
  render(<ChipList items={[{ label: 'All' }, { label: 'Films' }]} onPress={onPress} />);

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

  test('a press shows another view, and is reported only if it changes something', () => {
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

  test('a segment that does not exist, or no longer, gives way to the first', () => {
    const { rerender } = render(<SegmentedControl segments={segments} initialIndex={3} />);
    expect(screen.getByText('View of the Day')).toBeOnTheScreen();

    fireEvent.press(screen.getByTestId('Month'));
    rerender(<SegmentedControl segments={segments.slice(0, 2)} />);
    expect(screen.getByText('View of the Day')).toBeOnTheScreen();
  });
});
