import { act, waitFor } from '@testing-library/react-native';
import { raiseSignInNumber } from 'core/session/signInNumber';
import { clearAuth } from 'core/store/authSlice';
import { setUser } from 'core/store/userSlice';
import { recorder } from 'platform/recorder';
import { renderInApp } from 'testing/renderInApp';
import { adobeTargetLocations as locations } from './adobeTargetLocations';
import { type Target, useTarget } from './useTarget';

let target: Target;

function Screen({ reads = [] }: { reads?: string[] }) {
  target = useTarget();
  for (const name of reads) target.getIndividualTargetContent(name);
  return null;
}

const user = { consents: { 'adobe-target': true } };
const content = (name: string) => target.getIndividualTargetContent(name);
const afterRender = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));

async function fetchedFor(as: string, reads?: string[]) {
  const app = renderInApp(<Screen reads={reads} />, { as, user });
  expect(target.isLoading).toBe(true);
  await act(() => target.setTargetData(true));
  return app;
}

beforeEach(recorder.clear);

test('holds what was chosen for this customer, and nothing in place of the default', async () => {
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

test('what a screen reads while drawing is reported afterwards, together', async () => {
  await afterRender();
  recorder.clear();
  await fetchedFor('amara', [locations.vip, locations.tvOffers, locations.vip, 'unknown']);
  await afterRender();
  expect(recorder.read('personalisation', 'reportDisplayed').map(({ details }) => details)).toEqual(
    [[locations.vip, locations.tvOffers]],
  );
});

test('without consent the wait ends and the service hears nothing', async () => {
  const { asked } = renderInApp(<Screen />);
  await act(() => target.setTargetData(true));
  await act(() => target.updateTargetData(locations.vip, { seen: 'true' }));
  expect(target.getTargetData([locations.vip])).toEqual([]);
  await afterRender();
  expect(target.isLoading).toBe(false);
  expect([asked, recorder.read('personalisation')]).toEqual([[], []]);
});

test('a written attribute changes the answers, and updates at the same time undo nothing', async () => {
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

test('a failed fetch keeps what was held, until one succeeds', async () => {
  const { standIn } = await fetchedFor('niamh');
  standIn.faults.set('personalisation', { status: 503, times: 1 });
  await act(() => target.setTargetData(true));
  expect(target).toMatchObject({ isLoading: false, isError: true });
  expect(content(locations.recontractingOffer)).toBe('tp_eoc');
  await act(() => target.setTargetData(true));
  expect(target.isError).toBe(false);
});

test('a refresh that fails is noticed by nobody, and the next one brings what has changed', async () => {
  const { standIn, persona } = await fetchedFor('amara');
  persona.claimedRewards.add('FILM_TO_KEEP');
  standIn.faults.set('personalisation', { status: 503, times: 1 });
  await act(() => target.refreshTargetData([locations.vip]));
  expect(target).toMatchObject({ isLoading: false, isError: false });
  expect(content(locations.vip)).toBe('FILM_TO_KEEP');

  await act(() => target.refreshTargetData([locations.vip]));
  expect(content(locations.vip)).toBeUndefined();
  expect(content(locations.homeScreenStory1)).toBe('new-on-tv');
});

test('a sign-out forgets the answers, also those still on their way', async () => {
  const { store, standIn } = await fetchedFor('niamh');
  standIn.faults.set('personalisation', { delay: 20 });
  await act(async () => {
    const late = target.setTargetData(true);
    raiseSignInNumber();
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
])('the last visit’s answers hold until the service’s come; consent: %s', async (isGiven, last) => {
  const { queryClient } = renderInApp(<Screen />, {
    user: { consents: { 'adobe-target': isGiven } },
  });
  const stored = [{ mbox: locations.recontractingOffer, content: 'tp_eoc' }];

  queryClient.setQueryData(['Personalisation', 'tracking-niamh'], stored);
  await afterRender();
  expect(target.isLoading).toBe(true);

  queryClient.setQueryData(['Personalisation', 'tracking-amara'], stored);
  await afterRender();
  expect([target.isLoading, content(locations.recontractingOffer)]).toEqual([false, last]);

  await act(() => target.setTargetData(true));
  expect(content(locations.recontractingOffer)).toBeUndefined();
});
