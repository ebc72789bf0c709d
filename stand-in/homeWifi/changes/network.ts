import type {
  BroadbandWirelessConfigurationMutationsEditArgs as Editing,
  BroadbandDmzMutationsToggleBroadbandDmzArgs as Toggling,
} from 'core/gateway/schema';
import { type Home, inHomeNetwork } from '../home';
import { refuse } from './checks';

const isHostAddress = (address?: string | null) => {
  const host = Number(address?.split('.').at(-1));
  return address === inHomeNetwork(host) && host > 1 && host < 255;
};

export const networkChanges = (home: Home) => ({
  wirelessConfigurations: {
    edit({ newConfig }: Editing) {
      home.bands = home.bands.map((old) => newConfig.find(({ band }) => band === old.band) ?? old);
      return home.bands;
    },
  },

  dmz: {
    toggleBroadbandDMZ({ isEnabled, ipAddress }: Toggling) {
      if (isEnabled && !isHostAddress(ipAddress)) refuse(`Invalid device address: ${ipAddress}`);
      home.dmz = { isEnabled, ipAddress: isEnabled ? ipAddress : home.dmz.ipAddress };
      return home.dmz;
    },
  },
});
