import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { findDevice } from 'testing/findDevice';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../../stand-in/createStandIn';
import { AddPortForwardingConfirmationScreen } from './AddPortForwardingConfirmationScreen';

const overview = ScreenNames.CORV_PORT_FORWARDING_INTRO_SCREEN;
const form = ScreenNames.CORV_SET_UP_PORT_FORWARD_SCREEN;
const name = ScreenNames.CORV_ADD_PORT_FORWARDING_CONFIRMATION_SCREEN;

test('going back returns to the form, which closes once the rules have been saved', async () => {
  const standIn = createStandIn();
  const device = findDevice(standIn, 'Games console', 'niamh');
  const rule = { startPort: 443, endPort: 443, protocol: 'TCP' };
  const params = { deviceReference: device.reference, portForwardingRules: [rule] };
  const { navigation } = renderHomeWifi(null, {
    as: 'niamh',
    standIn,
    routes: [
      { name: overview },
      { name: form },
      { name, component: AddPortForwardingConfirmationScreen },
    ],
    opens: { name: overview },
  });
  const place = () => navigation.getCurrentRoute()?.name;
  const open = () => {
    act(() => navigation.navigate(name, params));
    return screen.findByText('Open these ports');
  };
  await waitFor(() => expect(place()).toBe(overview));
  act(() => navigation.navigate(form));
  standIn.faults.set('gateway', { when: 'setPortForwardingRules', delay: 1000 });
  fireEvent.press(await open());
  await waitFor(() => expect(screen.queryByText('Open these ports')).not.toBeOnTheScreen());
  fireEvent.press(screen.getByLabelText('Back to previous'));
  expect(place()).toBe(form);
  await screen.findByText('Port forward rule added');
  await waitFor(() => expect(place()).toBe(overview));
  expect(device.rules).toMatchObject([rule]);
});
