import { act } from '@testing-library/react-native';
import { toDestination } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { swipe } from 'testing/swipe';
import { CustomerGuidanceNavigator } from './CustomerGuidanceNavigator';

const { CUSTOMER_GUIDANCE_MODAL, CUSTOMER_GUIDANCE_WEB_VIEW_MODAL } = ScreenNames;

test('on iPhones, a swipe to the right returns from the web page to the explanation', async () => {
  jest.useFakeTimers();
  const { navigation } = renderInApp(<CustomerGuidanceNavigator />);
  await act(async () => navigation.navigate(...toDestination(CUSTOMER_GUIDANCE_WEB_VIEW_MODAL)));
  await act(() => jest.advanceTimersByTimeAsync(1000));

  await swipe('right');
  expect(navigation.getCurrentRoute()?.name).toBe(CUSTOMER_GUIDANCE_MODAL);
});
