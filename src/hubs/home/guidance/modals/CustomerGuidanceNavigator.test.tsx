import { act, screen } from '@testing-library/react-native';
import { toDestination } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { PanGestureHandler, State } from 'react-native-gesture-handler';
import { renderInApp } from 'testing/renderInApp';
import { CustomerGuidanceNavigator } from './CustomerGuidanceNavigator';

const { CUSTOMER_GUIDANCE_MODAL, CUSTOMER_GUIDANCE_WEB_VIEW_MODAL } = ScreenNames;

test('on iPhones, a swipe to the right returns from the web page to the explanation', async () => {
  jest.useFakeTimers();
  const { navigation } = renderInApp(<CustomerGuidanceNavigator />);
  await act(async () => navigation.navigate(...toDestination(CUSTOMER_GUIDANCE_WEB_VIEW_MODAL)));
  await act(() => jest.advanceTimersByTimeAsync(1000));

  const page = screen.UNSAFE_getAllByType(PanGestureHandler).at(-1);
  const nativeEvent = { translationX: 300, translationY: 0, velocityX: 900, velocityY: 0 };
  for (const state of [State.ACTIVE, State.END])
    act(() => page?.props.onHandlerStateChange({ nativeEvent: { ...nativeEvent, state } }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(navigation.getCurrentRoute()?.name).toBe(CUSTOMER_GUIDANCE_MODAL);
});
