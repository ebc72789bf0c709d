import { CommonActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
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

test('a link to another explanation opens it at the top, and reports it', async () => {
  jest.useFakeTimers();
  const trackScreen = jest.fn();
  const { navigation } = renderInApp(<CustomerGuidanceNavigator />, { spies: { trackScreen } });
  const open = async (pod: string) => {
    const [name, params] = toDestination(CUSTOMER_GUIDANCE_MODAL, { pod });
    await act(async () => navigation.dispatch(CommonActions.navigate(name, params)));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    return screen.getByTestId('customerGuidance.modal.modal-scroll-view');
  };

  const scrolled = await open('.lumiraFirstBill');
  expect(await open('.lumiraSecondBill')).not.toBe(scrolled);
  expect(trackScreen.mock.calls).toEqual([
    ['customerGuidance.modal.lumiraFirstBill'],
    ['customerGuidance.modal.lumiraSecondBill'],
  ]);
});
