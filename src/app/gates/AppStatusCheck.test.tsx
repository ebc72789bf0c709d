import { act, render } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { AccessibilityInfo } from 'react-native';
import { Provider } from 'react-redux';
import { AppStatusCheck } from './AppStatusCheck';

test('the app knows whether the system asks for less motion', async () => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  const listen: jest.SpyInstance = jest.spyOn(AccessibilityInfo, 'addEventListener');
  const store = setupStore();
  const wantsLess = () => store.getState().appStatus.isReduceMotionsEnabled;

  render(
    <Provider store={store}>
      <AppStatusCheck />
    </Provider>,
  );
  await act(async () => {});
  expect(wantsLess()).toBe(true);

  const [event, hear] = listen.mock.lastCall;
  expect(event).toBe('reduceMotionChanged');
  act(() => hear(false));
  expect(wantsLess()).toBe(false);
});
