import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { Animated, Modal } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { OverlayModal } from './OverlayModal';

const window = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 40, bottom: 30, left: 0, right: 0 },
};

const wait = (duration: number) => act(() => jest.advanceTimersByTimeAsync(duration));

test('closes only after the cross was pressed and the sheet has slid down', async () => {
  jest.useFakeTimers();
  // In tests, the native driver ends each animation after one frame.
  const { timing } = Animated;
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }));
  const setDisplayModal = jest.fn();
  render(
    <Provider store={setupStore()}>
      <SafeAreaProvider initialMetrics={window}>
        <OverlayModal displayModal setDisplayModal={setDisplayModal} />
      </SafeAreaProvider>
    </Provider>,
  );
  fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  await wait(1000);
  expect(setDisplayModal).not.toHaveBeenCalled();

  // The sheet opens again while it is still sliding down.
  fireEvent.press(screen.getByTestId('close-modal-button'));
  await wait(150);
  fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  await wait(1000);
  expect(setDisplayModal).not.toHaveBeenCalled();

  fireEvent.press(screen.getByTestId('close-modal-button'));
  await wait(150);
  fireEvent.press(screen.getByTestId('close-modal-button'));
  expect(setDisplayModal).not.toHaveBeenCalled();
  await wait(1000);
  expect(setDisplayModal.mock.calls).toEqual([[false]]);
});
