import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { expireCustomerData } from 'core/loading/expireCustomerData';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { arrangeHome } from '../../../../../stand-in/homeWifi/arrangeHome';
import { SecurityTile } from './SecurityTile';

test('after a visit to its page, the tile does not show the old state until the new one is known', async () => {
  const { persona, standIn, queryClient } = renderHomeWifi(<SecurityTile />, { as: 'gwen' });
  const invitation = 'Switch it on to guard all your devices.';
  fireEvent.press(await screen.findByText(invitation));
  expect(screen.getByText(invitation)).toBeOnTheScreen();

  arrangeHome(persona.home, { security: 'ENABLED' });
  standIn.faults.set('gateway', { delay: 1000 });
  act(() => void expireCustomerData(queryClient));
  await waitFor(() => expect(screen.queryByText(invitation)).not.toBeOnTheScreen());
  expect(screen.queryByText(/protected/)).toBeNull();
  expect(await screen.findByText(/protected/)).toBeOnTheScreen();
});
