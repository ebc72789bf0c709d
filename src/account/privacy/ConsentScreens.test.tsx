import { act, fireEvent, screen } from '@testing-library/react-native';
import { selectUserConsents } from 'core/store/userSlice';
import { Button } from 'design/buttons';
import { shownAlerts } from 'platform/alert/memory';
import { recorder } from 'platform/simulation/recorder';
import { storage, stored } from 'platform/storage/memory';
import { ConsentProvider } from 'telemetry/consent/ConsentProvider';
import { useConsentContext } from 'telemetry/consent/useConsentContext';
import { renderInApp } from 'testing/renderInApp';
import { ConsentLoadingOverlay } from './ConsentLoadingOverlay';
import { ConsentScreens } from './ConsentScreens';

const Account = () => (
  <Button text="Privacy Options" onPress={useConsentContext().navigateToConsentManager} />
);

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** Waits until a new question is shown. */
async function settle() {
  await pass(0);
  await pass(0);
}

async function press(name: string, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}

async function start() {
  const spies = {
    emitEvent: jest.fn(),
    enableAnalytics: jest.fn(),
    trackPress: jest.fn(),
    trackScreen: jest.fn(),
  };
  const { store } = renderInApp(
    <ConsentProvider LoadingComponent={ConsentLoadingOverlay}>
      <ConsentScreens>
        <Account />
      </ConsentScreens>
    </ConsentProvider>,
    { spies },
  );
  await settle();
  const granted = () =>
    Object.entries(selectUserConsents(store.getState())).flatMap(([flag, isOn]) =>
      isOn ? flag : [],
    );
  return { ...spies, store, granted };
}

const message = () => screen.queryByTestId('consent-message');
const overlay = () => screen.queryByTestId('consent-loading-overlay');
const reported = (text: string) => [
  'app.sourcepoint.error',
  'hook.useSourcePoint',
  { message: text },
];

beforeEach(() => {
  jest.useFakeTimers();
  jest.restoreAllMocks();
  stored.clear();
  recorder.clear();
});

test('a new installation gets an id, and the customer is asked only once', async () => {
  const first = await start();
  const authId = first.store.getState().appStatus.sourcePointConsentID;
  expect(authId).toMatch(/^kova-[\da-f-]{36}$/);
  expect(recorder.read('consent', 'loadMessage')).toMatchObject([{ details: { authId } }]);
  expect(first.granted()).toEqual([]);

  await press('Accept all');
  expect(message()).toBeNull();
  expect(first.granted()).toHaveLength(19);
  expect(first.trackPress).toHaveBeenCalledWith('consent-management', 'acceptAll');

  screen.unmount();
  const second = await start();
  expect(message()).toBeNull();
  expect(second.granted()).toHaveLength(19);
  expect(second.enableAnalytics).toHaveBeenCalledWith(true);
});

test('the privacy manager applies saved choices, and discards cancelled ones', async () => {
  const { granted, enableAnalytics } = await start();
  await press('Choose what to share');
  await press('Improving the app', 'switch');
  await press('Close content');
  expect(message()).not.toBeNull();

  await press('Choose what to share');
  await press('Asking your opinion', 'switch');
  await press('Save my choices');
  expect(granted()).toEqual(['medalliaConsent', 'isSourcePointEnabled']);
  expect(enableAnalytics.mock.calls).toEqual([[false]]);
  expect(recorder.read('linkService', 'tracking')).toMatchObject([{ details: false }]);

  await press('Privacy Options');
  expect(screen.getByRole('switch', { checked: true })).toHaveTextContent('Asking your opinion');
});

test('the privacy manager leaves the phone’s status bar and bottom edge free', async () => {
  await start();
  await press('Choose what to share');
  expect(screen.getByTestId('privacy-manager')).toHaveStyle({ paddingTop: 47, paddingBottom: 34 });
});

test('two quick presses open the privacy manager once', async () => {
  const { trackScreen } = await start();
  fireEvent.press(screen.getByText('Privacy Options'));
  fireEvent.press(screen.getByText('Privacy Options'));
  expect(overlay()).not.toBeNull();
  await settle();

  expect(overlay()).toBeNull();
  expect(recorder.read('consent', 'openPrivacyManager')).toHaveLength(1);
  expect(trackScreen.mock.calls).toEqual([['consent.management']]);
});

test('opens the privacy manager even if the stored choices cannot be read', async () => {
  const { emitEvent } = await start();
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('Storage is locked'));
  await press('Privacy Options');
  expect(overlay()).toBeNull();
  expect(emitEvent).toHaveBeenLastCalledWith(...reported('Storage is locked'));
  expect(screen.getByText('Your privacy choices')).toBeOnTheScreen();
});

test('withdraws consent even if that cannot be stored, and says so', async () => {
  const { granted, emitEvent } = await start();
  await press('Accept all');
  await press('Privacy Options');
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('Storage is full'));
  await press('Reject all');

  expect(granted()).toEqual(['isSourcePointEnabled']);
  expect(emitEvent).toHaveBeenCalledWith(...reported('Storage is full'));
  expect(shownAlerts).toMatchObject([{ title: 'We couldn’t save your choice' }]);

  // The lost choice applies until another one is stored, so also in the next test.
  jest.restoreAllMocks();
  await press('Privacy Options');
  await press('Accept all');
  expect(stored.size).toBe(1);
});
