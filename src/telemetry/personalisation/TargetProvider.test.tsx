import { onlineManager, type QueryClient, useQueryClient } from '@tanstack/react-query';
import { act, render, waitFor } from '@testing-library/react-native';
import { QClientProvider } from 'core/gateway/cache/QClientProvider';
import { expireCustomerData } from 'core/loading/expireCustomerData';
import { endSignIn } from 'core/session/currentSignIn';
import { clearAuth, setAuth } from 'core/store/authSlice';
import { setUser, updateConsent } from 'core/store/userSlice';
import { personalisation } from 'platform/personalisation';
import { recorder } from 'platform/simulation/recorder';
import { Provider as StoreProvider } from 'react-redux';
import { renderInApp } from 'testing/renderInApp';
import { signInTo } from 'testing/signInTo';
import { createStandIn } from '../../../stand-in/createStandIn';
import { adobeTargetLocations as locations } from './adobeTargetLocations';
import { TargetProvider } from './TargetProvider';
import { type Target, useTarget } from './useTarget';

let target: Target;
let currentClient: QueryClient;

function Screen({ reads = [] }: { reads?: string[] }) {
  target = useTarget();
  currentClient = useQueryClient();
  for (const name of reads) target.getIndividualTargetContent(name);
  return null;
}

const user = { consents: { 'adobe-target': true } };
const content = (name: string) => target.getIndividualTargetContent(name);
const afterRender = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));

async function fetchedFor(as: string, reads?: string[]) {
  const app = renderInApp(<Screen reads={reads} />, { as, user });
  expect(target.isLoading).toBe(true);
  act(() => target.setTargetData(true));
  await waitFor(() => expect(target.isLoading).toBe(false));
  return app;
}

beforeEach(recorder.clear);
afterEach(() => {
  onlineManager.setOnline(true);
  jest.restoreAllMocks();
});

test('provides the content chosen for the customer, and undefined instead of the default content', async () => {
  await fetchedFor('niamh');
  expect(target).toMatchObject({ isLoading: false, isError: false });
  expect(content('dev.orvo.ux.target.my_orvo_home.recontracting')).toBe('tp_eoc');
  expect(target.getTargetData([locations.dismissTaskListItem, 'unknown'])).toEqual([
    { mbox: locations.dismissTaskListItem, content: undefined },
  ]);
  expect(recorder.read('personalisation', 'reportOfferDisplayed')).toContainEqual(
    expect.objectContaining({
      details: { scope: locations.recontractingOffer, content: 'tp_eoc' },
    }),
  );
});

test('reports all locations that a screen reads while rendering in one request afterwards', async () => {
  await afterRender();
  recorder.clear();
  await fetchedFor('amara', [locations.vip, locations.tvOffers, locations.vip, 'unknown']);
  await afterRender();
  expect(recorder.read('personalisation', 'reportDisplayed').map(({ details }) => details)).toEqual(
    [[locations.vip, locations.tvOffers]],
  );
});

test('without consent, stops loading and sends nothing to the service', async () => {
  const { asked } = renderInApp(<Screen />);
  act(() => target.setTargetData(true));
  await act(() => target.updateTargetData(locations.vip, { seen: 'true' }));
  expect(target.getTargetData([locations.vip])).toEqual([]);
  await afterRender();
  expect(target.isLoading).toBe(false);
  expect([asked, recorder.read('personalisation')]).toEqual([[], []]);
});

test('a customer who consents only after the sign-in gets their content at once', async () => {
  const { store } = renderInApp(<Screen />, { as: 'niamh' });
  act(() => target.setTargetData(true));
  expect(target.isLoading).toBe(false);
  act(() => void store.dispatch(updateConsent(user.consents)));
  expect(target.isLoading).toBe(true);
  await waitFor(() => expect(content(locations.recontractingOffer)).toBe('tp_eoc'));
});

test('an updated attribute changes the content, and simultaneous updates do not overwrite each other', async () => {
  await fetchedFor('carys');
  expect(content(locations.hubOnboardingEntry)).toBe('orvo-broadband-hub-onboarding');
  await act(() =>
    Promise.all([
      target.updateTargetData(locations.hubOnboardingActivated, { bb_hub_onboarding: 'activated' }),
      target.updateTargetData(locations.vip, {}, [locations.hubOnboardingEntry, 'never fetched']),
    ]),
  );
  await waitFor(() => expect(content(locations.hubOnboardingEntry)).toBeUndefined());
  expect(content(locations.hubOnboardingActivated)).toBe('activated');
  expect(target.getIndividualTargetData('never fetched')).toBeUndefined();
});

