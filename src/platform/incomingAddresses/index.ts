import { wasRestarted } from 'platform/restart';
import { Linking } from 'react-native';
import type { IncomingAddresses } from './port';

export const incomingAddresses: IncomingAddresses = {
  // After a restart of the scripts, the operating system returns the last link again.
  getLaunchAddress: async () => ((await wasRestarted) ? null : Linking.getInitialURL()),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  send: (address) => Linking.openURL(address),
};
