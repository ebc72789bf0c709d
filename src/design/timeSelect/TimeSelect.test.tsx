import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { AccessibilityInfo, ScrollView } from 'react-native';
import { DisplayModes, possibleHours, possibleMinutes, TimeSelect } from '.';
import { NumberSelector } from './NumberSelector';

const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);
const turnedTo = () => scrollTo.mock.lastCall?.[0];
const item = (position: number) => ({ y: position * 40, animated: false });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function fireOnWheel(event: 'scroll' | 'momentumScrollEnd', position: number, unit = 'hour') {
  const wheel = screen.getByTestId(`${unit}-wheel`, { includeHiddenElements: true });
  fireEvent(wheel, event, { nativeEvent: { contentOffset: { y: position * 40 } } });
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(false);
});
afterEach(() => jest.useRealTimers());

function Hours({ first }: { first: number }) {
  const [hour, setHour] = useState(first);
  return <NumberSelector value={hour} values={possibleHours} onChange={setHour} units="hour" />;
}

describe('a wheel', () => {
  const show = (first: number) => {
    render(<Hours first={first} />);
    return pass(0);
  };
  const wheel = () => screen.getByRole('adjustable');

  test.each([
    [0, 24],
    [12, 36],
    [13, 13],
  ])('starts with the value %i on item %i', async (value, position) => {
    await show(value);
    expect(turnedTo()).toEqual(item(position));
  });

  test.each([
    [37, 13],
    [11, 35],
    [36, 24],
    [12, 24],
  ])('after a scroll from item 24 to item %i, last jumped to item %i', async (position, sentTo) => {
    await show(0);
    fireOnWheel('scroll', position);
    expect(turnedTo()).toEqual(item(sentTo));
  });

  test('returns to its value if a second report comes too soon', async () => {
    await show(0);
    fireOnWheel('momentumScrollEnd', 25);
    await pass(100);
    scrollTo.mockClear();
    fireOnWheel('momentumScrollEnd', 26);
    expect(wheel()).toHaveAccessibleName('1 hour');
    expect(turnedTo()).toEqual(item(25));

    await pass(1);
    fireOnWheel('momentumScrollEnd', 26);
    expect(wheel()).toHaveAccessibleName('2 hours');
  });

  test.each([
    [23, 'increment', '0 hours'],
    [0, 'decrement', '23 hours'],
  ])('with the value %i, a screen reader’s %s selects %s', async (value, actionName, announced) => {
    await show(value);
    fireEvent(wheel(), 'accessibilityAction', { nativeEvent: { actionName } });
    expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls).toEqual([
      [announced],
    ]);
  });
});

describe('the field', () => {
  const onFinished = jest.fn();
  const onClose = jest.fn();
  const field = (props: Partial<ComponentProps<typeof TimeSelect>>) => (
    <TimeSelect
      {...{ possibleHours, possibleMinutes, onFinished, onClose }}
      time={{ hour: 0, minute: 0 }}
      modalText={{ header: 'When?', button: 'Confirm' }}
      {...props}
    />
  );

  test.each([
    ['midnight can', DisplayModes.time, [[{ hour: 0, minute: 0 }]]],
    ['a duration of 0 cannot', DisplayModes.duration, []],
  ])('%s be confirmed', (_, displayMode, calls) => {
    render(field({ displayMode }));
    fireEvent.press(screen.getByRole('button'));
    fireEvent.press(screen.getByText('Confirm'));
    expect(onFinished.mock.calls).toEqual(calls);
  });

  test('confirms the values that the wheels show, even while they are turning', () => {
    render(field({ displayModal: true }));
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
    fireOnWheel('scroll', 27);
    fireOnWheel('scroll', 75, 'minute');
    fireEvent.press(screen.getByText('Confirm'));
    expect(onFinished.mock.calls).toEqual([[{ hour: 3, minute: 15 }]]);
  });

  test('forgets a dismissed time, and opens again only if displayModal turns true again', () => {
    render(field({ displayModal: true }));
    fireOnWheel('momentumScrollEnd', 65, 'minute');
    fireEvent.press(screen.getByLabelText('Close content'));
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(onFinished).not.toHaveBeenCalled();

    screen.rerender(field({ displayModal: true }));
    expect(screen.queryByText('When?')).toBeNull();
    screen.rerender(field({ displayModal: false }));
    screen.rerender(field({ displayModal: true }));
    expect(screen.getByLabelText('0 minutes')).toBeOnTheScreen();
  });

  test('shows no error and does not open while it is disabled', () => {
    render(field({ isDisabled: true, isError: true }));
    fireEvent.press(screen.getByText('Set'));
    expect(screen.queryByText(/When\?|Please select/)).toBeNull();
  });
});
