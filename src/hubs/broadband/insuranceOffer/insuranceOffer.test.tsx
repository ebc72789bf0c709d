import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import type { Fault } from '../../../../stand-in/faults';
import { OrvoProtectUpsell } from './OrvoProtectUpsell';
import { useInsuranceOffer } from './useInsuranceOffer';

const [hub, offer] = ['test.screen', ScreenNames.CORV_MODAL_NAVIGATOR];

function Hub() {
  useInsuranceOffer();
  return null;
}

function openHub(as: string, fault?: [service: string, Fault]) {
  const standIn = createStandIn();
  if (fault) standIn.faults.set(...fault);
  const app = renderInApp(<Hub />, {
    as,
    standIn,
    routes: [{ name: offer, component: OrvoProtectUpsell }, { name: ScreenNames.WEB_VIEW_MODAL }],
  });
  const key = CorvaneUserInteractionKey.UPSELL_ORVO_PROTECT;
  return {
    ...app,
    activate: () => act(() => void app.store.dispatch(actions.setUserInteraction({ key }))),
    place: () => app.navigation.getCurrentRoute()?.name,
  };
}

test('opens once, when the tab is in focus, without waiting for the insurer', async () => {
  const { activate, navigation, place } = openHub('isla', ['protection', { delay: 60_000 }]);
  act(() => navigation.navigate(ScreenNames.WEB_VIEW_MODAL));
  activate();
  expect(place()).toBe(ScreenNames.WEB_VIEW_MODAL);
  act(() => navigation.goBack());

  fireEvent.press(await screen.findByRole('button', { name: 'Get a quote' }));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    url: 'https://www.orvo.example/protect/buy/quote',
  });
  act(() => navigation.goBack());
  fireEvent.press(screen.getByTestId('skip-to-broadband'));
  expect(place()).toBe(hub);
});

test.each([
  ['an insured', 'amara'],
  ['an Irish', 'niamh'],
])('is dismissed without opening for %s customer', async (_, as) => {
  const { activate, place, queryClient, store } = openHub(as);
  await waitFor(() => expect(queryClient.getQueryData(['OrvoProtect'])).toBeDefined());
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  activate();
  expect(place()).toBe(hub);
  expect(store.getState().corvane.userInteractions.upsellOrvoProtect).toBe(false);
});

test('is dismissed for an insured customer whose policy has loaded while the tab was hidden', async () => {
  const fault = { status: 500, times: 1 };
  const { activate, navigation, place, queryClient } = openHub('amara', ['protection', fault]);
  const queryKey = ['OrvoProtect'];
  await waitFor(() => expect(queryClient.getQueryState(queryKey)?.status).toBe('error'));
  act(() => navigation.navigate(ScreenNames.WEB_VIEW_MODAL));
  activate();
  await act(() => queryClient.refetchQueries({ queryKey }));

  act(() => navigation.goBack());
  expect(place()).toBe(hub);
});

test.each<[string, Fault]>([
  ['loading', { delay: 60_000 }],
  ['failed', { status: 500 }],
])('can be closed while its content is %s', async (_, fault) => {
  const { activate, place } = openHub('isla', ['content', fault]);
  activate();
  expect(place()).toBe(offer);
  if (fault.status) await screen.findByRole('button', { name: 'Try again' });
  fireEvent.press(screen.getByTestId('close-modal-button'));
  expect(place()).toBe(hub);
});
