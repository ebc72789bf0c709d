import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { fireEvent, screen } from '@testing-library/react-native';
import { restarts } from 'platform/restart/memory';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { TabBoundary } from './TabBoundary';

const { Navigator, Screen } = createBottomTabNavigator();

function Broken(): never {
  throw new TypeError('rows is not a function');
}

test('a tab that fails to render leaves the other tabs, and "Try again" restarts the app', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  renderInApp(
    <Navigator screenLayout={({ children }) => <TabBoundary>{children}</TabBoundary>}>
      <Screen name="Bills" component={Broken} />
      <Screen name="Help">{() => <Text>How can we help?</Text>}</Screen>
    </Navigator>,
  );
  fireEvent.press(await screen.findByText('Try again'));
  expect(restarts).toHaveLength(1);

  fireEvent.press(screen.getByRole('button', { name: /Help/ }));
  expect(await screen.findByText('How can we help?')).toBeOnTheScreen();
});
