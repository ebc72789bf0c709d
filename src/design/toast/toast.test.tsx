import { act, render, screen } from '@testing-library/react-native';
import { store } from 'core/store';
import { setToastConfiguration } from 'core/store/toastSlice';
import { palette } from 'design/theme';
import { AccessibilityInfo } from 'react-native';
import Toast from 'react-native-toast-message';
import { showToast, ToastNotificationProvider } from '.';

const show = jest.spyOn(Toast, 'show');

beforeEach(() => {
  show.mockClear();
  jest.useFakeTimers();
  render(<ToastNotificationProvider />);
});

test('a toast shows for six seconds', () => {
  act(() => showToast('Device paused', { type: 'success' }));
  act(() => jest.advanceTimersByTime(5900));
  expect(screen.getByRole('alert')).toHaveStyle({ backgroundColor: palette.positive });
  expect(screen.getByText('Device paused')).toBeOnTheScreen();
  expect(screen.getByTestId('success-icon')).toBeOnTheScreen();
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('Device paused');
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByRole('alert')).not.toBeOnTheScreen();
});

test('a screen can change the position of its toast right before showing it', () => {
  act(() => showToast('Device paused'));
  act(() => {
    store.dispatch(setToastConfiguration({ offsetBottom: 100 }));
    showToast('Pod updated');
  });
  expect(show.mock.calls).toMatchObject([
    [{ position: 'bottom', bottomOffset: 80 }],
    [{ position: 'bottom', bottomOffset: 100 }],
  ]);
  expect(screen.queryByTestId(/icon/)).not.toBeOnTheScreen();
});
