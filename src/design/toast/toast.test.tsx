import { act, render, screen } from '@testing-library/react-native';
import { store } from 'core/store';
import { setToastConfiguration } from 'core/store/toastSlice';
import { palette } from 'design/theme';
import { changeAppState } from 'platform/appState/memory';
import { Provider } from 'react-redux';
import { isMasked } from 'testing/isMasked';
import { takeAnnouncements } from 'testing/takeAnnouncements';
import { showToast, ToastNotificationProvider } from '.';

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <Provider store={store}>
      <ToastNotificationProvider />
    </Provider>,
  );
});

test('a toast shows for six seconds', () => {
  act(() => showToast('Device paused', { type: 'success' }));
  act(() => jest.advanceTimersByTime(5900));
  expect(screen.getByRole('alert')).toHaveStyle({ backgroundColor: palette.positive });
  expect(isMasked(screen.getByText('Device paused'))).toBe(true);
  expect(screen.getByTestId('success-icon')).toBeOnTheScreen();
  expect(takeAnnouncements()).toEqual(['Device paused']);
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByRole('alert')).not.toBeOnTheScreen();
});

test('a toast waits until the customer returns to the app', () => {
  changeAppState(false);
  act(() => showToast('Device paused'));
  act(() => jest.advanceTimersByTime(60_000));
  act(() => changeAppState(true));
  act(() => jest.advanceTimersByTime(5900));
  expect(screen.getByRole('alert')).toHaveTextContent('Device paused');
});

test('a visible toast moves when the tab bar appears', () => {
  act(() => showToast('Device paused'));
  expect(screen.queryByTestId(/icon/)).not.toBeOnTheScreen();
  expect(screen.getByTestId('toast-place')).toHaveStyle({ paddingBottom: 80 });

  act(() => void store.dispatch(setToastConfiguration({ offsetBottom: 0 })));
  expect(screen.getByTestId('toast-place')).toHaveStyle({ paddingBottom: 0 });
});
