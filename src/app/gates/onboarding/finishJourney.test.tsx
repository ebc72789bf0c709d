import { act, fireEvent, screen } from '@testing-library/react-native';
import { customerActions } from 'config/copy/customerActions';
import { endSignIn } from 'core/session/currentSignIn';
import { clearUser, setUser } from 'core/store/userSlice';
import { Text } from 'react-native';
import { allowSite, playWebPage } from 'testing/playWebPage';
import { renderInApp } from 'testing/renderInApp';
import { SETUP_COMPLETE_IOS } from 'webPages/browser/webAddresses';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { OnboardingWrapper } from './OnboardingWrapper';

beforeEach(() => {
  allowSite();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function open(as: string, isRefusedBefore = false) {
  const standIn = createStandIn();
  const persona = standIn.personas.find(as);
  if (isRefusedBefore) persona?.refused.push('CAN_ACCESS_KOVA');
  const { asked, store } = renderInApp(
    <OnboardingWrapper>
      <Text>The app</Text>
    </OnboardingWrapper>,
    { as, standIn },
  );
  const page = await playWebPage();
  return {
    asked,
    faults: standIn.faults,
    page,
    store,
    bookActions: () => void persona?.pendingActions.splice(0),
    book() {
      persona?.pendingActions.splice(0);
      persona?.refused.splice(0);
    },
    async reportEnd() {
      await page.post({ tag: customerActions.webviewEvents.ONBOARDING_COMPLETE });
      if (as === 'moira') page.goTo(SETUP_COMPLETE_IOS);
    },
  };
}

/** Opens a customer's journey, and completes it on the operator's side. */
async function start(as: string, isRefusedBefore = false) {
  const journey = await open(as, isRefusedBefore);
  journey.book();
  await pass(1000);
  return journey;
}

/** Completes a customer's journey. After that, requests of this kind get no response. */
async function finish(as: string, hangingRequest: string, isRefusedBefore = false) {
  const { faults, reportEnd } = await start(as, isRefusedBefore);
  faults.set('gateway', { when: hangingRequest, delay: 3_600_000 });
  await reportEnd();
  return faults;
}

test.each([
  ['priya', 5],
  ['priya', 180],
  ['moira', 5],
])('the app opens although the end of %s’s journey is booked %i seconds late', async (as, late) => {
  const { book, reportEnd } = await open(as);
  await reportEnd();
  await pass(5000);
  expect(screen.queryByTestId('access-denied-screen')).toBeNull();
  await pass(late * 1000 - 5000);
  expect(screen.queryByText('The app')).toBeNull();
  book();
  await pass(late * 1000);
  expect(screen.getByText('The app')).toBeOnTheScreen();
});

test.each([
  ['the app opens, if the operator has not booked its end', 'The app'],
  ['access is denied, if the operator still refuses it', /not authorised/],
])('after the legacy journey, %s', async (_, text) => {
  const { bookActions, reportEnd } = await open('moira');
  if (text !== 'The app') bookActions();
  await reportEnd();
  await pass(9000);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each(['priya', 'moira'])(
  'the app stops looking for the end of %s’s journey if it is never booked',
  async (as) => {
    const { asked, reportEnd } = await open(as);
    await reportEnd();
    await pass(5 * 60_000);
    const requests = asked.length;
    await pass(60 * 60_000);
    expect(asked).toHaveLength(requests);
  },
);

test('the app stops looking for new access when the customer signs out', async () => {
  const { asked, reportEnd, store } = await open('moira');
  await reportEnd();
  await pass(10_000);
  const requests = asked.length;
  endSignIn();
  act(() => void store.dispatch(clearUser()));
  await pass(60_000);
  expect(asked).toHaveLength(requests);
});

test('the app opens after a journey although the profile does not arrive', async () => {
  await finish('priya', 'query UserProfile');
  await pass(1000);
  expect(screen.getByText('The app')).toBeOnTheScreen();
});

test.each([
  ['the profile, which gives the customer access', 'priya', 'query UserProfile'],
  ['the profile, which gives the customer access', 'moira', 'query UserProfile'],
  ['the pending actions', 'priya', 'primeAuthorization'],
])('an error page offers a retry if %s (%s) does not arrive', async (_, as, request) => {
  const faults = await finish(as, request, true);
  await pass(14_500);
  expect(screen.queryByText('Try again')).toBeNull();
  expect(screen.queryByTestId('access-denied-screen')).toBeNull();
  await pass(1000);
  faults.clear();
  fireEvent.press(screen.getByText('Try again'));
  await pass(1000);
  expect(screen.getByText('The app')).toBeOnTheScreen();
});

test('the error page closes by itself once the pending actions arrive', async () => {
  const { faults, reportEnd } = await start('priya');
  faults.set('gateway', { when: 'primeAuthorization', status: 503 });
  await reportEnd();
  await pass(500);
  expect(screen.getByText('Try again')).toBeOnTheScreen();
  faults.clear();
  await pass(5000);
  expect(screen.getByText('The app')).toBeOnTheScreen();
});

test('new access counts even if the journey closes before its page reports the end', async () => {
  const { store } = await start('priya', true);
  act(() => void store.dispatch(setUser({ actions: [] })));
  expect(screen.queryByTestId('access-denied-screen')).toBeNull();
  await pass(1000);
  expect(screen.getByText('The app')).toBeOnTheScreen();
});
