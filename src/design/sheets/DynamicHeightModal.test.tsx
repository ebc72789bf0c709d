import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { DynamicHeightModal } from './DynamicHeightModal';

const Outer = createStackNavigator();
const Inner = createStackNavigator();
const still = { animation: 'none', headerShown: false } as const;

const { SIM_MENU_MODAL, MOBILE_SETTINGS_MODAL, CHANNEL_LIST_MODAL, ESIM_MODAL } = ScreenNames;
const navigation = createNavigationContainerRef();
const onMinimisedEnd = jest.fn();

const Sheets = () => (
  <Inner.Navigator screenOptions={still}>
    <Inner.Screen name="first">{() => <Text>first</Text>}</Inner.Screen>
    <Inner.Screen name={SIM_MENU_MODAL}>
      {() => (
        <DynamicHeightModal previousHeight={200} onMinimisedEnd={onMinimisedEnd}>
          {({ navigateWithAnimation }) => (
            <>
              <Text onPress={() => navigateWithAnimation(MOBILE_SETTINGS_MODAL, { sim: 7 })}>
                settings
              </Text>
              <Text onPress={() => navigateWithAnimation(CHANNEL_LIST_MODAL)}>channels</Text>
              <Text onPress={() => navigateWithAnimation(ESIM_MODAL)}>nowhere</Text>
            </>
          )}
        </DynamicHeightModal>
      )}
    </Inner.Screen>
    <Inner.Screen name={MOBILE_SETTINGS_MODAL}>
      {({ route }) => <Text>{JSON.stringify(route.params)}</Text>}
    </Inner.Screen>
    <Inner.Screen name={CHANNEL_LIST_MODAL}>{() => <Text>channel list</Text>}</Inner.Screen>
  </Inner.Navigator>
);

/** Opens the second sheet of a stack, above the second screen of the app. */
async function openSheet() {
  const sheets = { routes: [{ name: 'first' }, { name: SIM_MENU_MODAL }] };
  render(
    <Provider store={setupStore()}>
      <NavigationContainer
        ref={navigation}
        onUnhandledAction={noop}
        initialState={{
          routes: [{ name: 'start' }, { name: 'home' }, { name: 'sheets', state: sheets }],
        }}
      >
        <Outer.Navigator screenOptions={still}>
          <Outer.Screen name="start">{() => <Text>start</Text>}</Outer.Screen>
          <Outer.Screen name="home">{() => <Text>home</Text>}</Outer.Screen>
          <Outer.Screen name="sheets" component={Sheets} />
        </Outer.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent(screen.getByTestId('dynamic-height-modal-panel'), 'layout', {
    nativeEvent: { layout: { height: 299.2 } },
  });
  await wait(1000);
}

const wait = (duration: number) => act(() => jest.advanceTimersByTimeAsync(duration));

const ways = {
  browser: () => act(() => navigation.goBack()),
  back: () => fireEvent.press(screen.getByTestId('back-arrow-button')),
  close: () => fireEvent.press(screen.getByTestId('close-modal-button')),
  settings: () => fireEvent.press(screen.getByText('settings')),
  channels: () => fireEvent.press(screen.getByText('channels')),
  nowhere: () => fireEvent.press(screen.getByText('nowhere')),
};

beforeEach(() => {
  jest.useFakeTimers();
  onMinimisedEnd.mockClear();
});

test.each([
  ['close', 'close', 'home'],
  ['close', 'back', 'home'],
  ['close', 'settings', 'home'],
  ['close', 'browser', 'first'],
  ['back', 'back', 'first'],
  ['back', 'close', 'first'],
  ['settings', 'channels', '{"sim":7,"previousHeight":300}'],
  ['settings', 'back', '{"sim":7,"previousHeight":300}'],
] as const)(
  '"%s" and then "%s" during the animation lead to "%s"',
  async (first, second, place) => {
    await openSheet();
    ways[first]();
    await wait(100);
    ways[second]();
    await wait(1000);
    expect(screen.getByText(place)).toBeOnTheScreen();
    expect(onMinimisedEnd).toHaveBeenCalledTimes(place === 'home' ? 1 : 0);
  },
);

test('a sheet stays usable if the next sheet does not exist', async () => {
  await openSheet();
  ways.nowhere();
  await wait(1000);
  ways.settings();
  await wait(1000);
  expect(screen.getByText('{"sim":7,"previousHeight":300}')).toBeOnTheScreen();
});
