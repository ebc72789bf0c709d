import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { PortForwardingIntro } from './PortForwardingIntro';

test('after a failure it is tried again, and lists the devices of hub and pods', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'PortForwardingRules', status: 500, times: 1 });
  renderHomeWifi(<PortForwardingIntro />, { standIn });
  fireEvent.press(await screen.findByText('Try again'));

  expect(await screen.findAllByTestId('device-card')).toHaveLength(2);
  expect(screen.getByLabelText('Games console. 2 rules active')).toBeOnTheScreen();
  // It is online, which this answer does not tell: its card must not call it offline.
  expect(screen.getByLabelText('Study computer. 1 rule active')).toBeOnTheScreen();
});

test('rules that a change has outdated are not shown while the new ones load', async () => {
  const standIn = createStandIn();
  const { queryClient } = renderHomeWifi(<PortForwardingIntro />, { standIn });
  await screen.findByText('Games console');

  standIn.faults.set('gateway', { when: 'PortForwardingRules', delay: 300 });
  act(() => void queryClient.invalidateQueries({ queryKey: ['PortForwardingRules'] }));
  await waitFor(() => expect(screen.queryByText('Games console')).not.toBeOnTheScreen());
  await screen.findByText('Games console');
});
