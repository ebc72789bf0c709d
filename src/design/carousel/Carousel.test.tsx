import { fireEvent, render, screen } from '@testing-library/react-native';
import { getScreenWidth } from 'design/theme';
import { FlatList } from 'react-native';
import { Carousel } from './Carousel';

const width = getScreenWidth();
const onChange = jest.fn();

const pages = (count: number) => (
  <Carousel
    data={Array.from({ length: count })}
    renderItem={() => null}
    onCurrentItemChange={onChange}
    showPrevNextButtons
  />
);

const press = (name: 'next' | 'previous') =>
  fireEvent.press(screen.getByRole('button', { name: `Navigate to ${name} slide` }));

function scrollThrough(...places: number[]) {
  for (const place of places) {
    fireEvent.scroll(screen.getByTestId('carousel-pages'), {
      nativeEvent: {
        contentOffset: { x: place * width, y: 0 },
        contentSize: { width: 3 * width, height: 100 },
        layoutMeasurement: { width, height: 100 },
      },
    });
  }
}

beforeEach(() => jest.clearAllMocks());

test('shows no footer for a single page', () => {
  render(pages(1));
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByTestId('indicator-dot-0')).toBeNull();
});

test('the buttons turn one page for each press, and stop at both ends', () => {
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex');
  render(pages(2));
  for (const button of ['previous', 'next', 'next'] as const) press(button);

  expect(scrollToIndex.mock.calls).toEqual([[{ index: 1, animated: true }]]);
  expect(screen.getAllByTestId('indicator-dot-1')).toHaveLength(2);
});

test('reports each page change with its cause, but not the pages that a button scrolls past', () => {
  render(pages(3));
  press('next');
  scrollThrough(0.1, 0.4, 0.9, 1);
  scrollThrough(1.3, 1.7, 2);
  press('previous');

  expect(onChange.mock.calls).toEqual([
    [0, 'tap'],
    [1, 'tap'],
    [2, 'swipe'],
    [1, 'tap'],
  ]);
});

test('a swipe interrupts the scroll that a button has started', () => {
  render(pages(3));
  press('next');
  scrollThrough(0.2, 0.4, 0.1, 0);
  expect(onChange).toHaveBeenLastCalledWith(0, 'swipe');
});

test('"previous" goes to the last page if pages were removed', () => {
  render(pages(4));
  for (const _ of [1, 2, 3]) press('next');
  screen.rerender(pages(2));
  press('previous');
  expect(onChange).toHaveBeenLastCalledWith(1, 'tap');
});
