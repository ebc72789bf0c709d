import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { changeAppState } from 'platform/appState/memory';
import { renderInApp } from 'testing/renderInApp';
import { FrameBody } from './FrameBody';

test('offers a retry after 15 seconds without a response, while the screen is visible', () => {
  jest.useFakeTimers();
  const retry = jest.fn();
  const { navigation } = renderInApp(<FrameBody state="loading" retry={retry} />, {
    routes: [{ name: ScreenNames.WEB_VIEW_MODAL }],
  });
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const isOffered = () => !!screen.queryByText('Try again', { includeHiddenElements: true });

  wait(14);
  expect(isOffered()).toBe(false);
  wait(1);
  fireEvent.press(screen.getByText('Try again'));
  expect(retry).toHaveBeenCalledTimes(1);
  expect(isOffered()).toBe(false);

  act(() => navigation.navigate(ScreenNames.WEB_VIEW_MODAL));
  wait(60);
  act(() => navigation.goBack());
  expect(isOffered()).toBe(false);

  // The customer uses another app. Once the page offers a retry, that does not take it away.
  wait(10);
  act(() => changeAppState(false));
  wait(60);
  act(() => changeAppState(true));
  wait(14);
  expect(isOffered()).toBe(false);
  wait(1);
  act(() => changeAppState(false));
  act(() => changeAppState(true));
  expect(isOffered()).toBe(true);
});
