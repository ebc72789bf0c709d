import { onlineManager } from '@tanstack/react-query';
import { screen } from '@testing-library/react-native';
import { useForgetDeviceMutation } from 'core/operations/homeWifi/forgetDevice.generated';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';

function Change() {
  const { mutate, status } = useForgetDeviceMutation();
  useEffect(() => mutate({ id: 'any' }), [mutate]);
  return <Text>{status}</Text>;
}

afterEach(() => onlineManager.setOnline(true));

test('a change to the home Wi-Fi fails while offline, instead of waiting for the network', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { drop: true });
  onlineManager.setOnline(false);
  renderInApp(<Change />, { standIn });
  expect(await screen.findByText('error')).toBeOnTheScreen();
});
