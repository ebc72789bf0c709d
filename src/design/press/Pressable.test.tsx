import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Pressable } from './Pressable';
import { DOUBLE_PRESS } from './useDoublePressGuard';

const { Navigator, Screen } = createStackNavigator();
const navigation = createNavigationContainerRef<{ first: undefined; second: undefined }>();

function Step({ name, onPress }: { name: string; onPress: () => void }) {
  const [count, setCount] = useState(0);
  return (
    <>
      <Pressable onPress={onPress}>
        <Text>{name}</Text>
      </Pressable>
      <Pressable onPress={() => setCount(count + 1)}>
        <Text>{`${name}: ${count}`}</Text>
      </Pressable>
    </>
  );
}

const byFinger = { pageX: 100, pageY: 500 };
const elsewhere = { pageX: 100, pageY: 400 };
const byKey = {};

function press(name: string, after = 1000, place: object = byFinger) {
  jest.setSystemTime(Date.now() + after);
  const button = screen.getByText(name, { includeHiddenElements: true });
  act(() => void fireEvent.press(button, { nativeEvent: place }));
}
const getScreen = () => navigation.getCurrentRoute()?.name;

let start = Date.now();

beforeEach(() => {
  // Otherwise, the last press of each test would affect the next test.
  start += 60_000;
  jest.useFakeTimers({ now: start });
  render(
    <NavigationContainer ref={navigation}>
      <Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Screen name="first">
          {() => <Step name="Next" onPress={() => navigation.navigate('second')} />}
        </Screen>
        <Screen name="second">
          {() => <Step name="Back" onPress={() => navigation.goBack()} />}
        </Screen>
      </Navigator>
    </NavigationContainer>,
  );
});
afterEach(() => jest.useRealTimers());

test.each<[string, object, number, object, boolean]>([
  ['the second press of a double press', byFinger, 200, byFinger, false],
  ['the second of two quick presses of a key', byKey, 200, byKey, false],
  ['a later press', byFinger, DOUBLE_PRESS, byFinger, true],
  ['a quick press in another place', byFinger, 100, elsewhere, true],
  ['a press after the clock was set back', byFinger, -3_600_000, byFinger, true],
])('%s counts on a new screen (%#)', (_, firstPlace, after, place, counts) => {
  press('Next', 1000, firstPlace);
  press('Back', after, place);
  expect(getScreen()).toBe(counts ? 'first' : 'second');
});

test('a double press of a back button goes back once', () => {
  press('Next');
  press('Back');
  press('Next', 200);
  expect(getScreen()).toBe('first');
  press('Next', 300);
  expect(getScreen()).toBe('second');
});

test('counts every quick press of a button that stays', () => {
  press('Next: 0');
  press('Next: 1', 100);
  press('Next: 2', 100);
  expect(screen.getByText('Next: 3')).toBeOnTheScreen();
});
