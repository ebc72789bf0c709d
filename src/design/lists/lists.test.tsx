import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'design/text';
import { renderInSection } from 'testing/renderInSection';
import { BasicCarousel, ShowAll, SimpleList } from '.';

test('a row and its checkbox select the same item', () => {
  const onSelect = jest.fn();
  const { reported } = renderInSection(
    <SimpleList
      data={[{ title: 'Printer' }]}
      onSelect={onSelect}
      selectable
      analyticsElement="device"
    />,
  );

  fireEvent.press(screen.getByTestId('list-item-na'));
  expect(screen.getByRole('checkbox', { name: 'Printer' })).toBeChecked();
  fireEvent.press(screen.getByTestId('list-item-na-checkbox'));

  expect(screen.getByRole('checkbox')).not.toBeChecked();
  expect(onSelect.mock.calls).toEqual([
    [true, 'na'],
    [false, 'na'],
  ]);
  expect(reported).toEqual(['device', 'device-unselected']);
});

test('a long press passes on the subtitle, or the title if there is no subtitle', () => {
  const onLongPress = jest.fn();
  const data = [
    { title: 'Version', subtitle: '10.0.0', itemId: 'version' },
    { title: 'Token', subtitle: '', itemId: 'token' },
  ];
  render(<SimpleList data={data} onLongPress={onLongPress} />);

  for (const row of screen.getAllByRole('button')) fireEvent(row, 'longPress');

  expect(onLongPress.mock.calls).toEqual([['10.0.0'], ['Token']]);
});

test('shows the hidden children after the chevron has turned', () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  render(
    <ShowAll onChange={onChange} testID="all">
      <Text>One</Text>
      <Text>Two</Text>
      <Text>Three</Text>
    </ShowAll>,
  );

  fireEvent.press(screen.getByRole('button', { name: 'Show all' }));
  expect(onChange).toHaveBeenCalledWith(true);
  expect(screen.queryByText('Three')).toBeNull();

  act(() => jest.advanceTimersByTime(150));
  expect(screen.getByText('Three')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Show less' })).toBeExpanded();
});

test.each([
  [300, 260, 1],
  [0, undefined, 0],
])('a carousel with a tile width of %i snaps every %p points', (tileWidth, interval, reports) => {
  const onScroll = jest.fn();
  render(
    <BasicCarousel
      items={[{ title: 'Offer' }]}
      renderItem={({ item }) => <Text>{item.accessibilityHint}</Text>}
      tileWidth={tileWidth}
      peekWidth={40}
      onScroll={onScroll}
    />,
  );
  const list = screen.getByTestId('carousel-flatlist');
  const size = { width: 300, height: 100 };
  fireEvent.scroll(list, {
    nativeEvent: { contentOffset: { x: 10, y: 0 }, contentSize: size, layoutMeasurement: size },
  });

  expect(screen.getByText('Item 1 of 1.')).toBeOnTheScreen();
  expect(list.props.snapToInterval).toBe(interval);
  expect(onScroll).toHaveBeenCalledTimes(reports);
});
