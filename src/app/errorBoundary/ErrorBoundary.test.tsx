import { fireEvent, render, screen } from '@testing-library/react-native';
import { DataLayerContext } from 'core/dataLayer/useDataLayer';
import { setupStore } from 'core/store';
import { restarts } from 'platform/restart/memory';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createDataLayer } from 'telemetry/dataLayer/createDataLayer';
import { ErrorBoundary } from './ErrorBoundary';

const handleEvent = jest.fn();
const dataLayer = createDataLayer({});
dataLayer.setConsumers([{ handleEvent }]);

let isBroken = true;

function Screen() {
  if (isBroken) throw new TypeError('rows is not a function');
  return <Text>Welcome</Text>;
}

test('a screen that cannot be drawn leaves a way out', () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <Provider store={setupStore()}>
      <DataLayerContext value={dataLayer}>
        <ErrorBoundary>
          <Screen />
        </ErrorBoundary>
      </DataLayerContext>
    </Provider>,
  );
  expect(screen.getByText("Sorry, we're having technical difficulties")).toBeOnTheScreen();
  expect(screen.queryByText(/Please try again later/)).not.toBeOnTheScreen();
  expect(handleEvent.mock.lastCall[0]).toMatchObject({
    action: 'app.error',
    location: 'errorBoundary.screen',
    metaData: { errorName: 'TypeError', errorMessage: 'rows is not a function' },
  });

  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  expect(restarts).toHaveLength(1);
  expect(screen.getByText('Welcome')).toBeOnTheScreen();
});
