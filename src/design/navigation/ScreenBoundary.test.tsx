import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { restarts } from 'platform/restart/memory';
import { Button } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { RouteStack } from './RouteStack';
import { ScreenBoundary } from './ScreenBoundary';

const { Navigator, Screen } = createBottomTabNavigator();

function Broken(): never {
  throw new TypeError('rows is not a function');
}

function Help() {
  const { navigate } = useNavigation();
  return <Button title="Read more" onPress={() => navigate(ScreenNames.DYNAMIC_ARTICLE)} />;
}

const HelpTab = () => (
  <RouteStack
    routes={[
      { name: ScreenNames.HOME_SCREEN, component: Help },
      { name: ScreenNames.DYNAMIC_ARTICLE, component: Broken },
    ]}
  />
);

test('a screen that fails to render leaves the others, and "Try again" restarts the app', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  renderInApp(
    <Navigator screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}>
      <Screen name="Bills" component={Broken} />
      <Screen name="Help" component={HelpTab} />
    </Navigator>,
  );
  fireEvent.press(await screen.findByText('Try again'));
  expect(restarts).toHaveLength(1);

  fireEvent.press(screen.getByRole('button', { name: /Help/ }));
  fireEvent.press(await screen.findByText('Read more'));
  await screen.findByText('Try again');
  fireEvent.press(screen.getByTestId('back-arrow-button'));
  expect(await screen.findByText('Read more')).toBeOnTheScreen();
});
