import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList, Text, TextInput } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { DismissibleCarousel } from './DismissibleCarousel';

/** Renders a carousel with one tile for each letter, and a text field that changes the letters. */
function Letters({ first, tileWidth }: { first: string; tileWidth?: number }) {
  const [letters, setLetters] = useState(first);
  return (
    <>
      <TextInput onChangeText={setLetters} testID="letters" />
      <DismissibleCarousel
        items={[...letters].map((id) => ({ id }))}
        renderItem={({ item }) => <Text testID="tile">{item.id}</Text>}
        tileWidth={tileWidth}
      />
    </>
  );
}

function change(letters: string) {
  fireEvent.changeText(screen.getByTestId('letters'), letters);
  act(() => jest.advanceTimersByTime(1));
}

const getPlaces = () =>
  screen
    .getAllByTestId(/tile$/, { includeHiddenElements: true })
    .map(({ props }) => props.children ?? '_')
    .join('');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('with a tile width, removed items leave a gap and new items are ignored', () => {
  renderInApp(<Letters first="abc" tileWidth={300} />);
  change('acd');
  expect(getPlaces()).toBe('a_c');
  change('abc');
  expect(getPlaces()).toBe('a_c');
});

test('without a tile width, shows exactly the current items', () => {
  renderInApp(<Letters first="abc" />);
  change('acd');
  expect(getPlaces()).toBe('acd');
});

test.each([
  ['does not scroll if it is not at its end', 0, 'ab', []],
  [
    'scrolls to the last remaining tile if it is at its end',
    2000,
    'b',
    [[{ index: 0, animated: true }]],
  ],
  ['does not scroll if no tile remains', 2000, '', []],
])('after tiles are removed, a carousel %s', (_, x, left, scrolls) => {
  const scrollToIndex = jest
    .spyOn(FlatList.prototype, 'scrollToIndex')
    .mockReset()
    .mockImplementation();
  renderInApp(<Letters first="abc" tileWidth={800} />);
  const size = { width: 400, height: 100 };
  fireEvent.scroll(screen.getByTestId('carousel-flatlist'), {
    nativeEvent: {
      contentOffset: { x, y: 0 },
      contentSize: { ...size, width: 2400 },
      layoutMeasurement: size,
    },
  });

  change(left);

  expect(scrollToIndex.mock.calls).toEqual(scrolls);
});
