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
/** In browsers, a script sends the click of a slow touch. */
const bySlowTouch = { ...byFinger, isTrusted: false, pointerType: 'touch' };

function press(name: string, after = 1000, place: object = byFinger) {
  act(() => void jest.advanceTimersByTime(after));
  const nativeEvent = { ...place, timestamp: performance.now() };
  const button = screen.getByText(name, { includeHiddenElements: true });
  act(() => void fireEvent.press(button, { nativeEvent }));
}
const getScreen = () => navigation.getCurrentRoute()?.name;

// Fake only once, because the last press of each test is remembered in the next one.
beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());
beforeEach(() => {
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

test.each<[string, boolean, object, number, object]>([
  ['the second press of a double press', false, byFinger, 200, byFinger],
  ['a quick press right after a slow one', false, bySlowTouch, 200, byFinger],
  ['the second of two quick presses of a key', false, byKey, 200, byKey],
  ['a later press', true, byFinger, DOUBLE_PRESS, byFinger],
  ['a quick press in another place', true, byFinger, 100, elsewhere],
])('%s works on the button of a new screen: %s', (_, counts, firstPlace, after, place) => {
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
