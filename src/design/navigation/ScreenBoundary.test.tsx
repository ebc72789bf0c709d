import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useQuery } from 'core/gateway/cache/useQuery';
import { Rows } from 'design/lists/Rows';
import { ScreenNames } from 'helpers/screens';
import { restarts } from 'platform/restart/memory';
import { useEffect, useState } from 'react';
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

const fetchBill = jest.fn(async () => ({ total: '12.50' }));

function Bill(_: { visits: number }) {
  const { data } = useQuery({ queryKey: ['Bill'], queryFn: fetchBill });
  if (data) throw new TypeError('total is not a number');
  return null;
}

/** Renders its only row again when the customer leaves. */
function Bills() {
  const [visits, setVisits] = useState(1);
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('blur', () => setVisits(2)), [navigation]);
  return <Rows rows={[{ key: 'bill', when: true, element: <Bill visits={visits} /> }]} />;
}

test('a screen that fails to render leaves the others, and "Try again" restarts the app', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  renderInApp(
    <Navigator screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}>
      <Screen name="Bills" component={Broken} />
      <Screen name="Help" component={HelpTab} />
    </Navigator>,
  );
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText(/proceed with this action/)).toBeNull();
  fireEvent.press(retry);
  expect(restarts).toHaveLength(1);

  fireEvent.press(screen.getByRole('button', { name: /Help/ }));
  fireEvent.press(await screen.findByText('Read more'));
  await screen.findByText('Try again');
  fireEvent.press(screen.getByTestId('back-arrow-button'));
  expect(await screen.findByText('Read more')).toBeOnTheScreen();
});

test('a row that fails to render sends requests only while its screen is visible', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockReturnValue();
  const wait = async (minutes: number) => {
    for (let second = 0; second < minutes * 60; second += 1) {
      await act(() => jest.advanceTimersByTimeAsync(1000));
    }
  };
  renderInApp(
    <Navigator>
      <Screen name="Bills" component={Bills} />
      <Screen name="Help" component={Help} />
    </Navigator>,
  );
  await wait(1);
  expect(fetchBill.mock.calls.length).toBeGreaterThan(1);

  fireEvent.press(screen.getByRole('button', { name: /Help/ }));
  await wait(0.1);
  fetchBill.mockClear();
  await wait(10);
  expect(fetchBill).not.toHaveBeenCalled();
});
