import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { shownAlerts } from 'platform/alert/memory';
import type { ComponentProps } from 'react';
import { BackHandler, Text } from 'react-native';
import { Provider } from 'react-redux';
import { TTIProvider } from 'telemetry/metrics/TTIProvider';
import { backPress } from 'testing/backPress';
import { ModalWithHeader } from './ModalWithHeader';

type Frame = Partial<ComponentProps<typeof ModalWithHeader>>;

const Outer = createStackNavigator();
const Inner = createStackNavigator();
const navigation = createNavigationContainerRef();
const still = { animation: 'none', headerShown: false } as const;

/** Opens a modal above the home screen, on the modal's second screen. */
function openModal(frame: Frame) {
  const state = {
    routes: [
      { name: 'home' },
      { name: 'modal', state: { routes: [{ name: 'first' }, { name: 'second' }] } },
    ],
  };
  render(
    <Provider store={setupStore()}>
      <NavigationContainer ref={navigation}>
        <Outer.Navigator screenOptions={still}>
          <Outer.Screen name="home">{() => <Text>home</Text>}</Outer.Screen>
          <Outer.Screen name="modal">
            {() => (
              <Inner.Navigator screenOptions={still}>
                <Inner.Screen name="first">{() => <Text>first</Text>}</Inner.Screen>
                <Inner.Screen name="second">
                  {() => (
                    <ModalWithHeader {...frame}>
                      {(leave) => <Text onPress={() => leave()}>second</Text>}
                    </ModalWithHeader>
                  )}
                </Inner.Screen>
              </Inner.Navigator>
            )}
          </Outer.Screen>
        </Outer.Navigator>
      </NavigationContainer>
    </Provider>,
    { wrapper: TTIProvider },
  );
  act(() => navigation.resetRoot(state));
}

let addBackListener: jest.SpiedFunction<typeof BackHandler.addEventListener>;

const press = {
  // React Native calls the latest listener first.
  button: () =>
    act(() => void addBackListener.mock.calls.findLast(([, listener]) => listener(backPress))),
  swipe: () =>
    act(() =>
      navigation.dispatch({ ...StackActions.pop(), target: navigation.getRootState()?.key }),
    ),
  back: () => fireEvent.press(screen.getByTestId('back-arrow-button')),
  close: () => fireEvent.press(screen.getByTestId('close-modal-button')),
  content: () => fireEvent.press(screen.getByText('second')),
};

const answerAlert = (answer: 'Stay' | 'Leave') =>
  act(() =>
    shownAlerts
      .at(-1)
      ?.buttons?.find(({ text }) => text === answer)
      ?.onPress?.(),
  );

const isOn = (name: string) => screen.queryByText(name) !== null;

const onConfirm = jest.fn();
const alert = { displayAlert: true, title: 'Leave?', cancel: 'Stay', confirm: 'Leave', onConfirm };

beforeEach(() => {
  shownAlerts.length = 0;
  onConfirm.mockClear();
  addBackListener = jest.spyOn(BackHandler, 'addEventListener');
});

test.each([
  ['back', 'first'],
  ['content', 'first'],
  ['close', 'home'],
] as const)('without an alert, %s goes straight to "%s"', (way, place) => {
  openModal({});
  press[way]();
  expect(shownAlerts).toEqual([]);
  expect([isOn('second'), isOn(place)]).toEqual([false, true]);
});

test.each([
  ['back', 'first'],
  ['button', 'first'],
  ['swipe', 'first'],
  ['close', 'home'],
] as const)('with an alert, %s asks for confirmation before it goes to "%s"', (way, place) => {
  openModal({ alert });

  press[way]();
  answerAlert('Stay');
  expect(isOn('second')).toBe(true);

  press[way]();
  answerAlert('Leave');
  expect([isOn('second'), isOn(place)]).toEqual([false, true]);
  expect(onConfirm).not.toHaveBeenCalled();
});

test.each([
  ['the content has opened the alert', 'content', {}],
  ['onGoBackHandle is set', 'close', { onGoBackHandle: jest.fn() }],
] as const)('a confirmation calls only onConfirm if %s', (_, way, frame) => {
  openModal({ alert, ...frame });
  press[way]();
  answerAlert('Leave');
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(isOn('second')).toBe(true);
});

test('a confirmation does not leave the next screen if the modal has closed under the alert', () => {
  openModal({ alert });
  press.back();
  act(() => navigation.goBack());
  answerAlert('Leave');
  expect(isOn('first')).toBe(true);
});

test('overrideClose receives a function that closes the modal without an alert', () => {
  const overrideClose = jest.fn((close: () => void) => close());
  openModal({ alert, overrideClose });
  press.close();
  expect(shownAlerts).toEqual([]);
  expect(isOn('home')).toBe(true);
});

test.each([
  ['button', { isFirstScreen: true }, 'home'],
  ['swipe', { isFirstScreen: true }, 'home'],
  ['button', { isFirstScreen: true, hideClose: true }, 'second'],
  ['button', { isFirstScreen: true, hideClose: true, isClosedByBack: true }, 'home'],
] as const)("the phone's %s never goes back past a first screen: %j", (way, frame, place) => {
  openModal(frame);
  press[way]();
  expect([isOn('first'), isOn(place)]).toEqual([false, true]);
});
