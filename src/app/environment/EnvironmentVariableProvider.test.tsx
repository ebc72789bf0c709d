import { act, render, screen } from '@testing-library/react-native';
import { KovaEnvironmentVariables } from 'config/settings';
import { type Environment, useEnvironmentContext } from 'config/useEnvironmentContext';
import { useState } from 'react';
import { Text } from 'react-native';
import { EnvironmentVariableProvider } from './EnvironmentVariableProvider';

let Update: Environment['Update'];

function App() {
  ({ Update } = useEnvironmentContext());
  const [address] = useState(() => KovaEnvironmentVariables.getValue('VANTOR_API_URL'));
  return <Text>{address}</Text>;
}

test('overrides remount the app half a second after the first one', () => {
  jest.useFakeTimers();
  render(
    <EnvironmentVariableProvider>
      <App />
    </EnvironmentVariableProvider>,
  );

  act(() => Update([{ key: 'VANTOR_API_URL', value: 'https://first' }]));
  expect(screen.getByTestId('loading-spinner')).toBeTruthy();

  act(() => jest.advanceTimersByTime(100));
  act(() => Update([{ key: 'VANTOR_API_URL', value: 'https://second' }]));
  act(() => jest.advanceTimersByTime(399));
  expect(screen.queryByText('https://second')).toBeNull();

  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByText('https://second')).toBeTruthy();
});
