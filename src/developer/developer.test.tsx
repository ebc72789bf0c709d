import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EnvironmentContext } from 'config/useEnvironmentContext';
import { getStoredBundlePrNumber } from 'core/scriptBundles/switchBundle';
import { setAuth } from 'core/store/authSlice';
import { shownAlerts } from 'platform/alert/memory';
import { recorder } from 'platform/simulation/recorder';
import { storage } from 'platform/storage';
import { isMasked } from 'testing/isMasked';
import { createStandIn, type StandIn } from '../../stand-in/createStandIn';
import { renderInApp } from '../../testing/renderInApp';
import { DebugEnvironmentSwitchScreen } from './environment/DebugEnvironmentSwitchScreen';
import { DebugExperimentsNavigator } from './experiments/DebugExperimentsNavigator';
import { DebugScreen } from './information/DebugScreen';
import { DebugOAuth2Screen } from './oauth2/DebugOAuth2Screen';
import { expiredAccessToken, expiredRefreshToken } from './oauth2/expiredTokens';
import { DebugRemoteBundleSwitchScreen } from './remoteBundle/DebugRemoteBundleSwitchScreen';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const row = (title: string) => screen.getByTestId(`list-item-${title}`);
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

let random: jest.SpyInstance;
beforeEach(async () => {
  await storage.removeItem('bundlePrNumber');
  shownAlerts.length = 0;
  recorder.clear();
  random = jest.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => {
  random.mockRestore();
  jest.useRealTimers();
});

describe('the environment switcher', () => {
  function open(standIn?: StandIn) {
    const Update = jest.fn();
    renderInApp(
      <EnvironmentContext value={{ isLoading: false, Update }}>
        <DebugEnvironmentSwitchScreen />
      </EnvironmentContext>,
      { standIn },
    );
    return Update;
  }

  test('applies what was edited, now and then after a flight', async () => {
    const Update = open();
    await screen.findByText('amara');
    fireEvent.changeText(screen.getByLabelText('Search environment variable'), 'simulated_ph');
    press('Apply');
    fireEvent.changeText(screen.getByLabelText('SIMULATED_PHONE'), 'ios');
    expect(screen.getByText('SIMULATED_PHONE (Updated)')).toBeVisible();

    jest.useFakeTimers();
    random.mockReturnValue(0.07);
    press('Apply');
    press('Apply');
    expect(Update).not.toHaveBeenCalled();
    await wait(2000);
    expect(Update).toHaveBeenCalledTimes(1);
    expect(Update.mock.calls[0][0]).toContainEqual({ key: 'SIMULATED_PHONE', value: 'ios' });
  });

  test('remembers a persona until it is pressed again', async () => {
    open();
    fireEvent.press(await screen.findByTestId('persona-button-carys'));
    expect(await storage.getItem('STUBBED_PERSONA_ID')).toBe('carys');
    fireEvent.press(screen.getByTestId('persona-button-carys'));
    expect(await storage.getItem('STUBBED_PERSONA_ID')).toBeNull();
  });

  test('says when the personas cannot be had', async () => {
    const standIn = createStandIn();
    standIn.faults.set('persona-server', { status: 500, body: { message: 'Down' } });
    open(standIn);
    await screen.findByText('Unable to load personas');
  });
});

test('the information asks for the visitor id, copies a value and resets the party id', async () => {
  const { store } = renderInApp(<DebugScreen />);
  await waitFor(() => expect(row('Target Marketing Identifiers')).toHaveTextContent(/\d{38}$/));
  await waitFor(() => expect(row('User Email Address')).toHaveTextContent(/amara/));
  expect(row('Customer Account Number')).toHaveTextContent(/-$/);

  await act(async () => fireEvent(row('PartyID'), 'longPress'));
  expect(shownAlerts).toMatchObject([{ title: 'Copied to clipboard', message: 'party-amara' }]);
  press('Reset PartyId');
  await waitFor(() => expect(store.getState().auth.tokens?.partyID).toBeUndefined());
});

test.each([
  [DebugScreen, 'tracking-amara'],
  [DebugOAuth2Screen, /^\.\.\./],
  [DebugEnvironmentSwitchScreen, undefined],
])('session recordings see no value of %p', async (Screen, text) => {
  renderInApp(<Screen />);
  const [value] = await (text
    ? screen.findAllByText(text)
    : screen.findAllByDisplayValue('stand-in'));
  expect(value && isMasked(value)).toBe(true);
});

describe('the session diagnostics', () => {
  test('each button changes its own field and no other', () => {
    jest.useFakeTimers({ now: Date.parse('2026-03-01T10:00:00Z') });
    const { store } = renderInApp(<DebugOAuth2Screen />);
    act(() => void store.dispatch(setAuth({ tokens: { oauth: 'legacy', partyID: 'party' } })));
    for (const text of ['Set time to minimum', 'Expire access token', 'Expire refresh token']) {
      press(text);
    }
    expect(store.getState().auth.oAuth2Tokens).toEqual({
      accessToken: expiredAccessToken,
      refreshToken: expiredRefreshToken,
      accessTokenExpirationDate: '2026-03-01T10:35:00.000Z',
    });
    expect(row('Access token')).toHaveTextContent(/token\.\.\.[\w-]{15}stale$/);

    for (const text of ['Clear refresh token', 'Clear legacy token', 'Add pending tokens']) {
      press(text);
    }
    expect(row('Refresh token')).toHaveTextContent(/Not set/);
    expect(row('Pending revocation tokens')).toHaveTextContent(/\.\.\.token1, \.\.\.token2, /);
    expect(store.getState().auth.tokens).toEqual({ partyID: 'party' });
  });

  test('the countdown leaves out hours, and stops at nothing', async () => {
    jest.useFakeTimers();
    const { store } = renderInApp(<DebugOAuth2Screen />);
    const expireIn = async (seconds: number) => {
      const accessTokenExpirationDate = new Date(Date.now() + seconds * 1000).toISOString();
      const oAuth2Tokens = { accessToken: 'a', accessTokenExpirationDate };
      act(() => void store.dispatch(setAuth({ oAuth2Tokens })));
      await wait(3000);
      return row('Access token time remaining');
    };
    expect(await expireIn(3910)).toHaveTextContent(/remaining5m 7s$/);
    expect(await expireIn(1)).toHaveTextContent(/remaining0m 0s$/);
  });
});

test('a saved decision moves an experiment to the other list; a blank one is refused', () => {
  const { store } = renderInApp(<DebugExperimentsNavigator />);
  const payload = [
    { experimentName: 'new_home', decision: 'on' },
    { experimentName: 'undecided', decision: null },
  ];
  act(() => void store.dispatch({ type: 'experimentation/fetchExperiments/fulfilled', payload }));
  press('Experiments');
  expect(screen.queryByText('undecided')).toBeNull();
  press('new_home');

  for (const decision of ['off', '  ']) {
    fireEvent.changeText(screen.getByLabelText('Decision'), decision);
    press('Save Changes');
  }
  fireEvent.press(screen.getByTestId('back-arrow-button'));
  press('Inactive');
  expect(row('new_home')).toHaveTextContent(/off$/);
  expect(row('undecided')).toHaveTextContent(/null$/);
});

test.each([
  ['4711', '4711', 1, 0],
  ['1&platform=../evil', '', 0, 1],
])('the pull request %s leaves "%s" stored', async (typed, stored, loads, alerts) => {
  renderInApp(<DebugRemoteBundleSwitchScreen />);
  await screen.findByText('Current PR: No value found');
  fireEvent.changeText(screen.getByLabelText('PR number'), typed);
  await act(async () => press('Load bundle by PR number'));

  expect(await getStoredBundlePrNumber()).toBe(stored);
  expect(recorder.read('bundleLoader')).toHaveLength(loads);
  expect(shownAlerts).toHaveLength(alerts);
});
