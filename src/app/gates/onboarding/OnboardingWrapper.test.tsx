import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endSignIn } from 'core/session/currentSignIn';
import { clearAuth, clearPartyId } from 'core/store/authSlice';
import { changeAppState } from 'platform/appState/memory';
import { use, useEffect } from 'react';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import type { Fault } from '../../../../stand-in/faults';
import { IsLookingUpPartyId } from '../../accountLinking/useLookUpPartyId';
import { OnboardingWrapper } from './OnboardingWrapper';

jest.mock('engagement/onboarding/KEXOnboardingActions', () => ({
  KEXOnboardingActions: () => 'The journey',
}));

const opened = jest.fn();
const emitEvent = jest.fn();
afterEach(() => jest.clearAllMocks());

function App() {
  useEffect(() => void opened(), []);
  return (
    <>
      <Text>The app</Text>
      {!use(IsLookingUpPartyId) && <Text>May be invited</Text>}
    </>
  );
}

type Day = Parameters<typeof renderInApp>[1] & { faults?: Record<string, Fault> };

function start({ faults = {}, ...options }: Day) {
  const { standIn = createStandIn() } = options;
  for (const [service, fault] of Object.entries(faults)) standIn.faults.set(service, fault);
  return renderInApp(
    <OnboardingWrapper>
      <App />
    </OnboardingWrapper>,
    { spies: { emitEvent }, ...options, standIn },
  );
}

const prime = (fault: Fault) => ({ gateway: { when: 'primeAuthorization', ...fault } });
const reported = (event: string) =>
  emitEvent.mock.calls.filter(([name]) => name === event).map(([, , details]) => details?.message);
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 150)));

const profile = (body: object) => ({ gateway: { when: 'query UserProfile', status: 200, body } });
const refused = [{ path: ['identity', 'permissions'], extensions: { code: 'FORBIDDEN' } }];

test.each<[string, Day]>([
  ['without actions', { as: 'tom' }],
  [
    'whose permissions are refused',
    { faults: profile({ data: { me: {}, identity: { permissions: null } }, errors: refused }) },
  ],
  ['without an identity', { faults: profile({ data: { me: {}, identity: null } }) }],
  ['with a pending action that has no journey', { as: 'declan' }],
  ['when the pending actions cannot be fetched', { as: 'tom', faults: prime({ status: 503 }) }],
])('a customer without access never sees the app: %s', async (_, day) => {
  start(day);
  await screen.findByTestId('access-denied-screen');
  await settle();
  expect(opened).not.toHaveBeenCalled();
  expect(reported('app.access.denied')).toHaveLength(1);
});

describe('the logo is shown for at most 15 seconds if there is no response', () => {
  beforeEach(() => {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  });
  afterEach(() => jest.useRealTimers());

  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const neverRespond = { delay: 3_600_000, times: 1 };

  test('to the profile request, which the error page can retry', async () => {
    start({ as: 'amara', faults: { gateway: { when: 'query UserProfile', ...neverRespond } } });
    await pass(14_500);
    expect(screen.queryByTestId('error-screen-layout')).toBeNull();
    await pass(500);
    fireEvent.press(screen.getByText('Try again'));
    expect(await screen.findByText('The app')).toBeOnTheScreen();
  });

  test('to the request for pending actions, for a customer without access', async () => {
    start({ as: 'tom', faults: prime(neverRespond) });
    await pass(15_000);
    expect(screen.getByTestId('access-denied-screen')).toBeOnTheScreen();
  });
});

test('a long press shows the help ID, and another one hides it', async () => {
  start({ as: 'tom' });
  const heading = await screen.findByTestId('access-denied-gradient-text-pressable');
  fireEvent(heading, 'longPress');
  expect(screen.getByText('Help ID: tracking-tom')).toBeOnTheScreen();
  fireEvent(heading, 'longPress');
  expect(screen.queryByText(/Help ID/)).toBeNull();
  await settle();
});

test('a stored permission opens the app immediately, and a partial profile does not revoke it', async () => {
  const body = { data: { me: {}, identity: null }, errors: [{ message: 'Identity is down' }] };
  start({ user: { canAccessApp: true }, faults: { gateway: { status: 200, body } } });
  expect(screen.getByText('The app')).toBeOnTheScreen();
  await settle();
  expect(screen.getByText('The app')).toBeOnTheScreen();
});

test.each([{ data: null }, { data: { identity: null } }])(
  'a response with errors and %j keeps the stored journey',
  async (answer) => {
    const user = { canAccessApp: true, actions: [{ name: 'VERIFY_EMAIL' }] };
    const body = { ...answer, errors: [{ message: 'Identity is down' }] };
    const { store } = start({ user, faults: prime({ status: 200, body }) });
    await settle();
    expect(store.getState().user.actions).toEqual(user.actions);
    expect(opened).not.toHaveBeenCalled();
  },
);

test.each([
  ['verified their email address elsewhere', 'priya', /The journey/],
  ['been given access', 'tom', /not authorised/],
])('a customer who has %s can use the app when they return', async (_, as, obstacle) => {
  const standIn = createStandIn();
  start({ as, standIn });
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toMatch(obstacle));
  const { pendingActions = [], refused = [] } = standIn.personas.find(as) ?? {};
  for (const list of [pendingActions, refused]) list.splice(0);
  act(() => changeAppState(false));
  act(() => changeAppState(true));
  expect(await screen.findByText('The app')).toBeOnTheScreen();
});

describe('a missing party id', () => {
  test.each([
    ['cian', '/api/customer', 'party-cian', 'KVT Endpoint Successful'],
    ['amara', '/api/tolvin/party_id', 'party-amara', 'Identity Endpoint Successful'],
    ['jamie', '/api/customer', undefined, 'KVT Endpoint Failed: No PartyId Found'],
  ])('of %s is requested from %s', async (as, path, partyId, message) => {
    const { store, asked } = start({ as });
    act(() => void store.dispatch(clearPartyId()));
    await waitFor(() => expect(reported('app.auth.event')).toEqual([message]));
    expect(asked).toContain(`/stand-in/services${path}`);
    expect(store.getState().auth.tokens).toEqual({
      partyID: partyId,
      profile: { tracking_id: `tracking-${as}` },
    });
    await settle();
  });

  // An outage does not mean that the account is not linked.
  test.each([
    [404, true],
    [503, false],
  ])(
    'is reported as an error after the status %i. The customer can then be invited to link their account: %s',
    async (status, mayInvite) => {
      start({ as: 'jamie', faults: { services: { status, when: '/api/customer' } } });
      await waitFor(() =>
        expect(reported('app.auth.error')).toEqual([expect.stringMatching(`^KVT.*${status}`)]),
      );
      await settle();
      expect(!!screen.queryByText('May be invited')).toBe(mayInvite);
    },
  );

  test('is ignored if it arrives after a sign-out', async () => {
    const { store, asked } = start({ as: 'cian', faults: { services: { delay: 100 } } });
    act(() => void store.dispatch(clearPartyId()));
    await waitFor(() => expect(asked).toContain('/stand-in/services/api/customer'), {
      interval: 5,
    });
    endSignIn();
    act(() => void store.dispatch(clearAuth()));
    await settle();
    expect(store.getState().auth.tokens).toBeNull();
  });
});