test('follows what the customer does outside the app, and keeps the content if that fails', async () => {
  const { standIn, persona, queryClient } = await fetchedFor('niamh');
  persona.settledHighlights.add('RECONTRACTING');
  standIn.faults.set('personalisation', { status: 503, times: 1 });
  await act(() => expireCustomerData(queryClient));
  expect(target).toMatchObject({ isLoading: false, isError: false });
  expect(content(locations.recontractingOffer)).toBe('tp_eoc');

  await act(() => expireCustomerData(queryClient));
  await waitFor(() => expect(content(locations.recontractingOffer)).toBeUndefined());
});

// Without a connection, the service's kit responds with the default content, and not with an error.
test.each([
  ['while the phone is offline', false],
  ['if the phone loses its connection during the request', true],
])('keeps the content %s, and does not claim to have sent anything', async (_, isOnline) => {
  const { queryClient } = await fetchedFor('niamh');
  jest.spyOn(personalisation, 'retrieve').mockImplementation(async (requests) => {
    onlineManager.setOnline(false);
    return requests.map((request) => request.defaultContent);
  });
  act(() => onlineManager.setOnline(isOnline));
  await act(() => expireCustomerData(queryClient));
  await afterRender();
  expect(content(locations.recontractingOffer)).toBe('tp_eoc');

  act(() => onlineManager.setOnline(isOnline));
  expect(await act(() => target.updateTargetData(locations.vip, { seen: 'true' }))).toBe(false);
  expect(content(locations.recontractingOffer)).toBe('tp_eoc');
});

test('still follows what the customer does after they have signed out and in again', async () => {
  const { store, persona } = signInTo(undefined, 'niamh');
  const { tokens } = store.getState().auth;
  store.dispatch(setUser({ ...user, signInId: 'first' }));
  render(
    <StoreProvider store={store}>
      <QClientProvider>
        <TargetProvider>
          <Screen />
        </TargetProvider>
      </QClientProvider>
    </StoreProvider>,
  );
  act(() => void store.dispatch(clearAuth()));
  act(() => {
    store.dispatch(setAuth({ tokens }));
    store.dispatch(setUser({ isAuthenticated: true, signInId: 'second' }));
  });
  act(() => target.setTargetData(true));
  await waitFor(() => expect(content(locations.recontractingOffer)).toBe('tp_eoc'));

  persona.settledHighlights.add('RECONTRACTING');
  await act(() => expireCustomerData(currentClient));
  await waitFor(() => expect(content(locations.recontractingOffer)).toBeUndefined());
});

test('stops loading if the first request fails', async () => {
  const standIn = createStandIn();
  standIn.faults.set('personalisation', { status: 503 });
  renderInApp(<Screen />, { user, standIn });
  act(() => target.setTargetData(true));
  await waitFor(() => expect(target).toMatchObject({ isLoading: false, isError: true }));
});

test('ignores a failed refresh, and updates the content with the next one', async () => {
  const { standIn, persona } = await fetchedFor('amara');
  persona.claimedRewards.add('FILM_TO_KEEP');
  standIn.faults.set('personalisation', { status: 503, times: 1 });
  await act(() => target.refreshTargetData([locations.vip]));
  expect(target).toMatchObject({ isLoading: false, isError: false });
  expect(content(locations.vip)).toBe('FILM_TO_KEEP');

  await act(() => target.refreshTargetData([locations.vip]));
  await waitFor(() => expect(content(locations.vip)).toBeUndefined());
  expect(content(locations.homeScreenStory1)).toBe('new-on-tv');
});

test('deletes the content on sign-out, and ignores responses that arrive later', async () => {
  const { store, standIn, queryClient } = await fetchedFor('niamh');
  standIn.faults.set('personalisation', { delay: 20 });
  await act(async () => {
    const late = expireCustomerData(queryClient);
    endSignIn();
    store.dispatch(clearAuth());
    store.dispatch(setUser(user));
    await late;
  });
  expect(target.isLoading).toBe(true);
  expect(content(locations.recontractingOffer)).toBeUndefined();
});

test.each([
  [true, 'tp_eoc'],
  [false, undefined],
])(
  'until the service responds, uses the content from the last visit if there is consent (%s)',
  async (hasConsent, last) => {
    const { queryClient } = renderInApp(<Screen />, {
      user: { consents: { 'adobe-target': hasConsent } },
    });
    const stored = [{ mbox: locations.recontractingOffer, content: 'tp_eoc' }];

    queryClient.setQueryData(['Personalisation', 'tracking-niamh'], stored);
    await afterRender();
    expect(target.isLoading).toBe(true);

    queryClient.setQueryData(['Personalisation', 'tracking-amara'], stored);
    await afterRender();
    expect([target.isLoading, content(locations.recontractingOffer)]).toEqual([false, last]);

    act(() => target.setTargetData(true));
    await waitFor(() => expect(content(locations.recontractingOffer)).toBeUndefined());
  },
);
