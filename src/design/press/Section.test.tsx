import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { noop } from 'helpers/values';
import { remoteValues } from 'platform/remoteConfig/memory';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { Listener } from 'testing/Listener';
import { PressableWithAnalytics } from './PressableWithAnalytics';
import { Section } from './Section';

const { Navigator, Screen } = createStackNavigator();
const navigation = createNavigationContainerRef<{ hub: undefined; details: undefined }>();
const trackPress = jest.fn();

const show = (section: ReactElement) =>
  render(
    <Listener trackPress={trackPress}>
      <NavigationContainer ref={navigation}>
        <Navigator>
          <Screen name="hub">{() => section}</Screen>
          <Screen name="details">{() => <Text>Details</Text>}</Screen>
        </Navigator>
      </NavigationContainer>
    </Listener>,
  );

test('tracks a press with the nearest section and the position in it', () => {
  show(
    <Section name="outer">
      <Section name="inner">
        <PressableWithAnalytics analyticsElement="view" analyticsPosition={0} onPress={noop}>
          <Text>View</Text>
        </PressableWithAnalytics>
      </Section>
    </Section>,
  );
  fireEvent.press(screen.getByText('View'));
  expect(trackPress.mock.calls).toEqual([['inner:p0', 'view', {}, undefined]]);

  // This element has no `onLongPress`.
  fireEvent(screen.getByText('View'), 'longPress');
  expect(trackPress).toHaveBeenCalledTimes(1);
});

test("refetches a section's data after a press, or after the screen that the press opened has closed", () => {
  remoteValues.vantor_refetch_enabled = true;
  const refetch = jest.fn();
  show(
    <Section name="devices" onFocusRefetch={refetch}>
      <PressableWithAnalytics onPress={() => navigation.navigate('details')}>
        <Text>Open</Text>
      </PressableWithAnalytics>
      <PressableWithAnalytics onPress={noop}>
        <Text>Stay</Text>
      </PressableWithAnalytics>
    </Section>,
  );

  fireEvent.press(screen.getByText('Open'));
  expect(refetch).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  expect(refetch).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByText('Stay'));
  expect(refetch).toHaveBeenCalledTimes(2);
});
