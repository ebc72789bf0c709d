import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { expireCustomerData } from 'core/loading/expireCustomerData';
import { useCorvAdvancedSecurityQuery } from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { arrangeHome } from '../../../../../stand-in/homeWifi/arrangeHome';
import { SecurityTile } from './SecurityTile';

const invitation = 'Switch it on to guard all your devices.';

test('after a visit to its page, the tile stays as it is until the new state is known', async () => {
  const { persona, standIn, queryClient } = renderHomeWifi(<SecurityTile />, { as: 'gwen' });
  fireEvent.press(await screen.findByText(invitation));

  arrangeHome(persona.home, { security: 'ENABLED' });
  standIn.faults.set('gateway', { delay: 1000 });
  act(() => void expireCustomerData(queryClient));
  await waitFor(() => expect(queryClient.isFetching()).toBeGreaterThan(0));
  expect(screen.getByText(invitation)).toBeOnTheScreen();
  expect(await screen.findByText(/protected/)).toBeOnTheScreen();
});

test('shows a threat to a device that is connected to a Wi-Fi pod', async () => {
  const standIn = createStandIn();
  const devices = standIn.personas.find('amara')?.home?.devices;
  devices?.find(({ pod }) => pod)?.threats.push({ isThreatResolved: false });
  renderHomeWifi(<SecurityTile />, { as: 'amara', standIn });
  expect(await screen.findByText('We’ve blocked a threat. Take a look.')).toBeOnTheScreen();
});

test('without a response, nobody is invited to switch on what may be on', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'corvAdvancedSecurity', status: 500, times: 1 });
  const { queryClient } = renderHomeWifi(<SecurityTile />, { standIn });
  const getStatus = () =>
    queryClient.getQueryState(useCorvAdvancedSecurityQuery.getKey({}))?.status;
  await waitFor(() => expect(getStatus()).toBe('error'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByText(invitation)).toBeNull();

  act(() => void queryClient.refetchQueries());
  expect(await screen.findByText(/protected/)).toBeOnTheScreen();
});
