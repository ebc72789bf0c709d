import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { dismissItem } from 'core/store/uiSlice';
import { shownAlerts } from 'platform/alert/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { Text } from 'react-native';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { TargetContext, useTarget } from 'telemetry/personalisation/useTarget';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { settle } from '../../../../../stand-in/highlights/raised';
import { useCustomerGuidanceAndActions } from '../useCustomerGuidanceAndActions';
import { CustomerGuidanceCarousel } from './CustomerGuidanceCarousel';
import { getCustomerGuidanceTileConfig } from './tileContent';
import { railNamespace as namespace } from './useShownUpdates';
import { useUpdatesRail } from './useUpdatesRail';

const mutateTargetField = jest.fn();

function Rail() {
  const highlights = useCustomerGuidanceAndActions();
  return (
    <TargetContext value={{ ...useTarget(), mutateTargetField }}>
      <Text>{highlights.isLoading ? 'Loading' : 'Loaded'}</Text>
      <CustomerGuidanceCarousel {...useUpdatesRail(highlights).props} tileWidth={360} />
    </TargetContext>
  );
}

beforeEach(() => {
  remoteValues.show_customer_guidance_feature = true;
});

test.each([
  ['amara', 'New message'],
  ['rhys', 'No payment details on file'],
  ['carys', /^Please pay your latest bill/],
])('an experiment changes the text of %s’s update', async (as, words) => {
  renderInApp(<Rail />, { as });
  expect(await screen.findByText(words)).toBeOnTheScreen();
});

test('shows no spinner while it waits for the wording of an update', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { delay: 60_000, when: 'show_my_message_tile' });
  const { queryClient } = renderInApp(<Rail />, { standIn });
  await screen.findByText('Loaded');

  standIn.faults.set('gateway', { delay: 60_000, when: 'CustomerGuidanceAndActions' });
  act(() => void queryClient.invalidateQueries({ queryKey: ['CustomerGuidanceAndActions'] }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByTestId('loading-spinner')).toBeNull();
});

test('reports the decision for the most urgent highlight once', async () => {
  const emitEvent = jest.fn();
  renderInApp(<Rail />, { as: 'niamh', spies: { emitEvent } });
  await screen.findByText('Your bill is ready');

  expect(screen.queryByText('We’ve got your order')).toBeNull();
  expect(
    emitEvent.mock.calls.filter(([, place]) => place === 'customerGuidanceAndActions'),
  ).toEqual([
    [
      'app.event',
      'customerGuidanceAndActions',
      {
        experimentName: 'enable_my_orders_experiment',
        experimentAudience: 'inFlightOrders',
        experimentDecision: 'off',
      },
    ],
  ]);
});

test('reports a confirmed dismissal to analytics and personalisation', async () => {
  const trackPress = jest.fn();
  renderInApp(<Rail />, { as: 'euan', spies: { trackPress } });
  fireEvent.press(await screen.findByLabelText('Dismiss this update'));
  expect(mutateTargetField).not.toHaveBeenCalled();

  await act(async () => shownAlerts.at(-1)?.buttons?.[1]?.onPress?.());

  expect(screen.queryByText('Get ready to watch')).toBeNull();
  expect(trackPress.mock.calls.map(([section, element]) => `${section} ${element}`)).toEqual([
    'your-updates triple_play_onboarding-dismiss-press',
    'your-updates triple_play_onboarding-dismiss-confirm',
  ]);
  expect(mutateTargetField).toHaveBeenCalledWith(adobeTargetLocations.dismissCustomerGuidanceTile, {
    dismissed_tv_checklist_update: 'true',
  });
});

test.each([
  ['the highlights', 'gateway', 'CustomerGuidanceAndActions'],
  ['their links', 'content', 'deeplink_actions'],
])('keeps all dismissals while %s cannot be loaded', async (_, service, when) => {
  const standIn = createStandIn();
  standIn.faults.set(service, { status: 500, when });
  const { store, queryClient } = renderInApp(<Rail />, { as: 'euan', standIn });
  const dismissed = ['triple_play_onboarding', 'long_gone'];
  for (const id of dismissed) act(() => void store.dispatch(dismissItem({ namespace, id })));
  const getDismissed = () => store.getState().ui.dismissedItems[namespace];

  await screen.findByText('Loaded');
  expect(getDismissed()).toEqual(dismissed);

  standIn.faults.clear();
  await act(() => queryClient.invalidateQueries());
  await waitFor(() => expect(getDismissed()).toEqual(['triple_play_onboarding']));
});

test.each([
  ['while the links are refetched', { delay: 1000 }],
  ['if the links cannot be refetched', { status: 500 }],
])('when one highlight is removed, the others stay visible %s', async (_, fault) => {
  const { standIn, persona, queryClient } = renderInApp(<Rail />);
  await screen.findByText('New message');

  settle(persona, 'UNREAD_MESSAGES');
  standIn.faults.set('content', { ...fault, when: 'deeplink_actions' });
  await act(() => queryClient.invalidateQueries({ queryKey: ['CustomerGuidanceAndActions'] }));
  await waitFor(() => expect(screen.queryByText(/New message|Loading/)).toBeNull());

  expect(screen.getByText('Your engineer is booked')).toBeOnTheScreen();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 3000 });
  expect(screen.getByText('Your engineer is booked')).toBeOnTheScreen();
});

test('shows each of two visits that were booked at the same moment', async () => {
  const { persona, queryClient } = renderInApp(<Rail />);
  await screen.findByText('Your engineer is booked');

  const visit = { startTime: '2031-05-07T08:00', endTime: '2031-05-07T13:00' };
  persona.orders.push({ title: 'Dish', events: [{ type: 'VISIT', visit }], news: '', steps: [] });
  await act(() => queryClient.invalidateQueries({ queryKey: ['CustomerGuidanceAndActions'] }));
  expect(await screen.findByText(/^Visit scheduled for 07\/05\/2031/)).toBeOnTheScreen();
  expect(screen.getAllByText(/^Visit scheduled/)).toHaveLength(2);
});

test.each([
  ['{"colorName":"primaryBlue"}', 'primaryBlue'],
  ['{"colorName":"constructor"}', undefined],
  ['blue', undefined],
])('a category with the body %s has the colour %s', (text, colour) => {
  expect(getCustomerGuidanceTileConfig(text)?.colorName).toBe(colour);
});
