import { act, fireEvent, screen } from '@testing-library/react-native';
import { sendForCustomer } from 'core/session/sendForCustomer';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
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

test('a retry aborts requests that hang, because they would block the new ones', () => {
  jest.useFakeTimers();
  const send = jest.fn((_: AbortSignal) => new Promise(noop));
  sendForCustomer(send).catch(noop);
  renderInApp(<FrameBody state="loading" retry={noop} />);
  act(() => jest.advanceTimersByTime(15_000));
  expect(send.mock.lastCall?.[0].aborted).toBe(false);
  fireEvent.press(screen.getByText('Try again'));
  expect(send.mock.lastCall?.[0].aborted).toBe(true);
});
