import { act, fireEvent, screen } from '@testing-library/react-native';
import { setSourcePointConsentID } from 'core/store/appStatusSlice';
import { noop } from 'helpers/values';
import { shownAlerts } from 'platform/alert/memory';
import { consent } from 'platform/consent';
import type { ConsentHandlers } from 'platform/consent/port';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { ConsentProvider } from './ConsentProvider';
import { useConsentContext } from './useConsentContext';

const emitEvent = jest.fn();
let service: ConsentHandlers;

const Overlay = () => <Text>One moment</Text>;
const App = () => <Text onPress={useConsentContext().navigateToConsentManager}>Privacy</Text>;

const start = () =>
  renderInApp(
    <ConsentProvider LoadingComponent={Overlay}>
      <App />
    </ConsentProvider>,
    { spies: { emitEvent } },
  );

beforeEach(() => {
  // This service does nothing by itself, so that each test can call its handlers.
  jest.spyOn(consent, 'createManager').mockImplementation((_, handlers) => {
    service = handlers;
    const getUserData = () => new Promise<undefined>(noop);
    return { loadMessage: noop, dispose: noop, openPrivacyManager: noop, getUserData };
  });
});
afterEach(() => {
  jest.clearAllMocks();
  shownAlerts.length = 0;
});

const notOpened = [{ title: 'We couldn’t open your privacy options' }];

test.each<[string, (app: ReturnType<typeof start>) => unknown, object[]]>([
  ['the privacy manager is ready', () => service.onUIReady(), []],
  ['the service fails', () => service.onError({ description: 'Timed out' }), notOpened],
  [
    'the service is disposed of',
    ({ store }) => store.dispatch(setSourcePointConsentID('kova-2')),
    notOpened,
  ],
  ['half a minute has passed', () => jest.advanceTimersByTime(30_000), notOpened],
])('covers the app until %s, and explains a failure', (_, end, alerts) => {
  jest.useFakeTimers();
  const app = start();
  fireEvent.press(screen.getByText('Privacy'));
  expect(screen.getByText('One moment')).toBeOnTheScreen();

  act(() => void end(app));
  expect(screen.queryByText('One moment')).toBeNull();
  expect(shownAlerts).toMatchObject(alerts);
});

test('says so if the service closes its screen without saving the choice', () => {
  start();
  act(() => service.onError({ description: 'Timed out' }));
  expect(shownAlerts).toEqual([]);
  // While the choice is being saved, the customer may already open the options again.
  fireEvent.press(screen.getByText('Privacy'));
  act(() => service.onError({ description: 'Timed out', isChoiceLost: true }));
  expect(shownAlerts).toMatchObject([{ title: 'We couldn’t save your choice' }]);
});

test('reports a service that cannot start, without covering the app', () => {
  jest.spyOn(consent, 'createManager').mockImplementation(() => {
    throw new Error('Unknown property');
  });
  start();
  fireEvent.press(screen.getByText('Privacy'));

  expect(screen.queryByText('One moment')).toBeNull();
  expect(shownAlerts).toMatchObject(notOpened);
  expect(emitEvent).toHaveBeenCalledWith('app.sourcepoint.error', 'hook.useSourcePoint', {
    message: 'Unknown property',
  });
});
