import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { refetchAll } from 'testing/refetchAll';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { PortForwardingIntro } from './PortForwardingIntro';

test('lists the devices of the hub and its pods after a retry', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'PortForwardingRules', status: 500, times: 1 });
  renderHomeWifi(<PortForwardingIntro />, { standIn });
  fireEvent.press(await screen.findByText('Try again'));

  expect(await screen.findAllByTestId('device-card')).toHaveLength(2);
  expect(screen.getByLabelText('Games console. 2 rules active')).toBeOnTheScreen();
  // The card must not say "offline" just because this response has no connection status.
  expect(screen.getByLabelText('Study computer. 1 rule active')).toBeOnTheScreen();
});

test('hides outdated rules while the new ones load', async () => {
  const standIn = createStandIn();
  const { queryClient } = renderHomeWifi(<PortForwardingIntro />, { standIn });
  await screen.findByText('Games console');

  standIn.faults.set('gateway', { when: 'PortForwardingRules', delay: 1000 });
  act(() => void queryClient.invalidateQueries({ queryKey: ['PortForwardingRules'] }));
  await waitFor(() => expect(screen.queryByText('Games console')).not.toBeOnTheScreen());
  await screen.findByText('Games console');
});

test('the page stays if a refetch fails, for example because the hub restarts', async () => {
  const standIn = createStandIn();
  const { queryClient } = renderHomeWifi(<PortForwardingIntro />, { standIn });
  await screen.findByText('Games console');
  standIn.faults.set('gateway', { when: 'PortForwardingRules', status: 503 });
  await refetchAll(queryClient);
  expect(screen.getByText('Games console')).toBeOnTheScreen();
});
