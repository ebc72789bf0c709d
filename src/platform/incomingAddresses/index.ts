import { Linking } from 'react-native';
import type { IncomingAddresses } from './port';

export const incomingAddresses: IncomingAddresses = {
  getLaunchAddress: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  send: (address) => Linking.openURL(address),
};
